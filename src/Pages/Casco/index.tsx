import { createStackNavigator } from '@react-navigation/stack';
import { ComingSoon } from '../../Components/ComingSoon';
import { appStack } from '../../navigation/appStack';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { purchaseRoad } from '../../Purchase/purchaseRoad';
import Payment from '../Payment/Payment';
import { ActiveCascoPolicy } from './ActiveCascoPolicy';
import { CarInfo } from './CarInfo';
import { CascoInsurance } from './CascoInsurance';
import { ChoosePolicy } from './ChoosePolicy';
import { CollateralUpdate } from './CollateralUpdate';
import { KKBScoreInfoPage } from './KKBScoreInfoPage';
import { KKBScoreOtp } from './KKBScoreOtp';
import { KKBScorePage } from './KKBScorePage';
import { ProcessChannelSelection, ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { useOwnPurchase } from './useOwnPurchase';

const Stack = createStackNavigator<CascoRoutes>();

const step = purchaseRoad('Genel Bilgiler', 'Araç Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi');

/** The purchase of a casco: the customer, his vehicle, the proposals for it, and the payment. */
export default function CascoInsuranceStack() {
  const screenListeners = useOwnPurchase();
  return (
    <Stack.Navigator {...appStack} screenListeners={screenListeners}>
      <Stack.Screen
        name="CascoInsurance"
        component={CascoInsurance}
        options={() => step('Kasko Sigortası', 0)}
      />
      <Stack.Screen
        name="RenewPolicy"
        component={ComingSoon}
        options={() => step('Kasko Sigortası', 0)}
      />
      <Stack.Screen
        name="ActiveCascoPolicy"
        component={ActiveCascoPolicy}
        options={() => step('Araç Bilgileri', 1)}
      />
      <Stack.Screen name="CarInfo" component={CarInfo} options={() => step('Araç Bilgileri', 1)} />
      <Stack.Screen
        name="ProcessChannelSelection"
        component={ProcessChannelSelection}
        options={() => step('Araç Bilgileri', 1)}
      />
      <Stack.Screen
        name="ProcessChannelSelectionNew"
        component={ProcessChannelSelectionNew}
        options={() => step('Araç Bilgileri', 1)}
      />
      <Stack.Screen
        name="KKBScorePage"
        component={KKBScorePage}
        options={() => step('Findex Puan Sorgulama', 2)}
      />
      <Stack.Screen name="KKBScoreInfoPage" component={KKBScoreInfoPage} />
      <Stack.Screen
        name="KKBScoreOtp"
        component={KKBScoreOtp}
        options={() => step('Sms Doğrulama', 2)}
      />
      <Stack.Screen
        name="ChoosePolicy"
        component={ChoosePolicy}
        options={() => step('Poliçe İşlemleri', 2)}
      />
      <Stack.Screen
        name="CollateralUpdate"
        component={CollateralUpdate}
        options={() => step('Poliçe İşlemleri', 2)}
      />
      <Stack.Screen name="Payment" component={Payment} options={() => step('Ödeme İşlemi', 3)} />
    </Stack.Navigator>
  );
}
