/*
 * Puts the contact page and the address page into one stack, each with a back header of its own.
 * ContactInformation is listed first and so opens by default.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import {
  HeaderWithBackTitle,
  HeaderWithBackTitleProfile,
} from '../../../Components/Headers/HeaderWithBackTitle';
import type { ContactInfoRoutes } from '../../../navigation/routes/profile';
import { ProfileContactInfo } from './ProfileContactInfo';
import { AddressSelection } from './unopened/AddressSelection';

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * each time and lose its state.
 */
const Stack = createStackNavigator<ContactInfoRoutes>();

/** The customer's e-mail addresses, mobile number and home address. */
export function ContactInfoNavigator() {
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="ContactInformation"
        component={ProfileContactInfo}
        options={HeaderWithBackTitleProfile('Profil')}
      />
      <Stack.Screen
        name="AddressSelection"
        component={AddressSelection}
        options={HeaderWithBackTitle('Adres Seçimi')}
      />
    </Stack.Navigator>
  );
}
