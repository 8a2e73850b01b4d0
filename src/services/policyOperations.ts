import type { IPolicy } from '../stores';
import { get, path, post } from './client';
import { anything, data, list, member, text } from './client/schemas';

interface IPolicyOfCustomer {
  tckn: string;
  policyNumber: string;
  renewalNumber: string;
  /** Two digits, "00" for the policy itself. */
  endorsementNumber: string;
}

export interface IPolicyPdfRequest extends IPolicyOfCustomer {
  /** The policy has ended or has not begun yet. */
  checkExpiredAndFuturePolicies: boolean;
}

/** Answers with the location of the document. */
export const getPolicyPdf = (request: IPolicyPdfRequest) =>
  post(path`/policyOperations/getPdf`, request, text, { isQuiet: true });

export interface IPolicyMailRequest extends IPolicyPdfRequest {
  email: string;
  policyChannel: 'AS400' | 'idit';
  productCode: '762' | '710';
}

export const sendPolicyMail = (request: IPolicyMailRequest) =>
  post(path`/policyOperations/sendPolicyByEmail`, request, anything, { isQuiet: true });

/** Where the mail service finds a policy. All products but one go under the same code there. */
export const mailSource = ({
  channelType,
  policyType,
}: IPolicy): Pick<IPolicyMailRequest, 'policyChannel' | 'productCode'> => ({
  policyChannel: channelType === 'AS400' ? 'AS400' : 'idit',
  productCode: policyType.extCode === '762' ? '762' : '710',
});

interface ICancellationRequest extends IPolicyOfCustomer {
  policyTypeExtCode: string;
}

/** Asks the insurer by mail to cancel a policy. */
export const sendPolicyRepailMail = (request: ICancellationRequest) =>
  post(path`/policyOperations/sendPolicyRepailMail`, request, anything);

interface ITrafficCancellationRequest extends IPolicyOfCustomer {
  /** In the customer's words. */
  cancelReason: string;
}

export const sendTrafficPolicyMail = (request: ITrafficCancellationRequest) =>
  post(path`/policyOperations/sendPolicyRepailMail`, request, anything);

/** The numbers of the proposals that an SMS to the customer is about. */
export const getProposalBySmsId = (smsId: string) =>
  get(
    path`/policyOperations/getProposalBySmsId/${smsId}`,
    data(member('proposalList', list(text))),
  );
