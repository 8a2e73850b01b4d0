import { createStackNavigator } from '@react-navigation/stack';
import { Onboarding } from '../Pages/Start/Onboarding';
import { Splash } from '../Pages/Start/Splash';
import { appStack } from './appStack';
import type { StartRoutes } from './routes';

const Stack = createStackNavigator<StartRoutes>();

export const AppStartNavigator = () => (
  <Stack.Navigator {...appStack}>
    <Stack.Screen name="Splash" component={Splash} />
    <Stack.Screen name="Onboarding" component={Onboarding} />
  </Stack.Navigator>
);
