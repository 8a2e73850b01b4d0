import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../Components/appStack';
import { ComingSoon } from '../Components/ComingSoon';
import { HeaderWithBackTitle } from '../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../Components/lazyScreen';
import type { InsuranceDetailsRoutes } from '../navigation/routes';
import { Offer } from '../Pages/BuyInsurance/Offer';
import { useInsurance } from '../stores';
import { fetchAhead } from './fetchAhead';

const Stack = createStackNavigator<InsuranceDetailsRoutes>();

const CascoInsuranceStack = lazyScreen(() => import('../Pages/Casco'));
const HousingNavigator = lazyScreen(() => import('../Pages/Housing/HousingNavigator'));
const DaskNavigator = lazyScreen(() => import('../Pages/Housing/DaskNavigator'));
const GreenCardStack = lazyScreen(() => import('../Pages/GreenCard'));
const HealthStackNavigator = lazyScreen(() => import('../Pages/Health'));
const OtherInsuranceStack = lazyScreen(() => import('../Pages/OtherInsurance'));
const PhoneInsuranceStack = lazyScreen(() => import('../Pages/Phone'));
const TrafficInsuranceStack = lazyScreen(() => import('../Pages/Traffic'));
const TravelStack = lazyScreen(() => import('../Pages/Travel'));
const TarvoCascoInsuranceStack = lazyScreen(() => import('../Pages/TarvoCasco'));

/** Purchases that are not built yet. Each leaves this list when a `lazyScreen` takes its place. */
const comingPurchases = [
  'PetInsuranceNavigator',
] as const satisfies (keyof InsuranceDetailsRoutes)[];

/** The products of a category, and the purchase of each. */
export default function InsuranceDetailsNavigator() {
  const { insurance, product } = useInsurance();
  useEffect(() => {
    fetchAhead(
      CascoInsuranceStack,
      TrafficInsuranceStack,
      HousingNavigator,
      DaskNavigator,
      HealthStackNavigator,
      TravelStack,
      OtherInsuranceStack,
      GreenCardStack,
      TarvoCascoInsuranceStack,
    );
  }, []);
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="Offer"
        component={Offer}
        options={{
          headerShown: true,
          ...HeaderWithBackTitle(`${insurance.name} Sigortası Satın Al`),
        }}
      />
      <Stack.Screen name="CascoInsuranceStack" component={CascoInsuranceStack} />
      <Stack.Screen name="TarvoCascoInsuranceStack" component={TarvoCascoInsuranceStack} />
      <Stack.Screen name="HousingNavigator" component={HousingNavigator} />
      <Stack.Screen name="DaskNavigator" component={DaskNavigator} />
      <Stack.Screen name="GreenCardStack" component={GreenCardStack} />
      <Stack.Screen name="HealthStackNavigator" component={HealthStackNavigator} />
      <Stack.Screen name="OtherInsuranceStack" component={OtherInsuranceStack} />
      <Stack.Screen name="PhoneInsuranceStack" component={PhoneInsuranceStack} />
      <Stack.Screen name="TrafficInsuranceStack" component={TrafficInsuranceStack} />
      <Stack.Screen name="TravelStack" component={TravelStack} />
      {comingPurchases.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={ComingSoon}
          options={{ headerShown: true, ...HeaderWithBackTitle(product.name) }}
        />
      ))}
    </Stack.Navigator>
  );
}
