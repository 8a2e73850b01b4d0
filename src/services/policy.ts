import type { InsurerKey, IPolicy, IPolicyAssets, PolicyGroup } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { path, post } from './client';
import {
  blankOr,
  byName,
  day,
  flag,
  into,
  key,
  list,
  maybe,
  number,
  oneOf,
  partOfExtCodeRef,
  record,
  text,
  wholeList,
} from './client/schemas';

/** Policies by group. One without any may be left out. */
export type IPolicyMap = Record<string, IPolicy[]>;

const groups: PolicyGroup[] = ['HEALTH', 'VEHICLE', 'RESIDENCE', 'TRAVEL', 'PET', 'OTHER'];

const held = record<IPolicy>({
  policyNumber: maybe(text, ''),
  renewalNumber: maybe(text, ''),
  endorsementNumber: maybe(text, '00'),
  policyName: maybe(text, ''),
  // The insurer may have a group that this app does not know yet.
  policyGroup: into(maybe(text), (name) => groups.find((group) => group === name) ?? 'OTHER'),
  policyType: maybe(partOfExtCodeRef, { extCode: '', value: '' }),
  productType: maybe(partOfExtCodeRef, { extCode: '', value: '' }),
  assets: maybe(
    record<IPolicyAssets>({
      licencePlateCityCode: maybe(text),
      licencePlate: maybe(text),
      address: maybe(text),
      uavtAddressCode: maybe(text),
      pet: maybe(text),
    }),
    {},
  ),
  information: maybe(text, ''),
  startDate: maybe(day, ''),
  endDate: maybe(day, ''),
  isActive: maybe(flag, true),
  inRenewalPeriod: maybe(flag, false),
  disablePolicyRenewal: maybe(flag, false),
  showPaymentInfo: maybe(flag, false),
  agentNumber: maybe(text, ''),
  agentName: maybe(text, ''),
  isOnlyAsAgent: maybe(flag, false),
  channelType: maybe(text, ''),
});

/** A policy as the app knows it, where none of a pet is renewed. */
const policy = into(held, (policy) => ({
  ...policy,
  inRenewalPeriod: policy.inRenewalPeriod && policy.policyGroup !== 'PET',
}));

const policies = blankOr(byName<IPolicy[]>(list(policy)));

export const getActivePolicies = (nationalId: string) =>
  post(path`/policy/getActivePolicies`, { nationalId }, record({ activePoliciesMap: policies }), {
    isQuiet: true,
  });

export const getPassivePolicies = (nationalId: string) =>
  post(
    path`/policy/getPassivePolicies`,
    { nationalId },
    record({ passivePoliciesMap: policies, futurePoliciesMap: policies }),
    { isQuiet: true },
  );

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
  installmentNumber: InsurerKey;
  date: string;
  amount: number;
  /** "TRY", or empty where the insurer does not say. */
  currency: string;
  /** "3" is paid, everything else open. An open one with "8" cannot be paid in the app. */
  status: string;
}

export interface IPolicyInstallments {
  policyInstallmentDtoList: IPolicyInstallment[];
  /** What a payment of these instalments is known by. */
  paymentCacheId?: string;
}

const installments = wholeList(
  record<IPolicyInstallment>({
    installmentNumber: key,
    date: maybe(day, ''),
    amount: number,
    currency: maybe(text, ''),
    status: maybe(text, ''),
  }),
);

interface IInstallmentsRequest extends Seller {
  _requestDto: IPolicyKey;
}

export const getAs400Installments = ({ _requestDto, agencyCode }: IInstallmentsRequest) =>
  post(
    path`/policy/getAs400Installments`,
    _requestDto,
    installments,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export const getInstallments = ({ _requestDto, agencyCode }: IInstallmentsRequest) =>
  post(
    path`/policy/getVsosInstallments`,
    _requestDto,
    record<IPolicyInstallments>({
      policyInstallmentDtoList: installments,
      paymentCacheId: maybe(text),
    }),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

/** Asks the system that holds the policy for its instalments. */
export async function getInstallmentsOf(
  { policyNumber, renewalNumber, policyType, productType, channelType }: IPolicy,
  nationalityId: string,
): Promise<IPolicyInstallments> {
  const named = {
    nationalityId,
    policyNumber,
    renewalNumber,
    policyTypeExtCode: policyType.extCode,
  };
  if (channelType && channelType !== 'AS400') {
    return getInstallments({ _requestDto: { ...named, productTypeExtCode: productType.extCode } });
  }
  // AS400 knows no product types and wants the policy type in both places.
  const policyInstallmentDtoList = await getAs400Installments({
    _requestDto: { ...named, productTypeExtCode: policyType.extCode },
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
  /** Begins with the date of the receipt, as YYYYMMDD. May be empty. */
  documentPIID: string;
  /** A PDF in Base64. */
  documentBinaryData: string;
}

export const getPaymentPdf = (request: IPaymentReceiptsRequest) =>
  post(
    path`/policy/getDocumentPdfByDocumentType`,
    request,
    list(record<IPaymentReceipt>({ documentPIID: maybe(text, ''), documentBinaryData: text })),
    { isQuiet: true },
  );

/** Answers with a PDF in Base64. */
export const getProposalDetailsAsPdf = (request: {
  proposalNumber: InsurerKey;
  revisionNumber: InsurerKey;
}) => post(path`/policy/getProposalPdf`, request, text);

export const isContactDeletableByPolicyAndProposalHistory = (request: { nationalId: string }) =>
  post(
    path`/policy/isContactDeletableByPolicyAndProposalHistory`,
    request,
    record({ deletable: flag, message: maybe(text) }),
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
  agentSelectionOptions: ('internet' | 'current-agent' | 'select-agent')[];
  /** "internet" preselects the app's own agency, every other value the customer's own ones. */
  agentCode?: string;
  /** The names of the customer's agencies by their numbers. */
  existingAgents: Record<string, string>;
  /** The number of the one agency that he may not choose, and what to tell him then. */
  blockingAgent?: string;
  blockingMessage?: string;
}

export const getAgentRules = (request: IAgentRulesRequest) =>
  post(
    path`/policy/getAgentRules`,
    request,
    record<IAgentRules>({
      showAgentScreen: maybe(flag, false),
      agentSelectionOptions: list(oneOf('internet', 'current-agent', 'select-agent')),
      agentCode: maybe(text),
      existingAgents: byName(text),
      blockingAgent: maybe(text),
      blockingMessage: maybe(text),
    }),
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
