import type {
  IPaymentRequestData,
  IPaymentRouteParams,
  ProposalPricing,
} from '../../navigation/routes/payment';
import { isOneOf } from '../../products';
import { buyer, type InsurerKey, useAuth } from '../../stores';
import type { Area } from '../../stores/areas';

/** What is to be paid, and who pays it. */
export interface Bill extends IPaymentRouteParams {
  /** The same whenever the customer comes to pay the same thing. */
  id: string;
  customer: { tckn: string; externalContactNumber: string };
  /** The session in which he came. */
  session: number;
  /** Where he has come to it. */
  area: Area;
}

export function openBill(area: Area, params: IPaymentRouteParams): Bill {
  const { requestData } = params;
  const payer = buyer(area);
  return {
    ...params,
    id: identityOf(requestData),
    // Whom the order names: the cards are his, too.
    customer: {
      tckn: requestData.tckn || payer.tckn,
      externalContactNumber: requestData.externalContactNumber || payer.externalContactNumber,
    },
    session: useAuth.getState().sessionNumber,
    area,
  };
}

/** The bill belongs to the customer who opened it, and to the session in which he did. */
export const isOfThisSession = ({ session }: Bill) => session === useAuth.getState().sessionNumber;

/** What comes when the customer has signed out leads no further. */
export async function here<Answer>(bill: Bill, coming: Promise<Answer>): Promise<Answer> {
  const answer = await coming;
  return isOfThisSession(bill) ? answer : Promise.reject();
}

export const twoDigits = (revisionNumber: InsurerKey) => String(revisionNumber).padStart(2, '0');

function identityOf(requestData: IPaymentRequestData) {
  const { policyNumber, renewalNumber, debtInstallmentNumberList, proposalNumber } = requestData;
  const { fromHousing, earthQuakeModelDto, paymentCacheId } = requestData;
  if (debtInstallmentNumberList) {
    // Instalments are paid from the oldest on: one that is paid twice would be the first both times.
    return [policyNumber, renewalNumber, debtInstallmentNumberList[0]].join('/');
  }
  // One is enough for a home, however often its price is asked.
  if (fromHousing && earthQuakeModelDto?.uavtCode) return `DASK/${earthQuakeModelDto.uavtCode}`;
  // All cyber insurances have the number "00".
  if (proposalNumber && !/^0*$/.test(String(proposalNumber))) return String(proposalNumber);
  return String(paymentCacheId || Math.random());
}

export type ProposalBill = Bill & { pricing: ProposalPricing };

export const isProposal = (bill: Bill): bill is ProposalBill => bill.pricing.by === 'proposal';

/** The insurer wants to price some proposals once more right before they are paid. */
export const isRepriced = (bill: Bill): bill is ProposalBill =>
  isProposal(bill) && isOneOf('repriced', bill.productCode);
