/*
 * Checks which information form opens for a product, its package and the route parameters. The
 * product comes from the insurance store, the rest from the table.
 */
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { useInsurance } from '../../stores';
import { getInformationDocLink } from './documents';

const debt = { debtInstallmentNumberList: [1], policyTypeCode: '718' };

// For casco the policy type decides: product 701 with type 718 and product 718 with type 701 open
// different forms.
test.each<[productCode: number, code: string | undefined, IPaymentRouteParams, page: string]>([
  [701, undefined, { policyTypeCode: '718' }, '/kasko-sigortasi'],
  [718, undefined, { policyTypeCode: '701' }, '/norvi-kasko-sigortasi'],
  [746, undefined, { policyTypeCode: '746' }, '/norvi-kasko-sigortasi'],
  [701, undefined, { policyTypeCode: '760' }, '/kasko-sigortasi'],
  [701, undefined, { policyTypeCode: '701', requestData: debt }, '/kasko-sigortasi'],
  [736, undefined, {}, '/konut-sigortalari'],
  [732, undefined, { requestData: { fromHousing: true } }, '/tr/teminat-ve-kapsami'],
  [440, '2', {}, '/nelvi-paket-ferdi-kaza-sigortasi'],
  [463, undefined, {}, '/dravo'],
])(
  'the information form of product %i, package %s, paid with %j',
  (extCode, code, params, page) => {
    // Starts from the initial product, so nothing of the previous row is left in it.
    const { product } = useInsurance.getInitialState();
    useInsurance.getState().setProduct({ ...product, extCode, code });

    expect(getInformationDocLink(params)).toMatch(new RegExp(`[^-]${page}$`));
  },
);
