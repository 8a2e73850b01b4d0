/*
 * Gives the drive report page a stack navigator of its own, with the shared screen settings and a
 * titled header.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../../Components/appStack';
import { HeaderWithBackTitle } from '../../../Components/Headers/HeaderWithBackTitle';
import type { KmNotificationRoutes } from '../../../navigation/routes/tarvoCasco';
import { KmNotificationDetailPage } from '../KmNotificationDetailPage';

/**
 * Created once, outside the component: a navigator made anew on each render would be remounted and
 * lose its state.
 */
const Stack = createStackNavigator<KmNotificationRoutes>();

/** The report on a car's mileage, among the pages of its policy. */
export default function KmNotificationStack() {
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="KmNotificationDetailPage"
        component={KmNotificationDetailPage}
        options={HeaderWithBackTitle('Sürüş Raporu')}
      />
    </Stack.Navigator>
  );
}
