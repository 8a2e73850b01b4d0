import type { ChosenProduct, IPolicy } from '../stores';
import { accident, nelvi, ormada } from './accident';
import { casco } from './casco';
import { cyber } from './cyber';
import { dask } from './dask';
import { greenCard } from './greenCard';
import { health, individualHealth } from './health';
import { housing } from './housing';
import { pet } from './pet';
import { phone } from './phone';
import type { PolicyTypes, ProductRecord, PurchasePage } from './record';
import { tarvoCasco } from './tarvoCasco';
import { traffic } from './traffic';
import { flightDelay, travel } from './travel';

export { cascoKinds } from './casco';
export { daskCoversPage } from './dask';
export { MODULAR_HOUSING } from './housing';
export type {
  ISpecialService,
  ProductLink,
  ProductRecord,
  PurchasePage,
  Renewal,
} from './record';

/** Everything that the app sells, in the order of the lists. A new product is one more record here. */
export const products = {
  traffic,
  casco,
  tarvoCasco,
  greenCard,
  dask,
  housing,
  health,
  individualHealth,
  pet,
  travel,
  flightDelay,
  accident,
  nelvi,
  ormada,
  cyber,
  phone,
} satisfies Record<string, ProductRecord>;

export const allProducts: readonly ProductRecord[] = Object.values(products);

/** The product that is sold under exactly this code. */
export const productSoldAs = (extCode: number) =>
  allProducts.find((record) => record.extCode === extCode);

/** Whether a policy or proposal of the type counts as the product. */
export const countsAs = (
  { extCode, subExtCodes = [extCode] }: ProductRecord,
  policyType: string | number,
) => subExtCodes.includes(Number(policyType));

/** The product that policies of the type belong to. The first stands for those that share one. */
export const productOfType = (policyType: string | number) =>
  allProducts.find((record) => countsAs(record, policyType));

/** Products without a purchase of their own share a form, which is told what it is for. */
export const purchaseOf = ({
  purchase,
  name,
  value,
  description,
  extCode,
  code,
}: ProductRecord): PurchasePage =>
  purchase ?? {
    screen: 'OtherInsuranceStack',
    params: {
      screen: 'InsuranceDetails',
      params: { item: { name, value, description, extCode, code } },
    },
  };

/** What must have been read before a product is paid for. */
export function informationFormOf({ extCode, code }: Pick<ChosenProduct, 'extCode' | 'code'>) {
  const forms = productOfType(extCode)?.informationForm;
  return typeof forms === 'object' ? (forms[code ?? extCode] ?? forms.other) : forms;
}

/** isOneOf('withCampaigns', 701) */
export const isOneOf = (kind: keyof PolicyTypes, policyType: string | number) =>
  allProducts.some(({ policyTypes }) => policyTypes[kind]?.includes(Number(policyType)));

/** How a policy is renewed; nothing for those that the app does not renew. */
export const renewalOf = ({ policyType }: IPolicy) =>
  allProducts.find(({ renewal }) => renewal?.policyTypes.includes(Number(policyType.extCode)));
