/*
 * Puts a casco stack beside another screen and checks which step a customer finds on his return.
 * useOwnPurchase supplies the screen listeners, and the outcome turns on whether processTypeInfo
 * in the store was replaced while he was away.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '../../Components/Text';
import { goBack, navigationRef } from '../../navigation';
import { TestStack } from '../../navigation/TestStack';
import { useTempCascoStore } from '../../stores';
import { useOwnPurchase } from './useOwnPurchase';

const Casco = () => (
  <TestStack.Navigator screenListeners={useOwnPurchase()}>
    <TestStack.Screen name="CascoInsurance">{() => <Text>Genel Bilgiler</Text>}</TestStack.Screen>
    <TestStack.Screen name="CarInfo">{() => <Text>Araç Bilgileri</Text>}</TestStack.Screen>
  </TestStack.Navigator>
);

const identify = (plate: string) => {
  // The spread keeps the other fields and hands the setter a new object with the given plate.
  const { processTypeInfo, setProcessTypeInfo } = useTempCascoStore.getState();
  setProcessTypeInfo({ ...processTypeInfo, plate });
};

test.each([
  ['stay when he has only looked at something else', undefined, 'Araç Bilgileri'],
  ['are gone when he has begun another purchase', 'DEF456', 'Genel Bilgiler'],
])('the steps that a customer comes back to %s', async (_, otherPlate, expected) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <TestStack.Navigator>
        <TestStack.Screen name="CascoInsuranceStack" component={Casco} />
        <TestStack.Screen name="Other">{() => null}</TestStack.Screen>
      </TestStack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {
    identify('ABC123');
    navigationRef.navigate('CascoInsuranceStack', { screen: 'CarInfo' });
  });
  await act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Other' } }));
  // Happens between blur and focus of the casco stack. With undefined the store still holds ABC123
  // and CarInfo stays; with DEF456 the stack goes back to its first screen.
  if (otherPlate) identify(otherPlate);
  await act(async () => goBack());

  expect(screen.getByText(expected)).toBeVisible();
});
