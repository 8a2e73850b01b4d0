import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../Components/appStack';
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
const PetInsuranceNavigator = lazyScreen(() => import('../Pages/Pet'));
const TrafficInsuranceStack = lazyScreen(() => import('../Pages/Traffic'));
const TravelStack = lazyScreen(() => import('../Pages/Travel'));
const TarvoCascoInsuranceStack = lazyScreen(() => import('../Pages/TarvoCasco'));

/** The products of a category, and the purchase of each. */
export default function InsuranceDetailsNavigator() {
  const { insurance } = useInsurance();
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
      PetInsuranceNavigator,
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
      <Stack.Screen name="PetInsuranceNavigator" component={PetInsuranceNavigator} />
      <Stack.Screen name="TrafficInsuranceStack" component={TrafficInsuranceStack} />
      <Stack.Screen name="TravelStack" component={TravelStack} />
    </Stack.Navigator>
  );
}
