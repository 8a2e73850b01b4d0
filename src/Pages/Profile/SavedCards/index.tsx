import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { ComingSoon } from '../../../Components/ComingSoon';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { SavedCreditCardsInfoRoutes } from '../../../navigation/routes/profile';

const Stack = createStackNavigator<SavedCreditCardsInfoRoutes>();

/** The cards that the customer pays with. */
export function SavedCreditCardsInfoNavigator() {
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Profil'),
      }}
    >
      <Stack.Screen name="SavedCreditCardsInfo" component={ComingSoon} />
    </Stack.Navigator>
  );
}
