/*
 * Joins the claim file and the two replacement car pages into one stack, each with its own Turkish
 * title in the header. ClaimFileRoutes types the navigator, so a screen name that is not among its
 * routes fails to compile.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { ClaimFileReplacementVehicleExtendTime } from './ClaimFileReplacementVehicleExtendTime';
import { ClaimFileReplacementVehicleInfo } from './ClaimFileReplacementVehicleInfo';
import { SearchClaimFile } from './SearchClaimFile';

/**
 * Made once, outside the component: a navigator created during rendering would be a new type each
 * time, and React would remount its screens.
 */
const Stack = createStackNavigator<ClaimFileRoutes>();

/** One claim file of a customer, or of whoever a link leads to it. */
export default function ClaimFileStack() {
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="SearchClaimFile"
        component={SearchClaimFile}
        options={HeaderWithBackTitle('Hasar Dosya Sorgulama')}
      />
      <Stack.Screen
        name="ClaimFileReplacementVehicleInfo"
        component={ClaimFileReplacementVehicleInfo}
        options={HeaderWithBackTitle('İkame Araç Bilgileri')}
      />
      <Stack.Screen
        name="ClaimFileReplacementVehicleExtendTime"
        component={ClaimFileReplacementVehicleExtendTime}
        options={HeaderWithBackTitle('İkame Araç Süresini Uzat')}
      />
    </Stack.Navigator>
  );
}
