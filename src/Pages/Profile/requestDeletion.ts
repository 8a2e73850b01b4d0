import { AlertController } from '../../controllers/overlayControllers';
import { sameSession } from '../../services/client/lateAnswers';
import { createIssue } from '../../services/issues';
import { isContactDeletableByPolicyAndProposalHistory } from '../../services/policy';
import { useContact } from '../../stores';

const REQUEST_TO_DELETE = '450';
const UNAVAILABLE = 'İşleminizi şuan gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz.';

/** Asks the insurer to delete the customer's data, and tells him what comes of it. */
export async function requestDeletion() {
  const { tckn, name, lastName, email, phoneNumber, externalContactNumber } = useContact.getState();
  const isSameSession = sameSession();
  const alerts = new AlertController();

  const check = await isContactDeletableByPolicyAndProposalHistory({ nationalId: tckn }).catch(
    // The client has told him why.
    () => undefined,
  );
  if (!check || !isSameSession()) return;
  if (!check.deletable) {
    alerts.alert('Bilgilendirme', check.message || UNAVAILABLE);
    return;
  }

  try {
    const { issueID } = await createIssue([], {
      categoryId: REQUEST_TO_DELETE,
      customerEmail: email?.email,
      customerName: name,
      customerPhoneNumber: phoneNumber?.phoneNumber,
      customerSurname: lastName,
      customerTckn: tckn,
      issueDescription: 'Kullanıcı bilgilerimin silinmesini istiyorum',
      externalContactNumber,
    });
    alerts.success(
      'Bildiriminiz Oluşturuldu',
      `${issueID} takip numaralı bildiriminiz oluşturulmuştur. İşleminiz gerçekleştiğinde konuyla ilgili size bilgi verilecektir.`,
    );
  } catch {
    alerts.alert('Uyarı', UNAVAILABLE);
  }
}
