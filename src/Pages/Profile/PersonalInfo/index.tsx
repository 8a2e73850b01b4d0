/*
 * Gives the personal information page a stack of its own, set up by innerStack with the title
 * 'Profil', so that the profile can open it as one screen.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { PersonalInfoRoutes } from '../../../navigation/routes/profile';
import { innerStack } from '../innerStack';
import { PersonalInfoPage } from './PersonalInfoPage';

const Stack = createStackNavigator<PersonalInfoRoutes>();

/** The customer's birth date, birth place and profession. */
export function PersonalInfoNavigator() {
  return (
    <Stack.Navigator {...innerStack('Profil')}>
      <Stack.Screen name="PersonalInfoDetail" component={PersonalInfoPage} />
    </Stack.Navigator>
  );
}
