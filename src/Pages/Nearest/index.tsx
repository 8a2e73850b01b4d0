/*
 * Joins the screens of this part of the app in one stack, each under a header with its title and a
 * way back. `TheNearest` leads on to `Agency`, and `ContractedAutoServices` to `AutoServices`,
 * handing it the choices as a request in the route's parameters. The names here have to be those
 * of `NearestRoutes`, by which the screens navigate.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import type { NearestRoutes } from '../../navigation/routes/nearest';
import { Agency } from './Agency';
import { TheNearest } from './TheNearest';
import AutoServiceMap from './unopened/AutoServiceMap';
import { ContractedAutoServices } from './unopened/ContractedAutoServices';

const Stack = createStackNavigator<NearestRoutes>();

/** Where anybody finds who serves him in his neighbourhood. */
export default function TheNearestNavigator() {
  // React Navigation begins with the first screen listed unless it is told otherwise, so the order
  // counts for that one.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="TheNearest"
        component={TheNearest}
        options={HeaderWithBackTitle('En Yakın')}
      />
      <Stack.Screen
        name="Agency"
        component={Agency}
        options={HeaderWithBackTitle('En Yakın Acente')}
      />
      <Stack.Screen
        name="ContractedAutoServices"
        component={ContractedAutoServices}
        options={HeaderWithBackTitle('En Yakın Oto Servis')}
      />
      <Stack.Screen
        name="AutoServices"
        component={AutoServiceMap}
        options={HeaderWithBackTitle('En Yakın Oto Servis')}
      />
    </Stack.Navigator>
  );
}
