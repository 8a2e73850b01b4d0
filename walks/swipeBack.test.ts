/*
 * Swipes back out of two pages opened from the policy details, then tries the same on the details
 * page.
 */
import { press, see, signIn, swipeBack } from './customer';

test('a customer swipes back from page to page, but not out of one that keeps her', async () => {
  await signIn();
  await press('Home:policyCard/0');
  await press('InsurancePolicyDetailsPage:policyOperations');
  await swipeBack('PolicyOperations:showPdf');
  await press('InsurancePolicyDetailsPage:paymentInformations');
  await swipeBack('PaymentInformations:receipts');

  // This page has to stay, so its button is pressed again right after.
  await swipeBack('InsurancePolicyDetailsPage:policyOperations');
  await press('InsurancePolicyDetailsPage:policyOperations');
  await see('PolicyOperations:showPdf');
});
