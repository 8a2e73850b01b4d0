/*
 * Puts the saved cards page into a stack of its own with a header titled 'Profil'.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { SavedCreditCardsInfoRoutes } from '../../../navigation/routes/profile';
import { SavedCreditCardInfoPage } from './SavedCreditCardInfoPage';

const Stack = createStackNavigator<SavedCreditCardsInfoRoutes>();

/** The cards that the customer pays with. */
export function SavedCreditCardsInfoNavigator() {
  // The screenOptions given here replace those from the spread of appStack, so the shared ones are
  // repeated inside. Later entries win over them.
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Profil'),
      }}
    >
      <Stack.Screen name="SavedCreditCardsInfo" component={SavedCreditCardInfoPage} />
    </Stack.Navigator>
  );
}
