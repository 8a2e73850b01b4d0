/*
 * Runs useOwnPurchase with the real stores inside a navigation container. The casco stack is
 * mounted under two route names, so that one purchase can lie over another while both read the
 * same stores. begin renders the tree and walks to a later step, openOver covers it, and comeBack
 * returns; the tests then compare the page, its entries and the stores with what the purchase had.
 * A logout precedes each test, so one that needs a session logs in before begin.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect, useState } from 'react';
import { Text, TextInput } from '../Components/Text';
import { goBack, navigationRef } from '../navigation';
import { TestStack } from '../navigation/TestStack';
import {
  findProduct,
  useAgency,
  useAuth,
  useContact,
  useInsurance,
  usePaymentProgress,
  useTempCascoStore,
} from '../stores';
import { useOwnPurchase } from './useOwnPurchase';

/**
 * Read from the store at the time of the call, so it gives what the purchase is about now, not at
 * the first render.
 */
const subject = () => useTempCascoStore.getState().processTypeInfo;

function Casco() {
  // No beginnings are given here. The tests expect a purchase that begins again to show
  // CascoInsurance, the first screen of the stack.
  const screenListeners = useOwnPurchase({ subject, personal: ['Policy'] });
  return (
    <TestStack.Navigator screenListeners={screenListeners}>
      <TestStack.Screen name="CascoInsurance" component={GeneralInformation} />
      <TestStack.Screen name="CarInfo">{() => <Text>Araç Bilgileri</Text>}</TestStack.Screen>
      <TestStack.Screen name="ChoosePolicy">{() => <Text>Teklifler</Text>}</TestStack.Screen>
      <TestStack.Screen name="Policy">{() => <Text>Poliçe</Text>}</TestStack.Screen>
    </TestStack.Navigator>
  );
}

function GeneralInformation() {
  // The entry lives in the mounted page: "Can" shows that the page was kept, an empty field that
  // it was mounted anew.
  const [name, setName] = useState('');
  // Mounting this page clears the shared agency. Opening a second casco thus wipes what the first
  // one had chosen, which has to be back when the customer returns.
  useLayoutEffect(() => useAgency.getState().clearAgencyStore(), []);
  return <TextInput placeholder="Genel Bilgiler" value={name} onChangeText={setName} />;
}

const Purchases = () => {
  // One stack holds two purchases here: Travel leads to Packages, and Flight leads to Price.
  const screenListeners = useOwnPurchase({ subject, beginnings: ['Travel', 'Flight'] });
  return (
    <TestStack.Navigator screenListeners={screenListeners}>
      {['Travel', 'Packages', 'Flight', 'Price'].map((name) => (
        <TestStack.Screen key={name} name={name}>
          {() => <Text>{name}</Text>}
        </TestStack.Screen>
      ))}
    </TestStack.Navigator>
  );
};

/**
 * Purchases is the sole route of the outer stack, so whether one can go back depends on the inner
 * stack alone.
 */
const TwoPurchases = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="Purchases" component={Purchases} />
  </TestStack.Navigator>
);

/**
 * Puts a new object with another plate in the store, so the subject changes both in content and in
 * identity.
 */
const identify = (plate: string) => {
  const { processTypeInfo, setProcessTypeInfo } = useTempCascoStore.getState();
  setProcessTypeInfo({ ...processTypeInfo, plate });
};

const choose = (extCode: number) => {
  // For a code that findProduct does not know, the product in the store stays as it was.
  const product = findProduct(extCode)?.product;
  if (product) useInsurance.getState().setProduct({ ...product, extCode });
};

const agency = (agencyNumber: string) => ({ agencyName: '', agencyNumber });
const firstStep = () => screen.getByPlaceholderText('Genel Bilgiler');
/**
 * With `pop` a screen that is already in the stack is returned to instead of being pushed again.
 * So going to CascoInsurance drops the later steps, and going to Home closes the purchase.
 */
const go = (name: string) =>
  act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, pop: true } }));

/** A visitor is on his way to a casco for one car, which an agency sells him. */
async function begin() {
  choose(701);
  await render(
    <NavigationContainer ref={navigationRef}>
      <TestStack.Navigator>
        <TestStack.Screen name="Home">{() => null}</TestStack.Screen>
        <TestStack.Screen name="CascoInsuranceStack" component={Casco} />
        <TestStack.Screen name="Other" component={Casco} />
      </TestStack.Navigator>
    </NavigationContainer>,
  );
  await go('CascoInsuranceStack');
  await fireEvent.changeText(firstStep(), 'Can');
  await act(async () => {
    // A test that has logged in before keeps its session; otherwise the customer becomes a visitor
    // with a token.
    if (!useAuth.getState().isUserLoggedIn) useAuth.getState().loggedoutFlow('token', 'renewal');
    useContact.setState({ tckn: '1', externalContactNumber: 'of the visitor' });
    identify('ABC123');
  });
  await go('CarInfo');
  // The agency is set after the first page has been mounted, since that page clears it. The
  // product changes from 701 to 718 on the way, so the two can be told apart later.
  await act(async () => {
    choose(718);
    useAgency.getState().setSelectedAgency(agency('110001'));
  });
  await go('ChoosePolicy');
}

