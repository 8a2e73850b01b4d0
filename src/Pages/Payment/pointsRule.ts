import { productSoldAs } from '../../products';

interface Bounds {
  productCode: number;
  /** The price, or the points that the customer has. */
  maximum: number;
}

/** Only digits and dots can be typed. */
export const canBeTyped = (amount: string) => /^[\d.]*$/.test(amount);

/** What is wrong with an amount of points; nothing when it can be used. */
export function faultOfPoints(amount: string, { productCode, maximum }: Bounds) {
  if (amount === '') return undefined;
  const minimum = productSoldAs(productCode)?.leastPoints ?? 0;
  const points = Number(amount);
  if (Number.isNaN(points)) return 'Ondalık ayırıcı olarak nokta kullanınız';
  if (points < minimum) return `Minimum kullanılabilen miktar ${minimum} puandır`;
  if (points > maximum) return `Maksimum kullanılabilen miktar ${maximum} puandır`;
  return undefined;
}
