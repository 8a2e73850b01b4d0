/*
 * Produces the PDF documents of policies, proposals and claims, each as a title with rows of label
 * and value. Nothing is stored: a document is made from the current record whenever it is asked
 * for. Receipts carry their PDF as base64 text inside a record, while the other functions return
 * the result of the PDF builder directly.
 */
import type { IPaymentReceipt, IPolicyInstallment } from '../../src/services/policy.ts';
import type { IPolicy } from '../../src/stores/usePolicies.ts';
import type { Claim } from './claims.ts';
import { read, today, written } from './dates.ts';
import { pdf } from './pdf.ts';
import { isPaid, type Policy } from './policies.ts';
import { money } from './products.ts';
import { type ProposalRecord, unlimited } from './proposals.ts';

export function policyDocument({ owner, record, premium }: Policy, endorsementNumber: string) {
  // Only a number above zero changes the title: '2' adds "EK 2", while '0' or text that is no
  // number gives the plain policy title.
  const endorsement = Number(endorsementNumber);
  return pdf(endorsement > 0 ? `${record.policyName} - EK ${endorsement}` : record.policyName, [
    ['Poliçe No', `${record.policyNumber} / ${record.renewalNumber}`],
    ['Sigortalı', `${owner.record.name} ${owner.record.lastName}`],
    ['Başlangıç Tarihi', record.startDate],
    ['Bitiş Tarihi', record.endDate],
    ['Acente', record.agentName],
    ['Prim', money(premium)],
  ]);
}

/** One for each instalment that has been paid. */
export const receiptsOf = ({ record, installments }: Policy): IPaymentReceipt[] =>
  installments.filter(isPaid).map((installment) => receipt(record, installment));

function receipt(
  { policyNumber, renewalNumber, policyName }: IPolicy,
  { installmentNumber, date, amount }: IPolicyInstallment,
): IPaymentReceipt {
  // Who pays early does not pay in the future.
  const paidOn = read(date).isAfter(today()) ? today() : read(date);
  // The id joins payment day, policy number and instalment number. For an instalment paid ahead of
  // its date the day is today, so its id changes from day to day until that date.
  return {
    documentPIID: `${paidOn.format('YYYYMMDD')}${policyNumber}${installmentNumber}`,
    documentBinaryData: pdf('TAHSİLAT MAKBUZU', [
      ['Poliçe No', `${policyNumber} / ${renewalNumber}`],
      ['Ürün', policyName],
      ['Taksit', String(installmentNumber)],
      ['Tahsilat Tarihi', written(paidOn)],
      ['Tutar', money(amount)],
    ]).toString('base64'),
  };
}

export const proposalDocument = (proposal: ProposalRecord) =>
  pdf(`${proposal.policyName} - TEKLİF`, [
    ['Teklif No', `${proposal.proposalNumber} / ${proposal.revisionNumber}`],
    ['Geçerlilik Tarihi', proposal.validUntil],
    ['Prim', money(proposal.grossPremium)],
    ...proposal.coverList.map(({ coverExtCode, coverInsuranceAmountSystem }): [string, string] => [
      coverExtCode.value,
      coverText(coverInsuranceAmountSystem),
    ]),
  ]);

/**
 * A claim without a denial still gives a letter, with the reason left blank.
 */
export const denialLetter = ({ claimNumber, policy, happened, denial = '' }: Claim) =>
  pdf('HASAR RET YAZISI', [
    ['Dosya No', claimNumber],
    ['Sigortalı', `${policy.owner.record.name} ${policy.owner.record.lastName}`],
    ['Poliçe No', policy.record.policyNumber],
    ['Hasar Tarihi', written(happened)],
    ['Ret Nedeni', denial],
  ]);

const coverText = (amount: number) => {
  // Zero or less means included without a sum. This is tested before the upper limit; what lies
  // between is shown as money.
  if (amount <= 0) return 'Dahil';
  return amount >= unlimited ? 'Sınırsız' : money(amount);
};
