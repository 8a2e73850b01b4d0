/*
 * Joins the consent page and the text it refers to into one stack. Only the consent page is given
 * the token; the text page needs none.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { HomeRoutes } from '../../navigation/routes';
import type { SmsKvkkTeyitRoutes } from '../../navigation/routes/consentLinks';
import { AcikRizaMetni } from './AcikRizaMetni';
import { SmsKvkkTeyit } from './SmsKvkkTeyit';

/**
 * Lives outside the component, so rendering again keeps the same screens and the ticked box.
 */
const Stack = createStackNavigator<SmsKvkkTeyitRoutes>();

/** Opened by a link in an SMS. */
export default function SmsKvkkTeyitStack({
  route,
}: StackScreenProps<HomeRoutes, 'SmsKvkkTeyitStack'>) {
  // screenOptions replaces the whole object from appStack, so its options are spread in again. Set
  // here, the ban on swiping back holds for both screens.
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{ ...appStack.screenOptions, gestureEnabled: false }}
    >
      <Stack.Screen
        name="SmsKvkkTeyit"
        component={SmsKvkkTeyit}
        initialParams={{ token: route.params.token }}
        options={HeaderWithBackTitle('Kişisel Verilerin Korunması Kanunu Hakkında')}
      />
      <Stack.Screen
        name="AcikRizaMetni"
        component={AcikRizaMetni}
        options={HeaderWithBackTitle('Sağlık Açık Rıza Metni')}
      />
    </Stack.Navigator>
  );
}
