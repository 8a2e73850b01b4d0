import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { ComingSoon } from '../../../Components/ComingSoon';
import { HeaderWithBackTitleProfile } from '../../../Components/Headers/HeaderWithBackTitle';
import type { ContactInfoRoutes } from '../../../navigation/routes/profile';
import { ProfileContactInfo } from './ProfileContactInfo';

const Stack = createStackNavigator<ContactInfoRoutes>();

/** The customer's e-mail addresses, mobile number and home address. */
export function ContactInfoNavigator() {
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{
        ...appStack.screenOptions,
        headerShown: true,
        ...HeaderWithBackTitleProfile('Profil'),
      }}
    >
      <Stack.Screen name="ContactInformation" component={ProfileContactInfo} />
      <Stack.Screen name="AddressSelection" component={ComingSoon} />
    </Stack.Navigator>
  );
}
