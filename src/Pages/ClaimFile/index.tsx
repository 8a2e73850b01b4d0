import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { ComingSoon } from '../../Components/ComingSoon';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { ClaimFileReplacementVehicleInfo } from './ClaimFileReplacementVehicleInfo';

const Stack = createStackNavigator<ClaimFileRoutes>();

/** One claim file of a customer, or of whoever a link leads to it. */
export default function ClaimFileStack() {
  return (
    <Stack.Navigator {...appStack} screenOptions={{ ...appStack.screenOptions, headerShown: true }}>
      <Stack.Screen
        name="SearchClaimFile"
        component={ComingSoon}
        options={HeaderWithBackTitle('Hasar Dosya Sorgulama')}
      />
      <Stack.Screen
        name="ClaimFileReplacementVehicleInfo"
        component={ClaimFileReplacementVehicleInfo}
        options={HeaderWithBackTitle('İkame Araç Bilgileri')}
      />
      <Stack.Screen
        name="ClaimFileReplacementVehicleExtendTime"
        component={ComingSoon}
        options={HeaderWithBackTitle('İkame Araç Süresini Uzat')}
      />
    </Stack.Navigator>
  );
}
