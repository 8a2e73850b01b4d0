import { AlertController } from '../controllers/overlayControllers';
import { done } from '../navigation/heard';
import { loadMissingPolicies } from '../services/sessionStart';
import { type IPolicy, usePolicies } from '../stores';

/**
 * Finds a policy of the customer's, and asks the insurer for those that could not be loaded before. Tells
 * him if it is not there: a notification may be older than his latest policies.
 */
export async function heldPolicy(find: () => IPolicy | undefined): Promise<IPolicy | undefined> {
  const isIncomplete = () => usePolicies.getState().isIncomplete;
  if (!find() && isIncomplete()) {
    const isAwaited = await done(loadMissingPolicies);
    if (!isAwaited) return undefined;
  }
  const policy = find();
  if (!policy) {
    new AlertController().alert(
      'Uyarı',
      isIncomplete()
        ? 'Poliçelerinize şu anda ulaşılamıyor. Lütfen daha sonra tekrar deneyiniz.'
        : 'Bu poliçe artık poliçeleriniz arasında bulunmamaktadır.',
    );
  }
  return policy;
}
