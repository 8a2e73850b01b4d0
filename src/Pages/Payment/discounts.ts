/*
 * Asks for a new price when the customer uses a campaign code or his points. Both ways end in a
 * Change, a function that the caller applies to the price as it stands when the answer has come,
 * so what happened to the price in the meantime is kept. A proposal is priced through
 * priceProposal, which also writes the new cache id and revision to the stores. Earthquake and
 * flight insurance without a proposal have their stored request calculated again with the points
 * in it.
 */
import { fireBaseController } from '../../controllers/fireBaseController';
import { daskCalculatePremium } from '../../services/daskOperation';
import { type IPaymentUpdateRequest, singlePayment, updateProposal } from '../../services/payment';
import { calculatePremium } from '../../services/serdo';
import {
  type IDaskPremiumRequest,
  type IPiggyBank,
  type ISerdoPremiumRequest,
  useHousingStore,
  usePayment,
} from '../../stores';
import type { Area } from '../../stores/areas';
import { type Bill, isProposal, type ProposalBill, twoDigits } from './bill';
import type { ISelectedCampaign } from './PaymentCampaignCode';
import { type Price, repriced, withProposal, withTotal } from './price';
import { updateRequest } from './updateRequest';

/** Has the proposal priced, and notes for the pages that have led here how it stands now. */
export async function priceProposal({ area }: Bill, request: IPaymentUpdateRequest) {
  const answer = await updateProposal(request);
  const { paymentCacheId, revisionNumber } = answer;
  // Later requests must name this pricing, so cache id and revision are replaced together. The
  // store gets the revision through twoDigits, while the returned answer keeps it as it came.
  usePayment.setIn(area, { paymentCacheId, revisionNumber: twoDigits(revisionNumber) });
  const { proposalNumberForRenewal, setRevisionNumberForRenewal } = useHousingStore.in(area);
  // Both numbers are compared as text, so 123 and '123' are the same proposal.
  if (String(proposalNumberForRenewal) === String(request.proposalNumber)) {
    // Who goes back and describes his home otherwise has the latest revision priced.
    setRevisionNumberForRenewal(revisionNumber);
  }
  return answer;
}

/** What an answer makes of the price as it is by then. */
export type Change = (price: Price) => Price;

export async function applyCampaignCode(
  bill: ProposalBill,
  price: Price,
  campaign: ISelectedCampaign,
): Promise<Change> {
  const request = updateRequest(bill, { ...price, campaign });
  // The bill's own health data comes last and wins over the defaults; a bill without any sends the
  // defaults as they are.
  const healthInfo = { ...nothingDeclared, ...bill.pricing.healthInfo };
  const answer = await priceProposal(bill, { ...request, healthInfo });
  // `before` is read from the price, not from the answer, and a value already there stays. A first
  // code on a total of 900 sets it to 900, and a second code leaves it at 900 whatever the total
  // is by then. An empty code sets the discount back to 'none'.
  return (now) => ({
    ...withProposal(now, answer),
    before: now.before ?? now.total,
    campaign,
    discount: campaign.campaignCode ? 'campaign' : 'none',
  });
}

/** Sent for every product: the back-end takes it where it belongs. */
const nothingDeclared = {
  familyAffinityTypeVORef: { extCode: '2000000', id: '0' },
  healthDeclaration: false,
  height: 0,
  weight: 0,
  networkCode: 'TSS_Tamamlayıcı',
  packageTypeVORef: '',
};

/**
 * Takes the points that the customer has typed off the price. They belong to the transaction in which the
 * insurer has told him how many he has.
 */
export async function spendPoints(
  bill: Bill,
  price: Price,
  typed: string,
  transaction: IPiggyBank['transactionId'],
): Promise<Change> {
  const points = roundToDecimalPlaces(typed, 2);
  const change = await askWithPoints(bill, price, points, transaction);
  // Reached after the price has been answered, so a request that fails logs nothing here.
  fireBaseController().logEvents('point_used', { amount: points });
  // The points go into the price before the change is applied, so the inner change works on a
  // price that already has them.
  return (now) => change({ ...now, points });
}

/**
 * Gives text with a fixed number of decimals: '7.128' becomes 712.8, then 713, then '7.13', and an
 * empty input becomes '0.00'.
 */
export const roundToDecimalPlaces = (value: string, places: number) =>
  (Math.round(Number(value) * 10 ** places) / 10 ** places).toFixed(places);

function askWithPoints(
  bill: Bill,
  price: Price,
  points: string,
  transaction: IPiggyBank['transactionId'],
): Promise<Change> {
  // Proposals go first, whatever they are priced by. Their request is built from the price, and
  // the transaction is not passed on.
  if (isProposal(bill)) return askForProposal(bill, price, points);
  switch (bill.pricing.by) {
    case 'dask':
      return askForDask(bill.area, {
        ...bill.pricing.request,
        moneyPointAmount: points,
        moneyPointTransactionId: transaction,
      });
    case 'flight':
      return askForFlight({ ...bill.pricing.request, moneyPointAmount: points });
    default:
      // Rejects without a reason, so spendPoints stops before it logs anything and the price stays
      // as it is.
      return Promise.reject();
  }
}

async function askForProposal(bill: ProposalBill, price: Price, points: string): Promise<Change> {
  const answer = await priceProposal(bill, updateRequest(bill, { ...price, points }));
  fireBaseController().logEvents('points_used', { point: points });
  // Points of '0.00' count as no discount, so typing zero takes the loyalty mark away again.
  return (now) => ({
    ...withProposal(now, answer),
    before: String(answer.grossPremiumTL),
    discount: Number(points) > 0 ? 'loyalty' : 'none',
  });
}

async function askForDask(area: Area, request: IDaskPremiumRequest): Promise<Change> {
  const { grossPremiumTl, netPremiumTl, installmentValuesExceptProposal } =
    await daskCalculatePremium(area, request);
  return (now) => ({
    ...repriced(
      now,
      grossPremiumTl,
      withTotal(installmentValuesExceptProposal, String(grossPremiumTl)),
    ),
    before: netPremiumTl?.toString(),
  });
}

async function askForFlight(request: ISerdoPremiumRequest): Promise<Change> {
  const { grossPremiumTl, grossPremium } = await calculatePremium({
    _calculatePremiumRequest: request,
  });
  // A flight is paid at once: the sole instalment option is built from the new gross premium,
  // since no list is taken from the answer.
  return (now) => ({
    ...repriced(now, grossPremiumTl, [singlePayment(String(grossPremiumTl))]),
    before: grossPremium?.toString(),
  });
}
