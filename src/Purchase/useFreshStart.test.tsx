/*
 * Drives useFreshStart through navigation and the stores: a purchase is opened as an area,
 * something is typed on its pages, another area may cover it, and a session begins or ends. The
 * tests then look at the page in front and at the text in its field, which tells a page that was
 * kept from one that was mounted anew. The tree is rendered after a logout before each test, so a
 * test that needs a session signs in before it calls begin.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from '../Components/Text';
import { go, goBack, navigationRef, open } from '../navigation';
import { goOn, openArea } from '../navigation/areas';
import { goBackToOpenRoute } from '../navigation/goBackToOpenRoute';
import type { PetRoutes } from '../navigation/routes/pet';
import { useAuth, useInsurance, usePaymentProgress } from '../stores';
import { areaInFront } from '../stores/areas';
import { TestHome } from '../testing/TestHome';
import { TestStack } from '../testing/TestStack';
import { useFreshStart } from './useFreshStart';

/**
 * FIRST and FORM are beginnings, FIRST being the fallback when a stack holds neither. STEP is an
 * ordinary page that a fresh start has to remove.
 */
const FIRST = 'PetInsuranceInfo';
const FORM = 'PetOwnerInformation';
const STEP = 'PetDetails';
/** Stands for a policy. */
const CARD = 'PetCardSelection';

/**
 * The tuple demands at least one step, because openArea needs a screen to open with.
 */
type Steps = [first: Step, ...next: Step[]];
type Step = Exclude<keyof PetRoutes, 'PetInsurancePayment'>;

function Purchase() {
  // CARD is personal but no beginning, so a session that ends there closes the stack instead of
  // resetting it.
  useFreshStart({ beginnings: [FIRST, FORM], personal: [CARD] });
  return (
    <TestStack.Navigator UNSTABLE_router={goBackToOpenRoute}>
      {[FIRST, FORM, STEP, CARD].map((name) => (
        <TestStack.Screen key={name} name={name} component={Page} />
      ))}
    </TestStack.Navigator>
  );
}

/** Begins with a list of what the customer has. */
function Offers() {
  // UserOffers is both a beginning and personal. Beginning again would lead to a list of nobody's,
  // so without a session the stack closes even from Basket.
  useFreshStart({ beginnings: ['UserOffers'], personal: ['UserOffers'] });
  return (
    <TestStack.Navigator>
      <TestStack.Screen name="UserOffers">{() => null}</TestStack.Screen>
      <TestStack.Screen name="Basket">{() => null}</TestStack.Screen>
    </TestStack.Navigator>
  );
}

function Page() {
  // The text lives in the page itself, so it is lost exactly when the page is mounted anew.
  const [name, setName] = useState('');
  return <TextInput placeholder="İsim" value={name} onChangeText={setName} />;
}

const field = () => screen.getByPlaceholderText('İsim');
const pageInFront = () => navigationRef.getCurrentRoute()?.name;

/** The customer comes to a page of a purchase, and types something on each on his way. */
async function begin(...[first, ...next]: Steps) {
  // The product is set in the area while it opens, so that a test can tell later whether a fresh
  // start has left the choice alone.
  await act(async () =>
    openArea('PetInsurance', { screen: first }, () =>
      useInsurance.setIn(areaInFront(), ({ product }) => ({
        product: { ...product, extCode: 255 },
      })),
    ),
  );
  // The text is typed before the next step opens, and on the last page after the loop. A page that
  // is wrongly kept would therefore show "Pamuk".
  for (const step of next) {
    await fireEvent.changeText(field(), 'Pamuk');
    await act(async () => open(step));
  }
  await fireEvent.changeText(field(), 'Pamuk');
}

/**
 * The TCKN sits in the middle part as base64 of JSON, where a JWT has its claims.
 */
const tokenOf = (tckn: string) => `e30.${btoa(JSON.stringify({ tckn }))}.x`;
const token = tokenOf('11111111110');
const signIn = () => useAuth.getState().login(token, 'renewal');
const signOut = () => act(async () => useAuth.getState().logout());
/**
 * Uses the same token as signIn, but the visitor is not logged in by it. That is why forgetVisitor
 * may drop it.
 */
const proveIdentity = () => useAuth.getState().loggedoutFlow(token, 'renewal');

const stay = async () => {};
/**
 * Opens a second pet purchase over the first, which stays mounted but loses the focus.
 */
const cover = () => act(async () => openArea('PetInsurance', undefined));
const comeBack = () => act(async () => goBack());

beforeEach(async () => {
  useAuth.getState().logout();
  await render(
    <TestHome>
      <TestStack.Screen name="PetInsurance" component={Purchase} />
      <TestStack.Screen name="HomeToUserOffers" component={Offers} />
      <TestStack.Screen name="Notifications">{() => null}</TestStack.Screen>
    </TestHome>,
  );
});

