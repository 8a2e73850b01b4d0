/**
 * Feeds pairs of presses to the click listener of the browser module and checks whether the second
 * one is stopped. The history's state and the list of dialogs are plain variables here, which the
 * first press may change as a real screen would.
 */
interface Press {
  detail: number;
  pointerType: string;
  timeStamp: number;
}

const history = { state: 0 };
let dialogs: object[] = [];
let listen = (_: Press & { stopPropagation: () => void }) => {};

beforeAll(() => {
  const addEventListener = (_: string, listener: typeof listen) => {
    listen = listener;
  };
  const document = { querySelectorAll: () => dialogs };
  // The fakes must be in place before the module is loaded, as it registers its listener while
  // loading.
  Object.assign(window, { history, document, addEventListener });
  require('./doubleClick.web');
});

const mouse = (detail: number) => ({ detail, pointerType: 'mouse' });
const finger = { detail: 1, pointerType: 'touch' };

const nothing = () => {};
const openScreen = () => {
  history.state += 1;
};
const openDialog = () => {
  dialogs = [{}];
};
const closeScreen = () => {
  history.state -= 1;
};

test.each([
  ['a double click does not reach the screen that it opened', openScreen, mouse(2), 200, false],
  ['a double tap does not reach the screen that it opened', openScreen, finger, 200, false],
  ['a double click does not answer the question that it raised', openDialog, mouse(2), 200, false],
  ['a counter is clicked as fast as one likes', nothing, mouse(2), 200, true],
  ['a counter is tapped as fast as one likes', nothing, finger, 200, true],
  ['what lay under a closed window is tapped at once', closeScreen, finger, 200, true],
  ['another place of the new screen is clicked at once', openScreen, mouse(1), 200, true],
  ['the new screen is tapped as soon as it has been seen', openScreen, finger, 700, true],
])('%s', (_, firstPress, second, pause, counts) => {
  const stopPropagation = jest.fn();
  history.state = 3;
  dialogs = [];
  listen({ ...second, detail: 1, timeStamp: 5000, stopPropagation });
  firstPress();
  // After openScreen the count goes from 3 to 4, so a second click is stopped; after closeScreen
  // it falls to 2, and even a quick tap passes.
  listen({ ...second, timeStamp: 5000 + pause, stopPropagation });
  expect(stopPropagation).toHaveBeenCalledTimes(counts ? 0 : 1);
});
