import { fireBaseController } from '../../controllers/fireBaseController';
import { daskCalculatePremium } from '../../services/daskOperation';
import { type IPaymentUpdateRequest, singlePayment, updateProposal } from '../../services/payment';
import { calculatePremium } from '../../services/serdo';
import { useHealth, useHousingStore, usePayment } from '../../stores';
import { type Bill, twoDigits, withTotal } from './bill';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import { type Price, repriced, withProposal } from './price';
import { updateRequest } from './updateRequest';

/** Has the proposal priced, and notes for the pages that show it how it stands now. */
export async function priceProposal(request: IPaymentUpdateRequest) {
  const answer = await updateProposal(request);
  const { paymentCacheId, revisionNumber } = answer;
  usePayment.setState({ paymentCacheId, revisionNumber: twoDigits(revisionNumber) });
  const { proposalNumberForRenewal, setRevisionNumberForRenewal } = useHousingStore.getState();
  if (proposalNumberForRenewal === request.proposalNumber) {
    // Who goes back and describes his home otherwise has the latest revision priced.
    setRevisionNumberForRenewal(String(revisionNumber));
  }
  return answer;
}

/** What an answer makes of the price as it is by then. */
export type Change = (price: Price) => Price;

export async function applyCampaignCode(
  bill: Bill,
  price: Price,
  campaign: ISelectedCampaign,
): Promise<Change> {
  const request = updateRequest(bill, { ...price, campaign });
  const answer = await priceProposal({ ...request, healthInfo: healthInfo(bill) });
  return (now) => ({
    ...withProposal(now, answer),
    before: now.before ?? now.total,
    campaign,
    discount: campaign.campaignCode ? 'campaign' : 'none',
  });
}

/**
 * Sent for every product: the back-end takes it where it belongs. What somebody else has said about his
 * health, perhaps a visitor before, is nobody's business.
 */
function healthInfo({ requestData, customer }: Bill) {
  const { tckn, healthDeclared, height, weight, networkCode, packageTypeVORef } =
    useHealth.getState().healthRequest;
  const isOwn = tckn === (requestData.tckn || customer.tckn);
  return {
    familyAffinityTypeVORef: { extCode: '2000000', id: '0' },
    healthDeclaration: isOwn && healthDeclared,
    height: isOwn ? height : 0,
    weight: isOwn ? weight : 0,
    networkCode,
    packageTypeVORef,
  };
}

/** Takes the points that the customer has typed off the price. */
export async function spendPoints(bill: Bill, price: Price, typed: string): Promise<Change> {
  const points = roundToDecimalPlaces(typed, 2);
  const change = await askWithPoints(bill, price, points);
  fireBaseController().logEvents('point_used', { amount: points });
  return (now) => change({ ...now, points });
}

export const roundToDecimalPlaces = (value: string, places: number) =>
  (Math.round(Number(value) * 10 ** places) / 10 ** places).toFixed(places);

function askWithPoints(bill: Bill, price: Price, points: string): Promise<Change> {
  switch (bill.pricedBy) {
    case 'proposal':
      return askForProposal(bill, price, points);
    case 'dask':
      return askForDask(bill, points);
    case 'flight':
      return askForFlight(bill, points);
    case 'nobody':
      return Promise.reject();
  }
}

async function askForProposal(bill: Bill, price: Price, points: string): Promise<Change> {
  const answer = await priceProposal(updateRequest(bill, { ...price, points }));
  fireBaseController().logEvents('points_used', { point: points });
  return (now) => ({
    ...withProposal(now, answer),
    before: String(answer.grossPremiumTL),
    discount: Number(points) > 0 ? 'loyalty' : 'none',
  });
}

const pointsTransaction = () => usePayment.getState().piggyBank.transactionId;

async function askForDask({ premiumRequests, dask }: Bill, points: string): Promise<Change> {
  if (!premiumRequests.dask) return Promise.reject();
  const { grossPremiumTl, netPremiumTl, installmentValuesExceptProposal } =
    await daskCalculatePremium({
      ...premiumRequests.dask,
      moneyPointAmount: points,
      moneyPointTransactionId: pointsTransaction(),
      renewalNumber: dask.renewalNumber,
    });
  return (now) => ({
    ...repriced(
      now,
      grossPremiumTl,
      withTotal(installmentValuesExceptProposal ?? [], String(grossPremiumTl)),
    ),
    before: String(netPremiumTl),
  });
}

async function askForFlight({ premiumRequests }: Bill, points: string): Promise<Change> {
  if (!premiumRequests.serdo) return Promise.reject();
  const { grossPremiumTl, grossPremium } = await calculatePremium({
    _calculatePremiumRequest: { ...premiumRequests.serdo, moneyPointAmount: points },
  });
  return (now) => ({
    ...repriced(now, grossPremiumTl, [singlePayment(String(grossPremiumTl))]),
    before: grossPremium?.toString(),
  });
}
