/*
 * Holds the two screens of the app's start and, once they are mounted, begins to fetch the side
 * menu.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../Components/appStack';
import type { StartRoutes } from '../navigation/routes';
import { Onboarding } from '../Pages/Start/Onboarding';
import { Splash } from '../Pages/Start/Splash';
import { withoutFailing } from '../platform/withoutFailing';
import { SideMenu } from './lazySideMenu';

const Stack = createStackNavigator<StartRoutes>();

export function AppStartNavigator() {
  // Everything behind the start comes while the splash plays.
  useEffect(() => {
    // The function itself is handed over, so the call is made inside withoutFailing.
    withoutFailing(SideMenu.fetchNow);
  }, []);
  // With no initialRouteName the first screen listed opens, so Splash has to stay first.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen name="Splash" component={Splash} />
      <Stack.Screen name="Onboarding" component={Onboarding} />
    </Stack.Navigator>
  );
}
