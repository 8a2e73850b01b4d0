import { act, screen, userEvent, within } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { settings } from '../src/settings';
import { answers, links, pass } from './phone';

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

/** An identifier such as "Agency:filter", or what stands on the thing. */
type Name = string | RegExp;

/** Of several the one that came last, which lies above the others. */
const find = (name: Name): TestInstance | undefined =>
  [
    screen.queryAllByTestId(typeof name === 'string' ? new RegExp(`^${name}(/\\d+)?$`) : name),
    screen.queryAllByText(name),
    screen.queryAllByLabelText(name),
  ]
    .find((found) => found.length > 0)
    ?.at(-1);

const isUsable = ({ props }: TestInstance) =>
  !(props['aria-disabled'] ?? props.accessibilityState?.disabled);

/** Nobody waits longer than half a minute. */
async function until<Found>(name: Name, look: () => Found | undefined): Promise<Found> {
  for (let waited = 0; waited < 30_000; waited += 100) {
    await pass(100);
    const found = look();
    if (found) return found;
  }
  const texts = screen.queryAllByText(/./).map(({ children }) => children.join(''));
  throw new Error(`"${name}" never appears among: ${texts.join(' | ')}`);
}

export const see = (name: Name) => until(name, () => find(name));

/** Presses what can be pressed, once it has come to its place. */
export async function press(name: Name) {
  await see(name);
  await pass(500);
  await user.press(await until(name, () => [find(name)].find((found) => found && isUsable(found))));
}

export async function fill(name: string, text: string) {
  await user.type(await see(name), text);
}

/** Picks an entry of a searchable list. */
export async function choose(name: string, choice: string) {
  await press(name);
  await fill('.+:search', choice);
  const row = await until(choice, () =>
    screen.queryAllByTestId(/:.+:scroll\//).find((entry) => within(entry).queryByText(choice)),
  );
  await user.press(row);
}

/** So many days from now. A number below zero lies in the past. */
export const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000);

/** In the phone's own calendar, which an iPhone shows as wheels over the page. */
export async function pickDay(name: string, day: Date) {
  answers.day = day;
  await press(name);
  if (Platform.OS === 'ios') await press('Tamam');
}

/** For what asks at the foot of the screen what to do. On an iPhone the system asks. */
export async function pressAndPick(name: string, choice: string) {
  answers.choice = choice;
  await press(name);
  if (Platform.OS === 'android') await press(choice);
}

/** Pulls the row in which this stands to its middle. */
export async function pullRow(name: string) {
  let row: TestInstance | null = await see(name);
  while (row && !row.props.horizontal) row = row.parent;
  if (!row) throw new Error(`"${name}" stands in no row`);
  await user.scrollTo(row, {
    x: 2500,
    contentSize: { width: 5000, height: 300 },
    layoutMeasurement: { width: 390, height: 300 },
  });
}

export async function openFromMenu(row: string) {
  await press('Menü');
  await pass(500);
  // It is only an animation that tells that the menu is no longer hidden.
  await user.press(screen.getByText(row, { includeHiddenElements: true }));
}

/** Swipes back from what stands there. A page that takes no swipe leaves it to what lies around it. */
export async function swipeBack(name: Name) {
  let card: TestInstance | null = await see(name);
  await pass(500);
  while (card && !(card.props.handlerType === 'PanGestureHandler' && card.props.enabled)) {
    card = card.parent;
  }
  const { handlerTag, onGestureHandlerStateChange: tell } = card?.props ?? {};
  const end = { handlerTag, state: 5, oldState: 4, translationX: 300, velocityX: 900 };
  await act(async () => tell?.({ nativeEvent: end }));
  await pass(500);
}

/** The link of a message: `followLink('/kasko')` */
export async function followLink(path: string) {
  const url = `https://${settings.linkHosts[0]}${path}`;
  links.last = url;
  const { calls, results } = jest.mocked(Linking.addEventListener).mock;
  const listening = calls.filter((_, at) => results[at]?.value.remove.mock.calls.length === 0);
  await act(async () => {
    for (const [event, follow] of listening) {
      if (event === 'url') follow({ url });
    }
  });
}

/** Ayşe Yılmaz has policies of every group, and cards to pay with. */
export async function signIn() {
  await press('Onboarding:skip');
  await press('Giriş Yap');
  await fill('LogIn:tckn', '11111111110');
  await fill('LogIn:phoneNumber', '5301111111');
  await press('LogIn:login');
  await enterCode();
  await see('Home:policyCard/0');
}

export async function enterCode() {
  await fill('OTP:otpPassword', '123456');
  await press('OTP:continueButton');
}

/** Pays with a stored card, as far as the page of the bank. */
export async function pay() {
  // Each area has a payment screen of its own.
  for (const control of ['creditCard/0', 'privacyCheckBox', 'salesCheckBox', 'payButton']) {
    await press(`\\w*Payment\\w*:${control}`);
  }
  await see('Banka');
}
