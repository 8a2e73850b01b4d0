import { get, path, post } from './client';
import { anything, data, maybe, record, text } from './client/schemas';

export const getProposalSmsInfo = (request: object) =>
  post(path`/callOperator/getProposalSmsInfo`, request, anything);

/** The proposal that a call operator sent to the customer in a link. */
export const getCAProposalValue = (operationId: string) =>
  get(
    path`/callOperator/get-call-operator-proposal-value/${operationId}`,
    data(record({ proposalNumber: maybe(text) })),
    {
      isQuiet: true,
      isAnonymous: true,
    },
  );

/** How far the customer has come with a call operator's proposal. */
export type CallOperatorStatus =
  | 'LINK_CLICKED'
  | 'TCKN_ENTERED'
  | 'TCKN_NOT_FOUND'
  | 'INVALID_TCKN_FOR_PROPOSAL'
  | 'VALID_TCKN_FOR_PROPOSAL'
  | 'PROPOSAL_FOUND'
  | 'PROPOSAL_DETAIL_FOUND'
  | 'REDIRECTED_TO_PAYMENT_PAGE'
  | 'REDIRECTED_TO_BANK'
  | 'BANK_SUCCESS'
  | 'POLICY_CREATED_SUCCESSFULLY'
  | 'BANK_FAIL';

export interface ICallOperatorStatusUpdate {
  /** The operation id of the link. Without one there is nobody to tell. */
  smsId?: string;
  status: CallOperatorStatus;
}

/** Keeps the call operator informed. The customer's way does not depend on it. */
export function updateCallOperatorProposalStatus({ smsId, status }: ICallOperatorStatusUpdate) {
  if (!smsId) return;
  post(path`/callOperator/updateCallOperatorProposalStatus`, { smsId, status }, anything, {
    isQuiet: true,
  }).catch(() => undefined);
}
