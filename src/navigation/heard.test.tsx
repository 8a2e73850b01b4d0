/*
 * Checks when an answer, or a failure, still reaches the one who asked. `press` asks through heard
 * and hands out the means to settle the question later, so that a test can first cover the page,
 * close it, change the choice or sign out. Boat is the page in front at the start and supplies the
 * colour that the question is about.
 */
import { act, render } from '@testing-library/react-native';
import { type Dispatch, useState } from 'react';
import { useAuth } from '../stores';
import { TestHome } from '../testing/TestHome';
import { TestStack } from '../testing/TestStack';
import { go, goBack } from '.';
import { heard, stillWanted } from './heard';

const press = () => {
  // Replaced as soon as heard asks, which must happen before `press` returns: the returned object
  // copies the functions of that moment.
  let answer = (_price: number) => {};
  let fail = (_failure: unknown) => {};
  const onFailure = jest.fn();
  const outcome = heard(
    () =>
      new Promise<number>((resolve, reject) => {
        answer = resolve;
        fail = reject;
      }),
    { about: () => colour, onFailure },
  );
  return { outcome, answer, fail, onFailure };
};

let colour: string;
let paint: Dispatch<string>;

function Boat() {
  const [chosen, choose] = useState('red');
  // Copied out at each render, so that `about` sees the present choice and not that of the press.
  colour = chosen;
  paint = choose;
  return null;
}

beforeEach(async () => {
  await render(
    <TestHome>
      <TestStack.Screen name="ReachUs" component={Boat} />
      <TestStack.Screen name="ProfileNavigator">{() => null}</TestStack.Screen>
    </TestHome>,
  );
  await act(async () => go('ReachUs'));
});

test('an answer reaches who still waits for it', async () => {
  const { outcome, answer } = press();
  answer(900);
  expect(await outcome).toBe(900);
});

test('a failure is no exception, and may lead on', async () => {
  const { outcome, fail, onFailure } = press();
  fail('refused');
  expect(await outcome).toBeUndefined();
  expect(onFailure).toHaveBeenCalledWith('refused');
});

test('who has been led elsewhere finds the answer when he comes back', async () => {
  const { outcome, answer } = press();
  await act(async () => go('ProfileNavigator'));
  answer(900);
  const waiting = Symbol('waiting');
  // The symbol wins after 50 ms only if the outcome is still pending, neither answered nor given
  // up.
  expect(await Promise.race([outcome, new Promise((r) => setTimeout(r, 50, waiting))])).toBe(
    waiting,
  );
  await act(async () => goBack());
  expect(await outcome).toBe(900);
});

test('so does who waits without a veil, unless he has closed the page', async () => {
  const [isBack, isGone] = [stillWanted(), stillWanted()];
  await act(async () => go('ProfileNavigator'));
  const back = isBack();
  await act(async () => goBack());
  expect(await back).toBe(true);
  await act(async () => goBack());
  expect(await isGone()).toBe(false);
});

test.each([
  ['has chosen otherwise', () => paint('blue')],
  ['has signed out', () => useAuth.getState().logout()],
])('neither reaches who %s', async (_, moveOn) => {
  // One is answered and one fails after the change, as heard treats them on different paths: both
  // must end in undefined.
  const [late, lost] = [press(), press()];
  await act(async () => moveOn());
  late.answer(900);
  lost.fail('refused');
  expect([await late.outcome, await lost.outcome]).toEqual([undefined, undefined]);
  expect(lost.onFailure).not.toHaveBeenCalled();
});
