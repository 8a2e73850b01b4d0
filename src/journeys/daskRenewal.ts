import { products } from '../products';
import { sameSession } from '../services/client/lateAnswers';
import {
  getAgencyCodeForDaskPolicyRenewal,
  getRenewalDaskInfo,
  type IDaskRenewalInfo,
} from '../services/daskOperation';
import { getAgentRules, type IAgentRules, trimAgentNumber } from '../services/policy';
import { loadMissingCustomer } from '../services/sessionStart';
import { buyer, useDaskStore, useHousingAndDaskStore } from '../stores';

/** What comes next: the customer chooses who renews his policy, or he has the offer already. */
type NextStep =
  | { agentRules: IAgentRules; offer?: undefined }
  | { agentRules?: undefined; offer: IDaskRenewalInfo };

/** Begins the renewal of an earthquake insurance. Fails when it cannot begin, of which he has been told. */
export async function beginDaskRenewal(policyNumber: string): Promise<NextStep> {
  const isSameSession = sameSession();
  await loadMissingCustomer();
  const { externalContactNumber, tckn } = buyer();
  const agentNumber = await getAgencyCodeForDaskPolicyRenewal(externalContactNumber, policyNumber);
  if (!isSameSession()) return Promise.reject();
  const agentRules = await getAgentRules({
    policyTypeExtCode: String(products.dask.extCode),
    proposalType: 'RENEWAL',
    tckn,
    policyAgentCode: trimAgentNumber(agentNumber),
  }).catch(() => undefined);
  if (agentRules?.showAgentScreen) return { agentRules };

  if (!isSameSession()) return Promise.reject();
  return { offer: await getRenewalDaskInfo(externalContactNumber, policyNumber) };
}

/** Empties the store first: what the offer does not say would otherwise be that of another home. */
export function keepDaskRenewal(offer: IDaskRenewalInfo) {
  useDaskStore.inFront().clearDask();
  useDaskStore.setInFront({
    uavtCode: offer.uavtCode,
    riskAddress: offer.riskAddress,
    isRenewalPolicy: offer.renewal && offer.riskAddress !== '',

    insurantRole: offer.insurantRole,
    insurantRoleText: offer.policyHolderText,
    constractionUsageType: '6',
    constractionUsageTypeText: offer.constructionUsageTypeText,
    constructionType: offer.constructionType,
    constructionTypeText: offer.constructionTypeText,
    constructionDates: offer.constructionDates,
    constructionDateText: offer.constructionDateText,
    constractionFloor: offer.constractionFloor,
    constractionFloorText: offer.constractionFloorText,
    constractionDamage: offer.constractionDamage,
    constructionDamageText: offer.constructionDamageText,
    storeyArea: offer.storeyArea,

    agencyCode: offer.agencyCode,
    policyStartDate: offer.policyStartDate,
    policyEndDate: offer.policyEndDate,
    grossPremiumTl: offer.grossPremiumTl,
    renewalDiscount: offer.renewalDiscount,
    renewalNumber: offer.renewalNumber,
    conversationId: offer.conversationId,
    paymentCacheId: offer.conversationId,
  });
  useHousingAndDaskStore
    .inFront()
    .setInstallmentValuesExceptProposal(offer.installmentValuesExceptProposal);
}
