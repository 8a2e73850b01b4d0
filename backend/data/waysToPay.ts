import type { IInstallmentOption } from '../../src/stores/installment.ts';

const instalmentCounts = [1, 3, 6, 9];

export const waysToPay = (total: number) =>
  instalmentCounts.map((count) => wayToPay(count, inInstalments(count, total)));

/** The screen of a phone, in up to twelve instalments, which all have one code. */
export const waysToPayForPhone = (total: number) =>
  Array.from({ length: 12 }, (_, index) => ({
    ...wayToPay(index + 1, inInstalments(index + 1, total)),
    extCode: '20000001',
  }));

/** Many instalments cost more. */
export const inInstalments = (count: number, total: number) =>
  inCents(count > 3 ? total * (1 + count / 200) : total);

/** The price of a compulsory insurance is the same for everybody. */
export const waysToPayFixedPrice = (total: number) =>
  instalmentCounts.map((count) => wayToPay(count, total));

export const wayToPay = (count: number, total: number): IInstallmentOption => ({
  detailValue: String(count),
  value: count === 1 ? 'Peşin' : `${count} Taksit`,
  extCode: String(2_000_388 + count),
  mainDescriptionExtCode: decimal(inCents(total)),
});

export const inCents = (amount: number) => Math.round(amount * 100) / 100;

/** The insurer writes whole numbers as "300.0". */
const decimal = (amount: number) => (Number.isInteger(amount) ? amount.toFixed(1) : String(amount));
