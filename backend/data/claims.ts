/*
 * Keeps claim files in one in-memory array and derives from them the lists, statuses, progress and
 * payments that the app shows. A file enters the array when a claim is opened on a policy; the
 * lookups then find it by claim number or role and refuse the request when nothing matches. The
 * views compute their answer from the file on each call and change nothing. Only the receipt of a
 * document alters a stored file.
 */
import type { Dayjs } from 'dayjs';
import type {
  IClaimAssistance,
  IClaimLineDetails,
  IClaimListItem,
  IClaimPayments,
  IClaimProgress,
  IClaimStatus,
  IExpertFirm,
  IMissingDocument,
} from '../../src/services/claim.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';
import { shown } from './dates.ts';
import { nextClaimNoteNumber, nextClaimNumber, nextInvolvementNumber } from './numbers.ts';
import type { Policy } from './policies.ts';
import { money } from './products.ts';

/** What has happened, and how it is settled. */
interface Damage {
  happened: Dayjs;
  address: string;
  category: 'OTO' | 'KONUT' | 'SEYAHAT';
  lines: Line[];
  missing?: Pick<IMissingDocument, 'docName' | 'description'>[];
  /** Of a closed file. */
  closeReason?: string;
  /** Why nothing is paid. */
  denial?: string;
  replacementCar?: IClaimAssistance;
}

/** What is settled under one cover. */
interface Line {
  cover: string;
  reason: string;
  /**
   * Must be a key of the steps table below. "Sonuç" closes this line alone; the file as a whole
   * counts as closed through its close reason.
   */
  step: Step;
  /** What the insurer adds to the description of the step. */
  information?: string;
  repairTime?: string;
  payments?: Payment[];
  firms?: IExpertFirm[];
}

interface Payment {
  date: Dayjs;
  payee: string;
  iban: string;
  /**
   * Changes only the status text; the amount is counted in the totals either way.
   */
  isOnItsWay?: boolean;
  /** In lira. What is held back is below zero. */
  items: Record<string, number>;
}

export interface Claim extends Damage {
  claimNumber: string;
  policy: Policy;
  /** The part that the owner of the policy has in it. A link names it by this number. */
  roleId: string;
  /**
   * Narrows the optional list of the damage to a required one in which each document has a note
   * number, so that it can be received by that number.
   */
  missing: IMissingDocument[];
}

const steps = {
  İhbar: 'Hasar ihbarınız alındı, dosyanız açıldı.',
  Ekspertiz: 'Eksperimiz hasarınızı inceliyor.',
  Onarım: 'Onarım devam ediyor.',
  Ödeme: 'Ödemeniz hazırlanıyor.',
  Sonuç: 'Dosyanız sonuçlandı.',
};

type Step = keyof typeof steps;

/**
 * Code and sort order come from the position in the table: "Onarım" is third and gets HS03 and 3.
 * Reordering or inserting a step renumbers those after it. The long description here holds the
 * short key, which is what the progress view searches by.
 */
const stepList = Object.keys(steps).map((longDescription, index) => ({
  progressStepCode: `HS0${index + 1}`,
  longDescription,
  sortOrder: index + 1,
}));

const linesOfBusiness = { OTO: 'OTOMOBİL', KONUT: 'KONUT', SEYAHAT: 'SEYAHAT' };

const claims: Claim[] = [];

/** Opens a claim file on somebody's policy. */
export function claimOn(policy: Policy, damage: Damage): Claim {
  // The spread comes first so that the numbered documents replace the plain ones from the damage.
  // Without any, the list is empty rather than undefined, and later searches through it need no
  // check.
  const claim = {
    ...damage,
    claimNumber: nextClaimNumber(),
    policy,
    roleId: nextInvolvementNumber(),
    missing: (damage.missing ?? []).map((document) => ({
      fileNoteID: nextClaimNoteNumber(),
      ...document,
    })),
  };
  claims.push(claim);
  return claim;
}

/**
 * Compares object identity, so the caller must pass the same customer object that the policy
 * holds, not a copy with equal fields.
 */
export const claimsOf = (owner: Customer) => claims.filter(({ policy }) => policy.owner === owner);

export const claimNumbered = (claimNumber: string) =>
  claims.find((claim) => claim.claimNumber === claimNumber) ??
  refuse('Hasar dosyanıza ulaşılamadı.', { mistake: `there is no claim ${claimNumber}` });

