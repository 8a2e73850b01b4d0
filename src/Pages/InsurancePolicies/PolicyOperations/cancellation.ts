import { done, heard } from '../../../navigation/heard';
import { reasonOf } from '../../../services/client/backend.types';
import { sendPolicyRepailMail } from '../../../services/policyOperations';
import { getVsosPaymentInfo } from '../../../services/vehicle';
import { type IPolicy, useContact } from '../../../stores';
import { logPolicyEvent } from '../logPolicyEvent';

export const isTraffic = ({ policyType }: IPolicy) => ['410', '415'].includes(policyType.extCode);

/** The refund goes back to the card that has paid. Nothing comes back if the insurer does not say. */
export async function canCancelOnline(policy: IPolicy): Promise<boolean | undefined> {
  const { policyNumber, renewalNumber, policyType, productType } = policy;
  const payment = await heard(() =>
    getVsosPaymentInfo({
      nationalityId: useContact.getState().tckn,
      policyNumber,
      renewalNumber,
      policyTypeExtCode: policyType.extCode,
      productTypeExtCode: productType.extCode,
    }),
  );
  return payment && payment.collectionMethod === '4';
}

/** Asks the insurer to cancel a policy, and tells whether he has got it. */
export function requestCancellation(policy: IPolicy): Promise<boolean> {
  const { policyNumber, renewalNumber, endorsementNumber, policyType } = policy;
  logPolicyEvent('policy_cancellation_click', policy);
  return done(async () => {
    try {
      await sendPolicyRepailMail({
        tckn: useContact.getState().tckn,
        policyNumber,
        policyTypeExtCode: policyType.extCode,
        renewalNumber,
        endorsementNumber,
      });
    } catch (failure) {
      logPolicyEvent('policy_cancellation_error', policy, { error_type: reasonOf(failure) });
      throw failure;
    }
    logPolicyEvent('policy_cancelled', policy);
  });
}
