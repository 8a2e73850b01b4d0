/*
 * Mounts small screens in a test home and checks that each area opened over it has stores of its
 * own, and what becomes of answers that arrive while their area is covered or closed. `begin`
 * opens a boat purchase and names it, `comeBack` closes the screen in front. Name and price live
 * in the area's store, the harbour in the screen's own state, so together they show that both
 * store and screen have survived. Stores are reached through areaInFront(), so a write lands
 * wherever the customer is at that moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import {
  // biome-ignore lint/style/noRestrictedImports: nobody looks at it
  Text,
  // biome-ignore lint/style/noRestrictedImports: nobody types into it
  TextInput,
} from 'react-native';
import { useReading } from '../Components/useReading';
import { subscribe } from '../controllers/eventBus';
import { LoadingController } from '../controllers/overlayControllers';
import { get } from '../services/client/http';
import { path } from '../services/client/path';
import { number, record } from '../services/client/schemas';
import { useAuth } from '../stores';
import { areaInFront, awaited } from '../stores/areas';
import { createStore } from '../stores/createStore';
import { fakeNetwork } from '../testing/fakeNetwork';
import { TestHome } from '../testing/TestHome';
import { TestStack } from '../testing/TestStack';
import { go, goBack, goHome, navigationRef, overHome } from '.';
import { openArea, openPage } from './areas';
import { heard } from './heard';

/** The store of a new product: it says nothing of areas, and each has its own all the same. */
const useBoat = createStore('useBoat', () => ({ name: '', price: 0 }));

/** A purchase with a field that the customer types into. */
function BoatInsurance() {
  const { name, price } = useBoat();
  // Kept by the component alone: the text is lost as soon as the screen is unmounted, even if the
  // store stays.
  const [harbour, setHarbour] = useState('');
  return (
    <>
      <Text>{`${name}, ${price} ₺`}</Text>
      <TextInput placeholder="Liman" value={harbour} onChangeText={setHarbour} />
    </>
  );
}

const readBerths = () => get(path`/berths`, record({ free: number }));

/** A page that shows an answer of the insurer. */
function Harbour() {
  const { state, answer } = useReading(readBerths);
  return <Text>{`${state}: ${answer?.free}`}</Text>;
}

const harbour = () => screen.getByPlaceholderText('Liman');
const comeBack = () => act(async () => goBack());
/**
 * The new area is already in front when the fill function runs, so areaInFront() names the boat
 * just begun and not the one below.
 */
const begin = (name: string) =>
  act(async () =>
    openArea('HomeInsuranceDetailsNavigator', undefined, () =>
      useBoat.in(areaInFront()).setName(name),
    ),
  );

beforeEach(() =>
  render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator" component={BoatInsurance} />
      <TestStack.Screen name="ReachUs">{() => null}</TestStack.Screen>
      <TestStack.Screen name="TheNearest" component={Harbour} />
    </TestHome>,
  ),
);

test('a purchase that another one covers stays as it is, and that begins empty', async () => {
  await begin('Yelken');
  await act(async () => useBoat.in(areaInFront()).setPrice(900));
  await fireEvent.changeText(harbour(), 'Göcek');

  await begin('Kano');
  expect(screen.getByText('Kano, 0 ₺')).toBeVisible();
  expect(harbour()).toHaveDisplayValue('');
  // Written while Kano is in front. Yelken must still cost 900 afterwards, not 50.
  await act(async () => useBoat.in(areaInFront()).setPrice(50));

  await comeBack();
  expect(screen.getByText('Yelken, 900 ₺')).toBeVisible();
  expect(harbour()).toHaveDisplayValue('Göcek');
  await comeBack();
  expect(useBoat.in(areaInFront())).toMatchObject({ name: '', price: 0 });
});

test('a purchase stays also when a page is opened over it that lies open below', async () => {
  await act(async () => go('ReachUs'));
  await begin('Yelken');
  await fireEvent.changeText(harbour(), 'Göcek');
  // Going back to the ReachUs that lies below would close the purchase between them, and the typed
  // harbour with it.
  await act(async () => go('ReachUs'));
  await comeBack();
  expect(harbour()).toHaveDisplayValue('Göcek');
});

test('what is done at the sign-in is nobody’s purchase, and the page after it gets what it is for', async () => {
  await begin('Yelken');
  await act(async () => go('AuthFlow'));
  // The sign-in covers the home area, so areaInFront() is noArea here. The price of 1 must reach
  // neither boat: both show 0 ₺ below.
  useBoat.in(areaInFront()).setPrice(1);

  // The way from the root, as a sign-in keeps it. openPage leaves the sign-in first and then
  // pushes the area, so Yelken stays open underneath.
  const flow = overHome('HomeInsuranceDetailsNavigator');
  await act(async () =>
    openPage({ root: 'SideMenu', flow }, () => useBoat.in(areaInFront()).setName('Kano')),
  );
  expect(screen.getByText('Kano, 0 ₺')).toBeVisible();
  await comeBack();
  expect(screen.getByText('Yelken, 0 ₺')).toBeVisible();
});

