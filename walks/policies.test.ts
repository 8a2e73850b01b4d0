/*
 * Goes from the first policy card to its receipts and opens a document there, then closes it, goes
 * back and opens the PDF among the policy's operations.
 */
import { press, see, signIn } from './customer';

test('a customer reads a receipt, and the document of a policy', async () => {
  await signIn();
  await press('Home:policyCard/0');
  await press('InsurancePolicyDetailsPage:paymentInformations');
  await press('PaymentInformations:receipts');
  await press('PaymentInformations:document/0');
  await see('Belge');
  await press('Kapat');
  await press('Geri');
  await press('InsurancePolicyDetailsPage:policyOperations');
  await press('PolicyOperations:showPdf');
  await see('Belge');
});
