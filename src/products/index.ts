import { type ChosenProduct, findProduct, type IPolicy } from '../stores';
import { accident, cyber, nelvi, ormada } from './accident';
import { casco } from './casco';
import { dask } from './dask';
import { greenCard } from './greenCard';
import { health, individualHealth } from './health';
import { housing } from './housing';
import { pet } from './pet';
import { phone } from './phone';
import type { PolicyTypes, ProductRecord } from './record';
import { tarvoCasco } from './tarvoCasco';
import { traffic } from './traffic';
import { flightDelay, travel } from './travel';

export { cascoKinds } from './casco';
export { daskCoversPage } from './dask';
export { MODULAR_HOUSING } from './housing';
export type { ProductRecord, PurchasePage, Renewal } from './record';

/** Everything that the app sells. A new product is one more record here. */
export const products = {
  traffic,
  casco,
  tarvoCasco,
  greenCard,
  housing,
  dask,
  phone,
  travel,
  flightDelay,
  health,
  individualHealth,
  pet,
  accident,
  nelvi,
  ormada,
  cyber,
} satisfies Record<string, ProductRecord>;

const all: ProductRecord[] = Object.values(products);

/** The product that is sold under exactly this code. */
export const productSoldAs = (extCode: number) => all.find((record) => record.extCode === extCode);

/** The product that policies of this type count as. */
export const productOf = (policyType: string | number) =>
  productSoldAs(findProduct(policyType)?.product.extCode ?? Number(policyType));

/** What must have been read before a product is paid for. */
export function informationFormOf({ extCode, code }: Pick<ChosenProduct, 'extCode' | 'code'>) {
  const forms = productOf(extCode)?.informationForm;
  return typeof forms === 'object' ? (forms[code ?? extCode] ?? forms.other) : forms;
}

/** isOneOf('withCampaigns', 701) */
export const isOneOf = (kind: keyof PolicyTypes, policyType: string | number) =>
  all.some(({ policyTypes }) => policyTypes?.[kind]?.includes(Number(policyType)));

/** How a policy is renewed; nothing for those that the app does not renew. */
export const renewalOf = ({ policyType }: IPolicy) =>
  all.find(({ renewal }) => renewal?.policyTypes.includes(Number(policyType.extCode)));
