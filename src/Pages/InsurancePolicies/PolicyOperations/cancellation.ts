import { LoadingController } from '../../../controllers/overlayControllers';
import { reasonOf } from '../../../services/client/backend.types';
import { sendPolicyRepailMail } from '../../../services/policyOperations';
import { getVsosPaymentInfo } from '../../../services/vehicle';
import { type IPolicy, useContact } from '../../../stores';
import { logPolicyEvent } from '../logPolicyEvent';

const loading = new LoadingController();

export const isTraffic = ({ policyType }: IPolicy) => ['410', '415'].includes(policyType.extCode);

/** The refund goes back to the card that has paid. Nothing comes back if the insurer does not say. */
export async function canCancelOnline(policy: IPolicy): Promise<boolean | undefined> {
  const { policyNumber, renewalNumber, policyType, productType } = policy;
  try {
    const { collectionMethod } = await loading.during(() =>
      getVsosPaymentInfo({
        nationalityId: useContact.getState().tckn,
        policyNumber,
        renewalNumber,
        policyTypeExtCode: policyType.extCode,
        productTypeExtCode: productType.extCode,
      }),
    );
    return collectionMethod === '4';
  } catch {
    // The customer has been told why, and may ask again.
  }
}

/** Asks the insurer to cancel a policy, and tells whether he has got it. */
export async function requestCancellation(policy: IPolicy): Promise<boolean> {
  const { policyNumber, renewalNumber, endorsementNumber, policyType } = policy;
  logPolicyEvent('policy_cancellation_click', policy);
  try {
    await loading.during(() =>
      sendPolicyRepailMail({
        tckn: useContact.getState().tckn,
        policyNumber,
        policyTypeExtCode: policyType.extCode,
        renewalNumber,
        endorsementNumber,
      }),
    );
  } catch (failure) {
    logPolicyEvent('policy_cancellation_error', policy, { error_type: reasonOf(failure) });
    return false;
  }
  logPolicyEvent('policy_cancelled', policy);
  return true;
}
