/*
 * Wraps the e-mail confirmation in a stack of its own and passes the token of the link on to it as
 * the initial param.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { HomeRoutes } from '../../navigation/routes';
import type { EPostaTeyitlemeRoutes } from '../../navigation/routes/consentLinks';
import { EPostaTeyitleme } from './EPostaTeyitleme';

/**
 * Typed by its routes, so the token has to fit what the page expects.
 */
const Stack = createStackNavigator<EPostaTeyitlemeRoutes>();

/** Opened by a link in an e-mail. */
export default function EPostaTeyitlemeStack({
  route,
}: StackScreenProps<HomeRoutes, 'EPostaTeyitlemeStack'>) {
  // gestureEnabled stands after the spread so that it wins: the page cannot be swiped away.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="EPostaTeyitleme"
        component={EPostaTeyitleme}
        initialParams={{ token: route.params.token }}
        options={{ ...HeaderWithBackTitle('E-Posta ile Doğrulama'), gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
