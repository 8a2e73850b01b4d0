import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { pause } from '../../platform/pause';
import { useHousingStore } from '../../stores';
import { awaited } from '../../stores/areas';
import { type Bill, isOfThisSession } from './bill';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

const UNTIL_HOUSING = 2500;

/** The home has the earthquake insurance that it needed, unless the customer has gone on to another home. */
export function noteDaskOfHome({ area, requestData }: Bill) {
  const { residanceCalculatePremium: home } = useHousingStore.in(area);
  if (requestData.earthQuakeModelDto?.uavtCode !== home.uavtCode) return;
  useHousingStore.setIn(area, {
    daskRequired: false,
    residanceCalculatePremium: { ...home, daskRenewalInfo: '' },
  });
}

/** The earthquake insurance is paid: the insurance of the same home can be, too. */
export async function createHousingPayment(
  bill: Bill,
  payment: IPaymentRouteParams,
  daskPolicyNumber: string,
  navigation: Navigation,
) {
  await awaited(() => pause(UNTIL_HOUSING), bill.area);
  if (!isOfThisSession(bill)) return;
  const { type } = payment.summary;
  openInsteadOfDask(navigation, {
    ...payment,
    // With the new earthquake insurance a renewal has become a purchase, which may have a campaign.
    summary: { ...payment.summary, type: type === 'renewal' ? 'buy' : type },
    requestData: {
      ...payment.requestData,
      justBoughtDask: true,
      justBoughtDaskInfo: daskPolicyNumber,
    },
  });
}

/** No way back leads to the earthquake insurance again: one is enough. */
const openInsteadOfDask = (navigation: Navigation, params: IPaymentRouteParams) =>
  navigation.dispatch((state) => {
    const steps = state.routes.filter(
      ({ name }) => name !== 'BuildingShortInfo' && name !== 'PaymentDask',
    );
    const routes = [...steps, { name: 'Payment', params }];
    return CommonActions.reset({ ...state, index: steps.length, routes });
  });
