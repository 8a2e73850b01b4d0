/*
 * Declares the stack of screens for signing in and registering, and the header title of each.
 * Names and params are typed by SignInRoutes, so a screen that is added or renamed must change
 * there as well. LogIn stands first and is what the stack opens with, unless a navigation names
 * another screen.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import PdfPage from '../PdfPage';
import { LogIn } from './LogIn';
import { OTP } from './OTP';
import { Registration } from './Registration';
import { RequestCreated } from './unopened/RequestCreated';
import { SecurityLevel } from './unopened/SecurityLevel';

const Stack = createStackNavigator<SignInRoutes>();

/** Where a customer proves who he is. It lies over the app and closes when he is signed in. */
export default function AuthStack() {
  // PdfPage computes its title from route.params, which must therefore be present; a missing name
  // leaves the title empty. RequestCreated sets no options beyond those of the navigator.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen name="LogIn" component={LogIn} options={HeaderWithBackTitle('Giriş Yap')} />
      <Stack.Screen
        name="Registration"
        component={Registration}
        options={HeaderWithBackTitle('Kayıt Ol')}
      />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={({ route }) => HeaderWithBackTitle(route.params.name ?? '')}
      />
      <Stack.Screen name="OTP" component={OTP} options={HeaderWithBackTitle('Numara Doğrulama')} />
      <Stack.Screen
        name="SecurityLevel"
        component={SecurityLevel}
        options={HeaderWithBackTitle('Güvenlik Seviyesi')}
      />
      <Stack.Screen name="RequestCreated" component={RequestCreated} />
    </Stack.Navigator>
  );
}
