import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { PersonalInfoRoutes } from '../../../navigation/routes/profile';
import { PersonalInfoPage } from './PersonalInfoPage';

const Stack = createStackNavigator<PersonalInfoRoutes>();

/** The customer's birth date, birth place and profession. */
export function PersonalInfoNavigator() {
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Profil'),
      }}
    >
      <Stack.Screen name="PersonalInfoDetail" component={PersonalInfoPage} />
    </Stack.Navigator>
  );
}
