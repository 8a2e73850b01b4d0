import type { PictureName } from '../../theme';

/** A package as a purchase offers it. What else a screen keeps in it, the carousel leaves alone. */
export interface ICarouselPackage {
  title: string;
  /** Lines under the title. */
  extraPolicyInfo?: { label: string; value: string }[];
  covers: IPackageCover[];
  discounts: IPackageDiscount[];
  /** The price to pay. Begins with the amount, its decimals after a point: "1250.5 ₺". */
  totalPrice: string;
  /** Free for whoever meets the terms of its discount: its card names no price. */
  giftAvailable?: boolean;
  /** The row that opens the contents of the package. Without `contents`, its covers tell them. */
  policyDetail?: { label: string; picture?: PictureName<'catalogue'>; contents?: IPackageContents };
  /** What it holds beside the basic product. */
  extraDetails?: IExplainedCover[];
}

/** What is in a package, in full sentences. */
export interface IPackageContents {
  sums: IExplainedCover[];
  /** Services that come equally often stand together, under one description. */
  services: { description: string; labels: string[] }[];
}

export interface IExplainedCover {
  description: string;
  innerCovers?: string[];
}

export interface IPackageCover {
  label: string;
  /**
   * An amount in plain digits, as "50000.0" ("50.000" would be fifty lira), a count or a mark. "0.0" means
   * that it is included.
   */
  value?: string | null;
  coverExtCode?: string | null;
  description?: string;
  innerCovers?: string[];
}

export interface IPackageDiscount {
  label: string;
  /** "%20", an amount, or "-" for none. */
  value: string;
  icon?: string;
  /** In place of the icon. */
  picture?: PictureName<'catalogue'>;
  /** The terms of a discount that the insurer names no price without. */
  description?: string;
}

export const INCLUDED = '✓';
export const EXCLUDED = 'x';
const ABSENT = 'Yok';

/** What the insurer's amount of a cover says. It is "0.0" where the cover has none of its own. */
export const amountOfCover = (amount: string, currency = '₺') =>
  amount && (amount === '0.0' ? INCLUDED : `${amount} ${currency}`);

/** Comes with every package that has it, whatever its value says. */
const ROADSIDE_SERVICE = 'Velmira Hizmet Trafik';

/** What a card says about a cover. */
export function coverValue({ label, value }: IPackageCover): string {
  if (label === ROADSIDE_SERVICE) return INCLUDED;
  if (!value) return '-';
  if (value === '0.0') return INCLUDED;
  const amount = Number(value);
  return value.trim() === '' || Number.isNaN(amount) ? value : `${amount} ₺`;
}

/** What the package would cost without its discounts. */
export function listPrice({ totalPrice, discounts }: ICarouselPackage): string {
  let rate = 0;
  let amount = 0;
  for (const { value } of discounts) {
    const number = value.replace(/^\D+/, '');
    if (value.includes('%')) rate += Number.parseInt(number, 10) || 0;
    else amount += Number.parseFloat(number) || 0;
  }
  const price = Number.parseFloat(totalPrice) / (1 - rate / 100) + amount;
  const isKnown = rate < 100 && Number.isFinite(price);
  return isKnown ? `${Math.round(price * 100) / 100} ₺` : totalPrice;
}

export interface IComparison {
  titles: string[];
  /** Each cover, with what every package says about it. */
  rows: { label: string; values: string[] }[];
}

/** `without` is what the comparison says where a package has a dash. */
export function compare(packages: ICarouselPackage[], without = ABSENT): IComparison {
  const labels = new Set(packages.flatMap(({ covers }) => covers.map(({ label }) => label)));
  return {
    titles: packages.map(({ title }) => title),
    rows: [...labels].map((label) => ({
      label,
      values: packages.map(({ covers }) =>
        comparedValue(
          covers.find((one) => one.label === label),
          without,
        ),
      ),
    })),
  };
}

function comparedValue(cover: IPackageCover | undefined, without: string) {
  if (!cover) return ABSENT;
  if (cover.value === '-') return without;
  return cover.label === ROADSIDE_SERVICE || cover.value === '0.0' ? INCLUDED : (cover.value ?? '');
}
