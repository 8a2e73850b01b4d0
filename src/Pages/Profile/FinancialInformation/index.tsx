/*
 * Sets up the stack for the financial pages; its three routes all lead to `ComingSoon` under one
 * shared header.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { ComingSoon } from '../../../Components/ComingSoon';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { FinancalInformationsRoutes } from '../../../navigation/routes/profile';

const Stack = createStackNavigator<FinancalInformationsRoutes>();

/** The customer's bank accounts and cards. */
export function FinancalInformationsNavigator() {
  // The `screenOptions` given here replace those of `appStack` as a whole, so the latter are
  // spread in again. `headerShown` and the header follow them in order to win.
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Finansal Bilgiler'),
      }}
    >
      <Stack.Screen name="FinancalInformationsMainPage" component={ComingSoon} />
      <Stack.Screen name="AddNewFinancalOption" component={ComingSoon} />
      <Stack.Screen name="ListFinancalOption" component={ComingSoon} />
    </Stack.Navigator>
  );
}