test('a page that reads anew while it is covered has its answer when the customer is back', async () => {
  const { promise, resolve } = Promise.withResolvers();
  fakeNetwork({ '/berths': { free: 3 } });
  await act(async () => go('TheNearest'));
  await begin('Yelken');
  // A wait without end in the area of Yelken. It must not hold up the reading of the page below.
  awaited(() => new Promise(() => {}));

  fakeNetwork({ '/berths': promise });
  // The new login makes the covered page read again. Its first answer was 3, so only the second
  // reading can show 2.
  await act(async () => useAuth.getState().login('token', 'refresh'));
  await comeBack();
  await act(async () => resolve({ free: 2 }));
  expect(screen.getByText('ready: 2')).toBeVisible();
});

test('what a covered page waits for by itself begins when the customer is back', async () => {
  await begin('Yelken');
  const covered = areaInFront();
  await begin('Kano');
  const ask = jest.fn(async () => {});
  await act(async () => {
    // The area is given explicitly, since Kano is in front and would otherwise be taken for the
    // one that waits.
    awaited(ask, covered);
  });
  expect(ask).not.toHaveBeenCalled();
  await comeBack();
  expect(ask).toHaveBeenCalled();
});

test('a failure is told where the customer waits for the answer, not over another purchase', async () => {
  jest.useFakeTimers();
  const alerts: unknown[] = [];
  subscribe('is:alert', (alert) => alerts.push(alert));
  const { promise, resolve } = Promise.withResolvers();
  fakeNetwork({ '/berths': promise });
  await begin('Yelken');
  heard(readBerths);

  await begin('Kano');
  // The question was asked over Yelken, but fails while Kano is in front. The alert has to be held
  // back until Yelken is seen again.
  await act(async () => resolve(new Response(null, { status: 500 })));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(alerts).toEqual([]);
  await comeBack();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(alerts).toHaveLength(1);
});

describe('a price that the customer waits for', () => {
  let isVeiled = false;
  // `isVeiled` keeps the latest state, while the mock also tells whether the veil has moved at
  // all.
  const onVeil = jest.fn((isLoading: boolean) => {
    isVeiled = isLoading;
  });
  subscribe('is:loading', onVeil);
  let answer: (price: number) => Promise<void>;

  beforeEach(async () => {
    const { promise, resolve } = Promise.withResolvers();
    fakeNetwork({ '/boat/price': promise });
    answer = (price) => act(async () => resolve({ price }));

    await begin('Yelken');
    awaited(async () => {
      const { price } = await get(path`/boat/price`, record({ price: number }));
      // The area is looked up only after the answer. That is Yelken's because the answer is held
      // back while another area covers it; otherwise Kano would get the price of 900.
      useBoat.in(areaInFront()).setPrice(price);
    }).then(() => useBoat.in(areaInFront()).setName('Yelkenli'));
  });

  test('keeps its veil when that over something else is lifted', async () => {
    // This controller has nothing to do with the wait for the price, so its dismissal must not
    // lift that veil.
    new LoadingController().dismiss();
    expect(isVeiled).toBe(true);
    await answer(900);
    expect(isVeiled).toBe(false);
  });

  test('waits for him, too, when he is led elsewhere', async () => {
    expect(isVeiled).toBe(true);
    await begin('Kano');
    expect(isVeiled).toBe(false);
    await answer(900);
    expect(screen.getByText('Kano, 0 ₺')).toBeVisible();
    // Forgets the earlier changes: the answer is already there, so coming back must not make the
    // veil flash.
    onVeil.mockClear();
    await comeBack();
    expect(onVeil).not.toHaveBeenCalled();
    expect(screen.getByText('Yelkenli, 900 ₺')).toBeVisible();
  });

  test('does not come any more when he has left for good', async () => {
    await act(async () => goHome());
    await answer(900);
    // Going home has closed the area that waited. Neither its price nor the new name may end up in
    // the one now in front.
    expect(useBoat.in(areaInFront())).toMatchObject({ name: '', price: 0 });
    await begin('Kano');
    expect(screen.getByText('Kano, 0 ₺')).toBeVisible();
    expect(navigationRef.getCurrentRoute()?.name).toBe('HomeInsuranceDetailsNavigator');
  });
});
