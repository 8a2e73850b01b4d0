/*
 * Finds out whether the renewal of a DASK goes on with the choice of an agency or with a finished
 * offer, and puts such an offer into the stores. beginDaskRenewal makes the calls and returns
 * exactly one of the two; the caller picks the page and passes the offer to keepDaskRenewal, with
 * the area in which the page will open.
 */
import { products } from '../products';
import { sameSession } from '../services/client/lateAnswers';
import {
  getAgencyCodeForDaskPolicyRenewal,
  getRenewalDaskInfo,
  type IDaskRenewalInfo,
} from '../services/daskOperation';
import { getAgentRules, type IAgentRules, trimAgentNumber } from '../services/policy';
import { knownBuyer } from '../services/sessionStart';
import { useDaskStore, useHousingAndDaskStore } from '../stores';
import type { Area } from '../stores/areas';

/** What comes next: the customer chooses who renews his policy, or he has the offer already. */
type NextStep =
  | { agentRules: IAgentRules; offer?: undefined }
  | { agentRules?: undefined; offer: IDaskRenewalInfo };

/** Begins the renewal of an earthquake insurance. Fails when it cannot begin, of which he has been told. */
export async function beginDaskRenewal(area: Area, policyNumber: string): Promise<NextStep> {
  // Taken before the first await, so that it stands for the customer who asked. Taken later, it
  // could match the one who signed in meanwhile.
  const isSameSession = sameSession();
  const { externalContactNumber, tckn } = await knownBuyer(area);
  const agentNumber = await getAgencyCodeForDaskPolicyRenewal(externalContactNumber, policyNumber);
  if (!isSameSession()) return Promise.reject();
  // Refused rules count as no choice: the renewal goes on to the offer instead of failing.
  const agentRules = await getAgentRules({
    policyTypeExtCode: String(products.dask.extCode),
    proposalType: 'RENEWAL',
    tckn,
    policyAgentCode: trimAgentNumber(agentNumber),
  }).catch(() => undefined);
  if (agentRules?.showAgentScreen) return { agentRules };

  // Needed a second time, because the catch above also swallows a failure that came from the
  // change of session.
  if (!isSameSession()) return Promise.reject();
  return { offer: await getRenewalDaskInfo(area, externalContactNumber, policyNumber) };
}

/** Empties the store first: what the offer does not say would otherwise be that of another home. */
export function keepDaskRenewal(area: Area, offer: IDaskRenewalInfo) {
  useDaskStore.in(area).clearDask();
  // isRenewalPolicy needs both a renewal and an address: `renewal: true` with an empty address
  // still gives false.
  useDaskStore.setIn(area, {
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
    .in(area)
    .setInstallmentValuesExceptProposal(offer.installmentValuesExceptProposal);
}
