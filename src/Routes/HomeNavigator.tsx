import { createStackNavigator } from '@react-navigation/stack';
import { HeaderWithBackTitle, HeaderWithHamburger } from '../Components/Headers';
import { PdfPage } from '../Pages/PdfPage';
import { useAuth } from '../stores';
import { appStack } from './appStack';
import { ComingSoon, comingAreas } from './comingAreas';
import type { HomeRoutes } from './routes';

const Stack = createStackNavigator<HomeRoutes>();

/** The home screen, and every area that opens over it. */
export function HomeNavigator() {
  const { isUserLoggedIn } = useAuth();
  return (
    <Stack.Navigator {...appStack} initialRouteName="Home">
      <Stack.Screen
        name="Home"
        component={ComingSoon}
        options={{
          headerShown: true,
          ...HeaderWithHamburger({ showLogo: true, canShowSignIn: !isUserLoggedIn }),
        }}
      />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={({ route }) => ({
          headerShown: true,
          ...HeaderWithBackTitle(route.params.name ?? ''),
        })}
      />
      {comingAreas.map(({ name, title }) => (
        <Stack.Screen
          key={name}
          name={name}
          component={ComingSoon}
          options={title ? { headerShown: true, ...HeaderWithBackTitle(title) } : {}}
        />
      ))}
    </Stack.Navigator>
  );
}
