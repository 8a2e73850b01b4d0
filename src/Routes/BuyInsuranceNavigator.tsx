/*
 * A stack of two: the categories page with a titled header, and a nested navigator that brings
 * screens of its own.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../Components/appStack';
import { HeaderWithBackTitle } from '../Components/Headers/HeaderWithBackTitle';
import type { BuyInsuranceRoutes } from '../navigation/routes';
import { Categories } from '../Pages/BuyInsurance/Categories';
import InsuranceDetailsNavigator from './InsuranceDetailsNavigator';

const Stack = createStackNavigator<BuyInsuranceRoutes>();

/** Where customers look for what they want to buy. */
export default function BuyInsuranceNavigator() {
  // Categories is listed first because the stack opens on it when the caller names no screen.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="Categories"
        component={Categories}
        options={HeaderWithBackTitle('Sigorta Satın Al')}
      />
      <Stack.Screen name="CategoriesInsuranceNavigator" component={InsuranceDetailsNavigator} />
    </Stack.Navigator>
  );
}
