/*
 * Checks when `offerFlightDelay` adds its route: at once on `Home`, otherwise after a navigation
 * that ends there. A real navigation container keeps the routes, and the tests read them back
 * instead of looking at a screen. The container is bound to the shared `navigationRef`, so
 * `openAppAt` has to come before the offer.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { navigationRef } from '../../navigation';
import { offerFlightDelay } from './offerFlightDelay';

const Nothing = () => null;

/** A stack that keeps its routes and draws none. */
const Stack = createNavigatorFactory((props: { initialRouteName: string; children: ReactNode }) => {
  // The builder keeps the stack's state and handles its actions, which is all that the tests need;
  // the screens it describes are left undrawn.
  const { NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{null}</NavigationContent>;
})();

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

const openAppAt = (initialRouteName: string) =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName={initialRouteName}>
        {['Home', 'HomePayment', 'SerdoAfterBuyTravel'].map((name) => (
          <Stack.Screen key={name} name={name} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('the offer waits until the payment has returned to the home screen', async () => {
  await openAppAt('HomePayment');
  // `HomePayment` is the current route, so this call leaves a listener behind and opens nothing
  // yet.
  await act(async () => offerFlightDelay());
  expect(openRoutes()).toEqual(['HomePayment']);

  await act(async () => navigationRef.reset({ routes: [{ name: 'Home' }] }));
  expect(openRoutes()).toEqual(['Home', 'SerdoAfterBuyTravel']);

  // `Home` becomes current once more. A listener that had not been stopped would open the offer a
  // second time here.
  await act(async () => navigationRef.goBack());
  expect(openRoutes()).toEqual(['Home']);
});

test('the offer opens at once on the home screen', async () => {
  await openAppAt('Home');
  await act(async () => offerFlightDelay());
  expect(openRoutes()).toEqual(['Home', 'SerdoAfterBuyTravel']);
});