describe.each([
  ['on the screen', stay, stay],
  ['under another one', cover, comeBack],
])('a purchase %s', (_, leave, uncover) => {
  // For [STEP] the stack holds no beginning, so the first of the beginnings is taken: FIRST. For
  // [FORM, STEP] the first beginning found in the stack is FORM.
  test.each<[string, Step, Steps]>([
    ['its only page', FIRST, [FIRST]],
    ['a later step', FIRST, [FIRST, STEP]],
    ['the step that it was opened with', FIRST, [STEP]],
    ['a step after another beginning', FORM, [FORM, STEP]],
  ])('begins again, empty, when a session ends at %s', async (_, beginning, steps) => {
    signIn();
    await begin(...steps);
    await leave();
    await signOut();
    await uncover();
    expect(pageInFront()).toBe(beginning);
    expect(field()).toHaveDisplayValue('');
    expect(useInsurance.in(areaInFront()).product.extCode).toBe(255);
    // The reset leaves a single page in the stack, so one step back already leaves the purchase.
    await comeBack();
    expect(pageInFront()).toBe('Home');
  });

  // With [FIRST, CARD] there is a beginning to return to, yet the personal page in front decides
  // and the stack is popped.
  test.each<[string, Steps]>([
    ['it was opened for that', [CARD]],
    ['it was opened', [FIRST, CARD]],
  ])('closes with the session where it shows what a customer has: %s', async (_, steps) => {
    signIn();
    await begin(...steps);
    await leave();
    await signOut();
    await uncover();
    expect(pageInFront()).toBe('Home');
  });
});

describe('what begins with a list of the customer', () => {
  const lookAtOne = async () => {
    await act(async () => openArea('HomeToUserOffers', { screen: 'UserOffers' }));
    await act(async () => open('Basket'));
  };

  test('closes with his session', async () => {
    signIn();
    await lookAtOne();
    await signOut();
    expect(pageInFront()).toBe('Home');
  });

  // The list is personal, but somebody is signed in on the return, so the stack is reset to
  // UserOffers rather than closed.
  test('shows it to whoever has signed in elsewhere', async () => {
    await lookAtOne();
    await cover();
    await act(async () => signIn());
    await comeBack();
    expect(pageInFront()).toBe('UserOffers');
  });
});

// The purchase was left without a proven TCKN. The one signed in on the return differs from that,
// and a later step is open, so it begins again.
test('a purchase over which somebody has signed in begins again', async () => {
  await begin(FIRST, STEP);
  await cover();
  await act(async () => signIn());
  await comeBack();
  expect(pageInFront()).toBe(FIRST);
  expect(field()).toHaveDisplayValue('');
});

// Here the TCKN noted on leaving equals the one signed in later, so the step and its text stay.
test('a purchase stays as it is when its visitor has signed in over it', async () => {
  await begin(FIRST);
  await act(async () => proveIdentity());
  await act(async () => open(STEP));
  await fireEvent.changeText(field(), 'Pamuk');
  await cover();
  await act(async () => signIn());
  await comeBack();
  expect(pageInFront()).toBe(STEP);
  expect(field()).toHaveDisplayValue('Pamuk');
});

describe('the next visitor is not taken for the one who has left his purchase', () => {
  test('at once', async () => {
    await begin(FIRST);
    await cover();
    await act(async () => proveIdentity());
    // This second cover makes the middle purchase note the TCKN on leaving. Closing the top one
    // keeps the token for it; closing the middle one drops it.
    await cover();
    await comeBack();
    expect(useAuth.getState().authToken).toBe(token);
    await comeBack();
    expect(pageInFront()).toBe(FIRST);
    expect(useAuth.getState().authToken).toBe('');
  });

  test('as soon as the end of a payment is known', async () => {
    const { setPayments } = usePaymentProgress.getState();
    await begin(FIRST);
    await act(async () => proveIdentity());
    // Leaving during a payment keeps the token and waits for the payment store to change. The
    // update to "paid" then drops it at once.
    setPayments({ bill: { at: 'bank', page: '' } });
    await act(async () => go('Home'));
    expect(useAuth.getState().authToken).toBe(token);
    setPayments({ bill: { at: 'paid' } });
    expect(useAuth.getState().authToken).toBe('');
  });
});

test('who has done something else in between goes on with the purchase that waits, and then from home', async () => {
  await begin(FIRST, STEP);
  await act(async () => openArea('Notifications', undefined));
  await act(async () => goOn());
  expect(field()).toHaveDisplayValue('Pamuk');
  expect(pageInFront()).toBe(STEP);

  // The purchase in front is not one that waits, so going on from it leads home.
  await act(async () => goOn());
  expect(pageInFront()).toBe('Home');
});
