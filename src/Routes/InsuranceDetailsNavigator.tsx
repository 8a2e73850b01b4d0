/*
 * Builds the stack of one insurance category: `Offer` opens first, as the first screen declared,
 * and a screen for each entry of `purchases` follows. The map's keys serve as route names, so a
 * product is opened by navigating to its key. The code of a purchase arrives either when its
 * screen is first opened or earlier, through `fetchAhead`.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import { appStack } from '../Components/appStack';
import { HeaderWithBackTitle } from '../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../Components/lazyScreen';
import type { InsuranceDetailsRoutes } from '../navigation/routes';
import { Offer } from '../Pages/BuyInsurance/Offer';
import { useInsurance } from '../stores';
import { fetchAhead } from './fetchAhead';

/** The purchases that begin in the lists. Their code is fetched ahead, in this order. */
const listed = {
  CascoInsuranceStack: lazyScreen(() => import('../Pages/Casco')),
  TrafficInsuranceStack: lazyScreen(() => import('../Pages/Traffic')),
  HousingNavigator: lazyScreen(() => import('../Pages/Housing/HousingNavigator')),
  DaskNavigator: lazyScreen(() => import('../Pages/Housing/DaskNavigator')),
  HealthStackNavigator: lazyScreen(() => import('../Pages/Health')),
  TravelStack: lazyScreen(() => import('../Pages/Travel')),
  OtherInsuranceStack: lazyScreen(() => import('../Pages/OtherInsurance')),
  GreenCardStack: lazyScreen(() => import('../Pages/GreenCard')),
  TarvoCascoInsuranceStack: lazyScreen(() => import('../Pages/TarvoCasco')),
  PetInsuranceNavigator: lazyScreen(() => import('../Pages/Pet')),
};

/**
 * `PhoneInsuranceStack` stays out of `listed`, so it can be opened like the others but isn't
 * fetched ahead. `satisfies` checks the keys against the route type and still keeps the exact type
 * of each entry.
 */
const purchases = {
  ...listed,
  PhoneInsuranceStack: lazyScreen(() => import('../Pages/Phone')),
} satisfies Record<Exclude<keyof InsuranceDetailsRoutes, 'Offer'>, unknown>;

const Stack = createStackNavigator();

/** The products of a category, and the purchase of each. */
export default function InsuranceDetailsNavigator() {
  const { insurance } = useInsurance();
  // The empty dependency list starts the fetching once per mount, not again when `insurance`
  // changes. `Object.values` keeps the order in which `listed` is written, so moving an entry
  // there changes when it is fetched.
  useEffect(() => {
    fetchAhead(...Object.values(listed));
  }, []);
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="Offer"
        component={Offer}
        options={HeaderWithBackTitle(`${insurance.name} Sigortası Satın Al`)}
      />
      {Object.entries(purchases).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
