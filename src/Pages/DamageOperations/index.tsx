import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { ComingSoon } from '../../Components/ComingSoon';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { HeaderWithProgressArray } from '../../Components/Headers/HeaderWithProgressArray';
import { lazyScreen } from '../../Components/lazyScreen';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { DamageFiles } from './DamageFiles';
import { DamageOperationsPage } from './DamageOperationsPage';
import MessageSuccessOrFail from './MessageSuccessOrFail';

const ClaimFileStack = lazyScreen(() => import('../ClaimFile'));
const VehicleDamageStack = lazyScreen(() => import('../DamageReport'));

const Stack = createStackNavigator<DamageOperationsRoutes>();

const WITHOUT_HEADER = { headerShown: false };
/** The way back would lead to a form that has been sent. */
const RESULT = { headerShown: false, gestureEnabled: false };

/** The damage centre: claims and what they lack, damages to report, services to ask for. */
export default function DamageOperationsStack() {
  return (
    <Stack.Navigator {...appStack} screenOptions={{ ...appStack.screenOptions, headerShown: true }}>
      <Stack.Screen
        name="DamageOperationsPage"
        component={DamageOperationsPage}
        options={HeaderWithBackTitle('Hasar İşlemleri')}
      />
      <Stack.Screen
        name="DamageCardInfo"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar İşlemleri')}
      />
      <Stack.Screen
        name="VehicleDamageStack"
        component={VehicleDamageStack}
        options={WITHOUT_HEADER}
      />
      <Stack.Screen
        name="DeliveryAddress"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="PhoneDamageStack"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="RegisteredDamageRecords"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Dosyalarım')}
      />
      <Stack.Screen
        name="TodoList"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen
        name="MapAddress"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Bildirimi')}
      />
      <Stack.Screen name="SuccessOrFail" component={ComingSoon} options={RESULT} />
      <Stack.Screen
        name="DamageFiles"
        component={DamageFiles}
        options={HeaderWithBackTitle('Hasar İşlemlerim')}
      />
      <Stack.Screen name="ClaimFileStack" component={ClaimFileStack} options={WITHOUT_HEADER} />
      <Stack.Screen
        name="DetailedDamageFile"
        component={ComingSoon}
        options={HeaderWithBackTitle('Dosya Detayı')}
      />
      <Stack.Screen
        name="DetailedDamageMissingFile"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar İşlemleri ve Hizmetler')}
      />
      <Stack.Screen
        name="AddMissingFile"
        component={ComingSoon}
        options={HeaderWithBackTitle('Talep Oluştur')}
      />
      <Stack.Screen name="MessageSuccessOrFail" component={MessageSuccessOrFail} options={RESULT} />
      <Stack.Screen
        name="TrackFileSituation"
        component={ComingSoon}
        options={HeaderWithProgressArray('Dosya Numarası', 0, [
          'Hasar Bildirimi',
          'Onarım Bilgisi',
          'Fatura İşlemleri',
          'Hasar Takibi',
        ])}
      />
    </Stack.Navigator>
  );
}
