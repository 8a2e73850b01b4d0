/*
 * Builds the stack navigator of the policies section and guards it with useOwnPage. Some screens
 * are imported directly, others through lazyScreen, which gets a function that imports them. The
 * details stack is told apart by its params: a group list is identified by its category, anything
 * else by the one id 'policy', so two categories can lie on the stack side by side.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import { useOwnPage } from '../../Components/useOwnPage';
import type { HomeRoutes } from '../../navigation/routes';
import type { PoliciesRoutes } from '../../navigation/routes/policies';
import { InsuranceDetailsStack } from './InsuranceDetailsStack';
import { InsurancePoliciesMainPage } from './InsurancePoliciesMainPage';
import PaymentInformationsPage from './PaymentInformations';
import PolicyOperationsPage from './PolicyOperations';
import { ServiceRequestsPage } from './ServiceRequestsPage';

/**
 * The route map ties screen names to their params: a name that PoliciesRoutes lacks does not pass
 * the type check.
 */
const Stack = createStackNavigator<PoliciesRoutes>();

/**
 * These are made once, outside the navigator. Made during a render, they would be new component
 * types each time, and React would unmount the open screen and lose its state.
 */
const DamageOperationsStack = lazyScreen(() => import('../DamageOperations'));
const VehicleDamageStack = lazyScreen(() => import('../DamageReport'));
/**
 * The import sits inside a function, so the module is not requested before that function is
 * called. Both address pages are default exports of their modules; keep them so when changing
 * them.
 */
const MipAddressFormPage = lazyScreen(() => import('./unopened/RequestAddress/MipAddressFormPage'));
const MipAddressMapPage = lazyScreen(() => import('./unopened/RequestAddress/MipAddressMapPage'));
const Payment = lazyScreen(() => import('../Payment/Payment'));

/** Where customers look after the insurances that they have. */
export default function InsurancePoliciesNavigator({
  route,
}: StackScreenProps<HomeRoutes, 'HomeInsurancePoliciesNavigator'>) {
  // The hook has to run before the early return, as hooks must run in the same order at each
  // render. With null returned, no screen of this stack is mounted.
  const { isOwn } = useOwnPage(route.params);
  if (!isOwn) return null;
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="InsurancePoliciesMainPage"
        component={InsurancePoliciesMainPage}
        options={HeaderWithBackTitle('Poliçelerim')}
      />
      <Stack.Screen
        name="InsurancePoliciesDetailsStack"
        component={InsuranceDetailsStack}
        // The lists of two groups are two pages, not one to go back to.
        getId={({ params }) =>
          params.screen === 'InsurancePolicyViewPage' ? params.params.category : 'policy'
        }
      />
      <Stack.Screen
        name="ServiceRequests"
        component={ServiceRequestsPage}
        options={HeaderWithBackTitle('Hizmet Taleplerim')}
      />
      <Stack.Screen name="DamageOperations" component={DamageOperationsStack} />
      <Stack.Screen name="VehicleDamageStack" component={VehicleDamageStack} />
      <Stack.Screen
        name="PaymentInformations"
        component={PaymentInformationsPage}
        options={HeaderWithBackTitle('Ödeme Bilgilerim')}
      />
      <Stack.Screen
        name="PolicyOperations"
        component={PolicyOperationsPage}
        options={HeaderWithBackTitle('Poliçe İşlemlerim')}
      />
      <Stack.Screen
        name="MipAddressFormPage"
        component={MipAddressFormPage}
        options={HeaderWithBackTitle('Adres Seçimi')}
      />
      <Stack.Screen
        name="MipAddressMapPage"
        component={MipAddressMapPage}
        options={HeaderWithBackTitle('Bize Ulaşın')}
      />
      <Stack.Screen name="Payment" component={Payment} options={HeaderWithBackTitle('Ödeme')} />
    </Stack.Navigator>
  );
}
