import { settings } from '../../settings';
import { findProduct, useInsurance } from '../../stores';
import type { IPaymentRouteParams } from './routes';

const { insurer, daskPool } = settings.sites;
const documents = `${insurer}/bilgilendirme-dokumanlari`;

const norviCasco = `${documents}/arac-sigortalari/norvi-kasko-sigortasi`;

/** What the customer must have read before he pays, by product code. */
const informationForms: Record<number, string | string[]> = {
  255: `${documents}/size-ozel-sigortalar/lumvo-sigortasi`,
  410: `${documents}/arac-sigortalari/trafik-sigortalari`,
  416: `${documents}/arac-sigortalari/yesil-kart-sigortasi`,
  440: [
    `${documents}/ferdi-kaza-sigortalari/ferdi-kaza-sigortasi`,
    `${documents}/ferdi-kaza-sigortalari/nelvi-paket-ferdi-kaza-sigortasi`,
    `${documents}/ferdi-kaza-sigortalari/ormada-sigortasi`,
  ],
  463: `${documents}/size-ozel-sigortalar/dravo`,
  483: `${documents}/size-ozel-sigortalar/bireysel-siber-guvenlik-sigortasi`,
  486: `${documents}/seyahat-sigortalari/serdo-sigortasi`,
  701: [`${documents}/arac-sigortalari/kasko-sigortasi`, norviCasco, norviCasco],
  710: `${insurer}/urunler/seyahat-sigortalari/yurt-disi-seyahat-sigortasi`,
  732: `${documents}/konut-sigortalari`,
  762: `${insurer}/Files/BilgilendirmeDokumanlari/AracSigortalari/22_05_KZ902.pdf`,
  800: `${daskPool}/tr/teminat-ve-kapsami`,
  951: `${documents}/saglik-sigortalari`,
  956: `${documents}/saglik-sigortalari/velmira-tamamlayici-saglik-sigortasi`,
};

/** The distance sales contract of all products. */
export const allSalesAggreement = `${insurer}/Files/MesafeliSatisSozlesmesi.pdf`;

/**
 * The information form of a product. Kinds of a product that have none of their own share its form.
 * `position` tells the casco products and the accident packages apart.
 */
function findInfoFormForProduct(productCode: number, position = 0): string | undefined {
  const form =
    informationForms[productCode] ??
    informationForms[findProduct(productCode)?.product.extCode ?? 0];
  return Array.isArray(form) ? form[position] : form;
}

const positionOfCasco: Record<string, number> = { 718: 0, 701: 1, 746: 2 };

/** The information form of what is being paid. */
export function getInformationDocLink({ requestData, policyTypeCode }: IPaymentRouteParams) {
  const { extCode, code } = useInsurance.getState().product;
  const isCasco = findProduct(extCode)?.product.extCode === 701;
  if (isCasco) {
    const kind = requestData?.debtInstallmentNumberList
      ? requestData.policyTypeCode
      : policyTypeCode;
    return findInfoFormForProduct(extCode, positionOfCasco[kind ?? '']);
  }
  if (requestData?.fromHousing) return findInfoFormForProduct(800);
  return findInfoFormForProduct(extCode, code ? Number(code) - 1 : undefined);
}
