/*
 * Wraps the page of stored cards in a stack of its own, which gives it the profile's header.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { SavedCreditCardsInfoRoutes } from '../../../../navigation/routes/profile';
import { innerStack } from '../../innerStack';
import { SavedCreditCardInfoPage } from './SavedCreditCardInfoPage';

/**
 * Kept outside the component so that renders share one navigator and its screen stays mounted.
 */
const Stack = createStackNavigator<SavedCreditCardsInfoRoutes>();

/** The cards that the customer pays with. */
export function SavedCreditCardsInfoNavigator() {
  return (
    <Stack.Navigator {...innerStack('Profil')}>
      <Stack.Screen name="SavedCreditCardsInfo" component={SavedCreditCardInfoPage} />
    </Stack.Navigator>
  );
}
