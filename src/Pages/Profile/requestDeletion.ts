/*
 * Runs three steps in order: it finds the customer, asks whether policies or proposals stand in
 * the way, and only then creates an issue. Each step needs the result of the one before, and an
 * empty result ends the run there.
 */
import { AlertController } from '../../controllers/overlayControllers';
import { heard } from '../../navigation/heard';
import { createIssue, senderOf, sentBy } from '../../services/issues';
import { isContactDeletableByPolicyAndProposalHistory } from '../../services/policy';
import { knownCustomer } from '../../services/sessionStart';

const REQUEST_TO_DELETE = '450';
const UNAVAILABLE = 'İşleminizi şuan gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz.';

/** Asks the insurer to delete the customer's data, and tells him what comes of it. */
export async function requestDeletion() {
  const customer = await heard(knownCustomer);
  if (!customer) return;
  const sender = senderOf(customer);
  const alerts = new AlertController();

  const check = await heard(() =>
    isContactDeletableByPolicyAndProposalHistory({ nationalId: sender.tckn }),
  );
  if (!check) return;
  // Uses || so that an empty message, too, gives way to the general text.
  if (!check.deletable) return alerts.alert('Bilgilendirme', check.message || UNAVAILABLE);

  // The empty list means that no files go along. A failure here raises an alert, because the
  // customer would otherwise take his request as made.
  const issue = await heard(
    () =>
      createIssue([], {
        ...sentBy(sender),
        externalContactNumber: sender.externalContactNumber,
        categoryId: REQUEST_TO_DELETE,
        issueDescription: 'Kullanıcı bilgilerimin silinmesini istiyorum',
      }),
    { onFailure: () => alerts.alert('Uyarı', UNAVAILABLE) },
  );
  if (!issue) return;
  alerts.success(
    'Bildiriminiz Oluşturuldu',
    `${issue.issueID} takip numaralı bildiriminiz oluşturulmuştur. İşleminiz gerçekleştiğinde konuyla ilgili size bilgi verilecektir.`,
  );
}
