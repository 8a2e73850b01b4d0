/*
 * Gives two sample customers their notifications at import. Several carry numbers of policies,
 * proposals or a claim that are looked up rather than written down, because those numbers are
 * handed out while the samples load. The records must therefore exist first.
 */
import { ayse, type Customer, mehmet } from './customers.ts';
import { inDays } from './dates.ts';
import { notify } from './notifications.ts';
import { policiesOf } from './policies.ts';
import type { ProductCode } from './products.ts';
import { proposalsOf } from './proposals.ts';
import { collision } from './sampleClaims.ts';
import { dueCasco, dueModularHousing } from './samplePolicies.ts';

/**
 * Takes the first match in the order the policies were made. Without one the result is undefined,
 * and the notification is created without a number instead of failing.
 */
const policyNumber = (owner: Customer, product: ProductCode) =>
  policiesOf(owner).find(({ record }) => record.policyType.extCode === product)?.record
    .policyNumber;

/**
 * Sees active proposals only, so one that is sold or withdrawn before this runs is not found.
 */
const proposalNumber = (owner: Customer, product: ProductCode) =>
  proposalsOf(owner).find(({ record }) => record.policyType.extCode === product)?.record
    .proposalNumber;

const daysAgo = (days: number) => inDays(-days).add(10, 'hour').toISOString();
/**
 * Measured from the moment this module loads, so the notification grows older while the program
 * runs.
 */
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

notify(ayse, {
  classType: 'DEBT',
  text: 'Trafik sigortanızın bu ayki taksiti ödeme bekliyor.',
  createdAt: minutesAgo(25),
  policyNumber: policyNumber(ayse, '410'),
});
notify(ayse, {
  classType: 'RENEWAL',
  text: 'Kaskonuzun bitmesine az kaldı. Aracınız sigortasız kalmasın!',
  createdAt: minutesAgo(190),
  policyNumber: dueCasco.record.policyNumber,
  policyCode: dueCasco.record.policyType.extCode,
  productType: dueCasco.record.policyName,
});
notify(ayse, {
  classType: 'PROPOSAL',
  text: 'Eviniz için hazırladığımız konut sigortası teklifi sizi bekliyor.',
  createdAt: daysAgo(1),
  proposalNumber: proposalNumber(ayse, '732'),
});
// The text names by hand the two documents that the claim lists as missing; change both together.
notify(ayse, {
  classType: 'MISSING_DOC',
  text: 'Hasar dosyanızda eksik belge var: onarım faturası ve ruhsat fotokopisi.',
  createdAt: daysAgo(3),
  claimNumber: collision.claimNumber,
  category: 'OTO',
});
// The renewal is switched off here, in line with the text, which sends the customer to the agency.
notify(ayse, {
  classType: 'RENEWAL',
  text: 'Konut poliçeniz sona erdi. Yenilemek için lütfen acentenizle görüşün.',
  createdAt: daysAgo(12),
  seen: 1,
  policyNumber: policyNumber(ayse, '722'),
  policyCode: '722',
  productType: 'KONUT',
  disablePolicyRenewal: true,
});
notify(ayse, {
  classType: 'INFO',
  text: 'Poliksa’ya hoş geldiniz! Tüm poliçeleriniz artık cebinizde.',
  createdAt: daysAgo(150),
  read: 1,
  seen: 1,
});

// The number travels in proposalNo, unlike in the other proposal notification, so readers have to
// handle both fields.
notify(mehmet, {
  classType: 'PROPOSAL',
  text: 'Şubeniz konut sigortanız için bir yenileme teklifi hazırladı.',
  createdAt: minutesAgo(70),
  proposalNumber: '',
  proposalNo: proposalNumber(mehmet, '722'),
});
notify(mehmet, {
  classType: 'RENEWAL',
  text: 'Konut sigortanızın süresi doluyor.',
  createdAt: daysAgo(2),
  read: 1,
  seen: 1,
  policyNumber: dueModularHousing.record.policyNumber,
  policyCode: dueModularHousing.record.policyType.extCode,
  productType: dueModularHousing.record.policyName,
});