export const claimWithRole = (roleId: string) =>
  claims.find((claim) => claim.roleId === roleId) ??
  refuse('Hasar dosyanıza ulaşılamadı.', { mistake: `nobody has the part ${roleId} in a claim` });

export const listed = ({ claimNumber, policy, ...claim }: Claim): IClaimListItem => ({
  claimNumber,
  policyType: `${policy.record.policyName} (${policy.record.policyType.extCode})`,
  claimStatus: claim.closeReason ? 'KAPALI' : 'AÇIK',
  lossDate: claim.happened.format('YYYY-MM-DD[T]HH:mm:ss'),
});

/**
 * The report date is derived, not stored: it is the day after the loss. Line ids count from 1, and
 * the line lookup subtracts that 1 again.
 */
export const statusOf = ({ policy, happened, lines, ...claim }: Claim): IClaimStatus => ({
  claimFileNumber: claim.claimNumber,
  identityNumber: policy.owner.record.tckn,
  policyName: policy.record.policyName,
  lossDate: shown(happened),
  reportDate: shown(happened.add(1, 'day')),
  lossAddress: claim.address,
  lob: linesOfBusiness[claim.category],
  claimFileCloseReason: claim.closeReason,
  lineDetails: lines.map(({ cover, repairTime }, index) => ({
    lineId: String(index + 1),
    cover,
    fullName: nameOf(policy.owner),
    estimatedRepairTime: repairTime,
  })),
});

const nameOf = ({ record }: Customer) => `${record.name} ${record.lastName}`;

/**
 * A line without payments gets an empty list by default and so a total of 0. The date of the
 * incident is given in UTC here, unlike in the claim list, which formats it without an offset.
 */
export const linesOf = ({ claimNumber, policy, happened, lines }: Claim): IClaimLineDetails[] =>
  lines.map(({ step, reason, payments = [] }) => ({
    lineStatus: step === 'Sonuç' ? 'Kapatıldı' : 'Açık',
    claimNumber,
    policyNumber: policy.record.policyNumber,
    dateOfIncident: happened.toISOString(),
    claimReason: reason,
    paymentAllTotalAmount: sum(payments.map(amountOf)),
  }));

/** Line 0 is the claim as a whole, which is where its first line is. */
export const lineOf = ({ claimNumber, lines }: Claim, lineId: InsurerKey) =>
  lines[Number(lineId) === 0 ? 0 : Number(lineId) - 1] ??
  refuse('Hasar kaleminize ulaşılamadı.', {
    mistake: `claim ${claimNumber} has no line ${lineId}`,
  });

export const progressOf = ({ step, information }: Line): IClaimProgress => ({
  progressStep: stepList.find(({ longDescription }) => longDescription === step)?.progressStepCode,
  shortDescription: step,
  longDescription: steps[step],
  information,
  progressStepList: stepList,
});

export const paymentsOf = ({ payments = [] }: Line): IClaimPayments => ({
  paymentGrandTotalAmount: money(sum(payments.map(amountOf))),
  claimAllPaymentDetails: payments.map((payment) => ({
    paymentPostDate: payment.date.format('YYYY-MM-DD[T]HH:mm:ss'),
    bankAccountNumber: payment.iban,
    payeeName: payment.payee,
    paymentStatus: payment.isOnItsWay ? 'Ödeme Bekliyor' : 'Ödendi',
    paymentTotalAmount: money(amountOf(payment)),
    claimPaymentDetails: Object.entries(payment.items).map(([reason, amount]) => ({
      paymentDetailReason: reason,
      paymentDetailAmount: money(amount),
    })),
  })),
});

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Deductions are negative items, so adding is enough: 10,000 and -1,500 give 8,500.
 */
const amountOf = ({ items }: Payment) => sum(Object.values(items));

/** Takes what the insurer has waited for. */
export function receive(fileNoteId: string) {
  const isAskedFor = ({ fileNoteID }: IMissingDocument) => fileNoteID === fileNoteId;
  // A received document leaves the list, so sending the same note number a second time finds no
  // claim and is refused.
  const claim =
    claims.find(({ missing }) => missing.some(isAskedFor)) ??
    refuse('Bu belge daha önce yüklenmiştir.', { mistake: `no note ${fileNoteId} is open` });
  claim.missing = claim.missing.filter((document) => !isAskedFor(document));
}
