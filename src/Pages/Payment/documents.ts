import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { cascoKinds, productOf, products } from '../../products';
import { settings } from '../../settings';
import { useInsurance } from '../../stores';

/** The distance sales contract of all products. */
export const allSalesAggreement = `${settings.sites.insurer}/Files/MesafeliSatisSozlesmesi.pdf`;

/**
 * The information form of a product. Kinds of a product that have none of their own share its form.
 * `position` tells the casco products and the accident packages apart.
 */
function findInfoFormForProduct(productCode: number, position = 0): string | undefined {
  const form = productOf(productCode)?.informationForm;
  return typeof form === 'string' ? form : form?.[position];
}

const positionOfCasco: Record<string, number> = {
  [cascoKinds.norvi]: 0,
  [cascoKinds.standard]: 1,
  [cascoKinds.partner]: 2,
};

/** The information form of what is being paid. */
export function getInformationDocLink({ requestData, policyTypeCode }: IPaymentRouteParams) {
  const { extCode, code } = useInsurance.getState().product;
  if (productOf(extCode) === products.casco) {
    const kind = requestData?.debtInstallmentNumberList
      ? requestData.policyTypeCode
      : policyTypeCode;
    return findInfoFormForProduct(extCode, positionOfCasco[kind ?? '']);
  }
  if (requestData?.fromHousing) return findInfoFormForProduct(products.dask.extCode);
  return findInfoFormForProduct(extCode, code ? Number(code) - 1 : undefined);
}
