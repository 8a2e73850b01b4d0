/*
 * Serves as the catalogue from which insure and offer copy a product's name, group and type into
 * their records. The key is the policy type code, and the type derived from the keys limits what
 * other modules can ask for.
 */
import type { PolicyGroup } from '../../src/stores/usePolicies.ts';

/**
 * Several codes may share one productType: 701, 718, 746 and 762 all carry 1000032. Selling one of
 * these closes offers of the others for the same assets, so a changed productType also changes
 * which offers exclude each other.
 */
interface Product {
  name: string;
  group: PolicyGroup;
  productType: string;
}

/** What the insurer sells, by policy type code. */
export const products = {
  '410': { name: 'ZORUNLU TRAFİK SİGORTASI', group: 'VEHICLE', productType: '1000031' },
  '416': { name: 'YEŞİL KART SİGORTASI', group: 'VEHICLE', productType: '1000031' },
  '701': { name: 'KASKO SİGORTASI', group: 'VEHICLE', productType: '1000032' },
  '718': { name: 'NORVİ KASKO SİGORTASI', group: 'VEHICLE', productType: '1000032' },
  '746': { name: 'DORNEL KASKO SİGORTASI', group: 'VEHICLE', productType: '1000032' },
  '762': { name: 'TARVO KASKO SİGORTASI', group: 'VEHICLE', productType: '1000032' },
  '722': { name: 'MODÜLER KONUT SİGORTASI', group: 'RESIDENCE', productType: '1000041' },
  '732': { name: 'YENİ NESİL KONUT PAKETİ', group: 'RESIDENCE', productType: '1000041' },
  '800': { name: 'ZORUNLU DEPREM SİGORTASI', group: 'RESIDENCE', productType: '1000042' },
  '951': { name: 'BİREYSEL SAĞLIK SİGORTASI', group: 'HEALTH', productType: '1000052' },
  '956': { name: 'TAMAMLAYICI SAĞLIK SİGORTASI', group: 'HEALTH', productType: '1000051' },
  '255': { name: 'LUMVO SİGORTASI', group: 'PET', productType: '1000061' },
  '710': { name: 'YURT DIŞI SEYAHAT SİGORTASI', group: 'TRAVEL', productType: '1000071' },
  '486': { name: 'SERDO SİGORTASI', group: 'TRAVEL', productType: '1000072' },
  '440': { name: 'FERDİ KAZA SİGORTASI', group: 'OTHER', productType: '1000081' },
  '463': { name: 'CEP TELEFONU SİGORTASI', group: 'OTHER', productType: '1000083' },
  '483': { name: 'SİBER GÜVENLİK SİGORTASI', group: 'OTHER', productType: '1000082' },
} satisfies Record<string, Product>;

/**
 * The union of the literal codes. It stays exact because the table is checked with satisfies;
 * annotating the table as a Record of strings would widen this to string.
 */
export type ProductCode = keyof typeof products;

/** An amount of lira as the insurer writes it of claims and in documents. Prices are plain digits. */
export const money = (amount: number) =>
  `${amount.toLocaleString('tr-TR', { minimumFractionDigits: 2 })} TL`;
