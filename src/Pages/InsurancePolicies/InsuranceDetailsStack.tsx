/*
 * Registers the screens reached from a group of policies, from the list and the details of a
 * policy to its operations, service requests, damages and mileage. Params of the opening route
 * matter beyond the first screen, as the group's title is handed on to the operations page.
 * Headers with a title are built by `HeaderWithBackTitle`, either from a fixed text or from the
 * params of the route. The details page switches off the back gesture.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import type { PoliciesRoutes, PolicyGroupRoutes } from '../../navigation/routes/policies';
import { InsurancePolicyDetailsPage } from './InsurancePolicyDetailsPage';
import PolicyOperationsPage from './PolicyOperations';
import { ServiceRequestsPage } from './ServiceRequestsPage';
import TrafficCancel from './TrafficCancel';
import SoldCardInfo from './TrafficCancel/SoldCardInfo';
import { ViewInsurancePolicyPage } from './ViewInsurancePolicyPage';

/**
 * The `import()` sits inside a function, so these three modules aren't requested merely by loading
 * this one. They are whole areas of the app that many visits to a policy don't need.
 */
const DamageOperationsStack = lazyScreen(() => import('../DamageOperations'));
const VehicleDamageStack = lazyScreen(() => import('../DamageReport'));
const KmNotificationStack = lazyScreen(() => import('../TarvoCasco/unopened/KmNotificationStack'));

const Stack = createStackNavigator<PolicyGroupRoutes>();

/** The policies of one group, and what a customer can do with each. */
export function InsuranceDetailsStack({
  route: { params },
}: StackScreenProps<PoliciesRoutes, 'InsurancePoliciesDetailsStack'>) {
  // The title exists only when the stack is opened at the list of a group. Opened there with
  // 'Konut Poliçelerim', `PolicyOperations` starts with that title, unless a navigation passes its
  // own, as passed params win over `initialParams`. Opened at another screen, `group` is undefined
  // and the header falls back to 'Poliçe İşlemlerim'.
  const group = params.screen === 'InsurancePolicyViewPage' ? params.params : undefined;
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="InsurancePolicyViewPage"
        component={ViewInsurancePolicyPage}
        options={({ route }) => HeaderWithBackTitle(route.params.title)}
      />
      <Stack.Screen
        name="PolicyOperations"
        component={PolicyOperationsPage}
        initialParams={{ title: group?.title }}
        options={({ route }) => HeaderWithBackTitle(route.params.title ?? 'Poliçe İşlemlerim')}
      />
      <Stack.Screen
        name="TrafficCancel"
        component={TrafficCancel}
        options={HeaderWithBackTitle('Poliçe İşlemlerim')}
      />
      <Stack.Screen
        name="SoldCarInfo"
        component={SoldCardInfo}
        options={HeaderWithBackTitle('Poliçe İşlemlerim')}
      />
      <Stack.Screen
        name="InsurancePolicyDetailsPage"
        component={InsurancePolicyDetailsPage}
        options={{ gestureEnabled: false }}
      />
      <Stack.Screen
        name="ServiceRequests"
        component={ServiceRequestsPage}
        options={HeaderWithBackTitle('Hizmet Taleplerim')}
      />
      <Stack.Screen name="VehicleDamageStack" component={VehicleDamageStack} />
      <Stack.Screen name="DamageOperations" component={DamageOperationsStack} />
      <Stack.Screen name="KmNotifications" component={KmNotificationStack} />
    </Stack.Navigator>
  );
}
