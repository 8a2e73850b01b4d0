import type { IDaskRenewalInfo } from '../services/daskOperation';
import {
  type ICascoProposal,
  type INotificationItem,
  type IPolicy,
  type IProposal,
  noPolicy,
  useProposal,
} from '../stores';

/** A policy as a test's insurer answers it, with all that every policy has. */
export const samplePolicy = (more: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber: '1',
  renewalNumber: '0',
  endorsementNumber: '00',
  startDate: '01-03-2026',
  endDate: '01-03-2027',
  ...more,
});

/** A notification that the customer has read. */
export const sampleNotification = (more: Partial<INotificationItem> = {}): INotificationItem => ({
  id: 1,
  text: 'Merhaba',
  createdAt: '2026-03-01T10:00:00Z',
  read: 1,
  seen: 1,
  active: 1,
  externalContactNumber: '5001',
  asItCame: {},
  ...more,
});

/** What each offer has, whatever it is for. */
export const sampleOffer = {
  proposalNumber: '870',
  revisionNumber: '1',
  paymentCacheId: 'K1',
  grossPremiumTl: 900,
  availableInstallments: [],
};

export const sampleCascoOffer: ICascoProposal = {
  ...sampleOffer,
  packageType: '5',
  policyTypeCode: '762',
  covers: [],
};

/** An open proposal that the customer can buy. */
export const sampleProposal = (more: Partial<IProposal> = {}): IProposal => ({
  ...useProposal.getInitialState().selectedProposal,
  proposalNumber: '42',
  revisionNumber: '1',
  activeProposal: true,
  proposalValid: true,
  ...more,
});

/** What the insurer knows of each earthquake insurance that it offers to continue. */
export const sampleDaskRenewal: Partial<IDaskRenewalInfo> = {
  uavtCode: '3423002554',
  insurantRole: '01',
  constructionType: '4',
  constructionDates: '3',
  constractionFloor: '2',
  constractionDamage: '1',
  storeyArea: '115',
  policyStartDate: '01-03-2027',
  policyEndDate: '01-03-2028',
  grossPremiumTl: 1732,
  renewalNumber: '1',
  conversationId: 'c-1',
};
