import type { IExtCodeRef, IPolicy, IPolicyAssets } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { listWith, path, post, record, recordWith, text } from './client';

/** Policies by group. It says nothing about the groups that it leaves out. */
export type IPolicyMap = Record<string, IPolicy[]>;

/** What the screens rely on may come as null: the list of a group without policies, or an asset. */
type ISparsePolicy = Omit<IPolicy, keyof ISparseParts> & ISparseParts;

interface ISparseParts {
  policyName: string | null;
  agentName: string | null;
  assets: IPolicyAssets | null;
  policyType: IExtCodeRef | null;
  productType: IExtCodeRef | null;
}

const withoutGaps = (
  policies?: Record<string, ISparsePolicy[] | null> | null,
): IPolicyMap | undefined =>
  policies
    ? Object.fromEntries(
        Object.entries(policies).map(([group, list]) => [group, (list ?? []).map(filledPolicy)]),
      )
    : undefined;

const filledPolicy = (policy: ISparsePolicy): IPolicy => ({
  ...policy,
  policyName: policy.policyName ?? '',
  agentName: policy.agentName ?? '',
  assets: policy.assets ?? {},
  policyType: policy.policyType ?? unknownType,
  productType: policy.productType ?? unknownType,
});

const unknownType: IExtCodeRef = { extCode: '', value: '' };

export async function getActivePolicies(nationalId: string) {
  const { activePoliciesMap } = await post(
    path`/policy/getActivePolicies`,
    { nationalId },
    record<{ activePoliciesMap?: IPolicyMap }>,
    { isQuiet: true },
  );
  return { activePoliciesMap: withoutGaps(activePoliciesMap) };
}

export async function getPassivePolicies(nationalId: string) {
  const { passivePoliciesMap, futurePoliciesMap } = await post(
    path`/policy/getPassivePolicies`,
    { nationalId },
    record<{ passivePoliciesMap?: IPolicyMap; futurePoliciesMap?: IPolicyMap }>,
    { isQuiet: true },
  );
  return {
    passivePoliciesMap: withoutGaps(passivePoliciesMap),
    futurePoliciesMap: withoutGaps(futurePoliciesMap),
  };
}

/** What the insurer's older systems find a policy by. */
export interface IPolicyKey {
  /** The customer's TCKN. */
  nationalityId: string;
  policyNumber: string;
  renewalNumber: string;
  policyTypeExtCode: string;
  productTypeExtCode: string;
}

export interface IPolicyInstallment {
  installmentNumber: number;
  date: string;
  amount: number;
  currency: string;
  /** "3" is paid, everything else open. An open one with "8" cannot be paid in the app. */
  status: string;
}

export interface IPolicyInstallments {
  policyInstallmentDtoList?: IPolicyInstallment[];
  /** What a payment of these instalments is known by. */
  paymentCacheId?: string;
}

/** Without these nobody can tell what is to be paid, and what has been. */
const installments = listWith<IPolicyInstallment>(
  'installmentNumber',
  'date',
  'amount',
  'currency',
  'status',
);

const withInstallments = (body: unknown) => {
  const answer = record<IPolicyInstallments>(body);
  const { policyInstallmentDtoList } = answer ?? {};
  return !policyInstallmentDtoList || installments(policyInstallmentDtoList) ? answer : undefined;
};

interface IInstallmentsRequest {
  _requestDto: IPolicyKey;
  agencyCode?: string;
  salesChannel?: string;
}

export const getAs400Installments = ({
  _requestDto,
  agencyCode,
  salesChannel,
}: IInstallmentsRequest) =>
  post(
    path`/policy/getAs400Installments`,
    _requestDto,
    installments,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

export const getInstallments = ({ _requestDto, agencyCode, salesChannel }: IInstallmentsRequest) =>
  post(
    path`/policy/getVsosInstallments`,
    _requestDto,
    withInstallments,
    getHeadersForAgencyAndSalesChannel(agencyCode, salesChannel),
  );

/** Asks the system that holds the policy for its instalments. */
export async function getInstallmentsOf(
  { policyNumber, renewalNumber, policyType, productType, channelType }: IPolicy,
  nationalityId: string,
): Promise<IPolicyInstallments> {
  const key = { nationalityId, policyNumber, renewalNumber, policyTypeExtCode: policyType.extCode };
  if (channelType && channelType !== 'AS400') {
    return getInstallments({ _requestDto: { ...key, productTypeExtCode: productType.extCode } });
  }
  // AS400 knows no product types and wants the policy type in both places.
  const policyInstallmentDtoList = await getAs400Installments({
    _requestDto: { ...key, productTypeExtCode: policyType.extCode },
  });
  return { policyInstallmentDtoList };
}

export interface IPaymentReceiptsRequest {
  documentTypeId: number[];
  policyNumber: string;
  renewalNumber: string;
  endorsementNumber: string;
}

export interface IPaymentReceipt {
  /** Begins with the date of the receipt, as YYYYMMDD. */
  documentPIID: string;
  /** A PDF in Base64. */
  documentBinaryData: string;
}

export const getPaymentPdf = (request: IPaymentReceiptsRequest) =>
  post(
    path`/policy/getDocumentPdfByDocumentType`,
    request,
    listWith<IPaymentReceipt>('documentPIID', 'documentBinaryData'),
    { isQuiet: true },
  );

/** Answers with a PDF in Base64. */
export const getProposalDetailsAsPdf = (request: {
  proposalNumber: string;
  revisionNumber: string;
}) => post(path`/policy/getProposalPdf`, request, text);

export const isContactDeletableByPolicyAndProposalHistory = (request: { nationalId: string }) =>
  post(
    path`/policy/isContactDeletableByPolicyAndProposalHistory`,
    request,
    recordWith<{ deletable: boolean; message?: string | null }>('deletable'),
  );

export interface IAgentRulesRequest {
  policyTypeExtCode: string;
  proposalType: 'NEW' | 'RENEWAL';
  /** The customer's TCKN. */
  tckn: string;
  /** For a renewal alone: the agency of the old policy, as `trimAgentNumber` gives it. */
  policyAgentCode?: string;
}

/** Whether and how the customer chooses the agency of his purchase. */
export interface IAgentRules {
  showAgentScreen: boolean;
  agentSelectionOptions?: ('internet' | 'current-agent' | 'select-agent')[];
  /** "internet" preselects the app's own agency, every other value the customer's own ones. */
  agentCode?: string | null;
  /** The names of the customer's agencies by their numbers. */
  existingAgents?: Record<string, string> | null;
  /** The number of the one agency that he may not choose, and what to tell him then. */
  blockingAgent?: string | null;
  blockingMessage?: string | null;
}

export const getAgentRules = (request: IAgentRulesRequest) =>
  post(
    path`/policy/getAgentRules`,
    request,
    record<IAgentRules>,
    getHeadersForAgencyAndSalesChannel(),
  );

/** The agency within the number of an agent, whose last four characters name the agent. */
export const trimAgentNumber = (agentNumber?: string) =>
  agentNumber && agentNumber.length >= 9 ? agentNumber.slice(0, -4) : agentNumber;

/** Why the customer cannot buy through an agency; nothing when he can. */
export const refusalOfAgency = (
  { blockingAgent, blockingMessage }: IAgentRules,
  agencyNumber: string,
) =>
  blockingAgent === agencyNumber
    ? (blockingMessage ?? 'İşleminize devam edilemiyor. Lütfen farklı bir acente seçin.')
    : undefined;
