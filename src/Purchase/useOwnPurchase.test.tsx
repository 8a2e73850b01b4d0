import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '../Components/Text';
import { goBack, navigationRef } from '../navigation';
import { TestStack } from '../navigation/TestStack';
import { products } from '../products';
import {
  findProduct,
  useAgency,
  useAuth,
  useContact,
  useInsurance,
  useTempCascoStore,
} from '../stores';
import { useOwnPurchase } from './useOwnPurchase';

function Casco() {
  const screenListeners = useOwnPurchase({
    products: [products.casco],
    subject: () => useTempCascoStore.getState().processTypeInfo,
  });
  return (
    <TestStack.Navigator screenListeners={screenListeners}>
      <TestStack.Screen name="CascoInsurance">{() => <Text>Genel Bilgiler</Text>}</TestStack.Screen>
      <TestStack.Screen name="CarInfo">{() => <Text>Araç Bilgileri</Text>}</TestStack.Screen>
    </TestStack.Navigator>
  );
}

const identify = (plate: string) => {
  const { processTypeInfo, setProcessTypeInfo } = useTempCascoStore.getState();
  setProcessTypeInfo({ ...processTypeInfo, plate });
};

const choose = (extCode: number) => {
  const product = findProduct(extCode)?.product;
  if (product) useInsurance.getState().setProduct({ ...product, extCode });
};

const agency = (agencyNumber: string) => ({ agencyName: '', agencyNumber });

/** A visitor is on his way to a casco for one car, which an agency sells him. */
async function begin() {
  choose(701);
  useContact.setState({ tckn: '1', externalContactNumber: 'of the visitor' });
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
  await act(async () => {
    choose(718);
    useAgency.getState().setSelectedAgency(agency('110001'));
  });
}

/** A link has something chosen before it opens its page. */
async function openOver(change: () => void = () => {}) {
  await act(async () => {
    change();
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Other' } });
  });
}

const comeBack = () => act(async () => goBack());

beforeEach(() => useAuth.setState({ isUserLoggedIn: false }));

test('who has only looked at another product goes on with his own, as himself', async () => {
  await begin();
  await openOver(() => {
    choose(800);
    useContact.getState().clearContactStore();
  });
  useAgency.getState().clearAgencyStore();
  await comeBack();

  expect(screen.getByText('Araç Bilgileri')).toBeVisible();
  expect(useInsurance.getState().product.extCode).toBe(718);
  expect(useAgency.getState().selectedAgency).toEqual(agency('110001'));
  expect(useContact.getState().externalContactNumber).toBe('of the visitor');
});

test.each([
  ['another purchase has been begun', () => identify('DEF456')],
  ['somebody has signed in', () => useAuth.getState().login('token', 'renewal')],
])('the steps are gone when %s meanwhile', async (_, happen) => {
  await begin();
  await openOver();
  await act(async () => happen());
  await comeBack();
  expect(screen.getByText('Genel Bilgiler')).toBeVisible();
});

test('a session that ends on the way leads back to the first step', async () => {
  useAuth.getState().login('token', 'renewal');
  await begin();
  await act(async () => useAuth.getState().logout());
  expect(screen.getByText('Genel Bilgiler')).toBeVisible();
});