/** A link has something chosen before it opens its page. */
async function openOver() {
  // The stores are overwritten while the first purchase is still in front. Whatever is read from
  // them at the moment it loses the focus is already 701 and an empty contact.
  await act(async () => {
    choose(701);
    useContact.getState().clearContactStore();
  });
  await go('Other');
}

const comeBack = () => act(async () => goBack());
const stay = async () => {};

beforeEach(() => useAuth.getState().logout());

// The stores hold 701, no agency and no contact while the other casco is open. On the return they
// must again hold 718, agency 110001 and the visitor's contact.
test('who has only looked at another purchase goes on with his own, as himself', async () => {
  await begin();
  await openOver();
  await comeBack();

  expect(screen.getByText('Teklifler')).toBeVisible();
  expect(useInsurance.getState().product.extCode).toBe(718);
  expect(useAgency.getState().selectedAgency).toEqual(agency('110001'));
  expect(useContact.getState().externalContactNumber).toBe('of the visitor');
  expect(useAuth.getState().authToken).toBe('token');
});

// Either event makes the later steps outdated: the plate goes from ABC123 to DEF456, or the
// customer is somebody signed in. The first page remains mounted below them, hence "Can".
test.each([
  ['another purchase has been begun', () => identify('DEF456')],
  ['somebody has signed in', () => useAuth.getState().login('token', 'renewal')],
])('the steps are gone when %s meanwhile, but not the entries', async (_, happen) => {
  await begin();
  await openOver();
  await act(async () => happen());
  await comeBack();
  expect(firstStep()).toBeVisible();
  expect(firstStep()).toHaveDisplayValue('Can');
});

// The page is opened in the purchase that lies underneath, with product 746 chosen just before.
// The 718 of the old purchase must not come back over it, and its CarInfo must not lie below the
// new page.
test('a page that is opened in it anew is about what was chosen for that', async () => {
  await begin();
  await openOver();
  const open = (params: object) =>
    act(async () => {
      choose(746);
      identify('GHI789');
      const payload = { name: 'CascoInsuranceStack', params, pop: true };
      navigationRef.dispatch({ type: 'NAVIGATE', payload });
    });
  await open({ screen: 'ChoosePolicy', params: {} });
  expect(screen.getByText('Teklifler')).toBeVisible();
  expect(useInsurance.getState().product.extCode).toBe(746);
  await comeBack();
  expect(screen.queryByText('Araç Bilgileri')).toBeNull();
});

describe('the end of a session leads to an empty first step', () => {
  // Runs after the outer logout, so begin finds a session and leaves it alone.
  beforeEach(() => useAuth.getState().login('token', 'renewal'));
  const end = () => act(async () => useAuth.getState().logout());

  test.each([
    ['from a later one', stay],
    ['from itself', () => go('CascoInsurance')],
  ])('%s', async (_, move) => {
    await begin();
    await move();
    await end();
    expect(firstStep()).toBeVisible();
    expect(firstStep()).toHaveDisplayValue('');
  });

  // The session ends while the purchase is out of sight. Its first step must be empty by the time
  // it is seen again.
  test('also where another page lies over the purchase', async () => {
    await begin();
    await openOver();
    await end();
    await comeBack();
    expect(firstStep()).toHaveDisplayValue('');
  });
});

test.each([
  ['in front', stay, stay],
  ['under another one', openOver, comeBack],
])(
  'a page %s that shows what a customer has closes with his session',
  async (_, cover, uncover) => {
    // The login comes before begin, which would otherwise make the customer a visitor with no
    // session to end.
    useAuth.getState().login('token', 'renewal');
    await begin();
    await go('Policy');
    await cover();
    await act(async () => useAuth.getState().logout());
    await uncover();
    expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  },
);

describe('the next visitor is not taken for the one who has left his purchase', () => {
  // Going home closes the stack, and the visitor's token and contact go with it.
  test('at once', async () => {
    await begin();
    await go('Home');
    expect(useAuth.getState().authToken).toBe('');
    expect(useContact.getState().externalContactNumber).toBe('');
  });

  test('as soon as the end of a payment is known', async () => {
    const { setPayments } = usePaymentProgress.getState();
    await begin();
    // As long as the bill is at the bank the token outlives the purchase. The change to "paid"
    // drops it without any further navigation.
    setPayments({ bill: { at: 'bank', page: '' } });
    await go('Home');
    expect(useAuth.getState().authToken).toBe('token');
    setPayments({ bill: { at: 'paid' } });
    expect(useAuth.getState().authToken).toBe('');
  });
});

test.each([
  ['Travel', 'Packages', 'Flight', 'Price'],
  ['Flight', 'Price', 'Travel', 'Packages'],
])('after %s and %s, %s begins another purchase of the same stack', async (...steps) => {
  // The third step begins the second purchase. In the first row that is Flight, so the logout must
  // lead there and not to Travel, with which the stack began.
  const [first, second, other, next] = steps;
  useAuth.getState().login('token', 'renewal');
  await render(
    <NavigationContainer ref={navigationRef}>
      <TwoPurchases />
    </NavigationContainer>,
  );
  for (const step of [first, second, other, next]) await go(step);
  await act(async () => useAuth.getState().logout());
  expect(screen.getByText(other)).toBeVisible();
  // Nothing of the earlier purchase may lie below the page that is shown.
  expect(navigationRef.canGoBack()).toBe(false);
});
