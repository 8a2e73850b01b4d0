import { AlertController, LoadingController } from '../controllers/overlayControllers';
import { loadMissingPolicies } from '../services/sessionStart';
import { type IPolicy, usePolicies } from '../stores';

/** Finds a policy of the customer's, and asks the insurer for those that could not be loaded before. */
export async function heldPolicy(find: () => IPolicy | undefined): Promise<IPolicy | undefined> {
  const isIncomplete = () => usePolicies.getState().isIncomplete;
  const known = find();
  if (known || !isIncomplete()) return known;

  await new LoadingController().during(loadMissingPolicies);
  const found = find();
  if (!found && isIncomplete()) {
    new AlertController().alert(
      'Uyarı',
      'Poliçelerinize şu anda ulaşılamıyor. Lütfen daha sonra tekrar deneyiniz.',
    );
  }
  return found;
}
