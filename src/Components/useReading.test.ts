/*
 * Checks `useReading` with questions that are answered by hand. `read` puts each one in `asked`
 * with its own way to succeed or fail, so a test decides which answer comes first. `open` renders
 * the hook and reduces what it gives to one list: the state, then the items of the answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAuth } from '../stores';
import { useReading } from './useReading';

/** The questions that have been asked, in their order, to be answered one by one. */
let asked: {
  about: string;
  answer: (found: string[]) => Promise<void>;
  fail: () => Promise<void>;
}[];

const read = (about: string) =>
  new Promise<string[]>((resolve, reject) => {
    asked.push({
      about,
      answer: (found) => act(async () => resolve(found)),
      fail: () => act(async () => reject()),
    });
  });

async function open(first: string, start?: string[]) {
  const { result, rerender } = await renderHook(
    ({ about }: { about: string }) => useReading(() => read(about), about, start),
    { initialProps: { about: first } },
  );
  const shown = () => [result.current.state, ...(result.current.answer ?? [])];
  const askAgain = () =>
    act(async () => {
      // Not returned: `again` ends only with its answer, which the test gives later, so `act`
      // would wait for ever.
      result.current.again();
    });
  return { shown, askAgain, choose: (about: string) => rerender({ about }) };
}

beforeEach(() => {
  asked = [];
});

test.each([
  ['ready', ['Kasko']],
  ['empty', []],
])('an answer is %s with %j', async (state, found) => {
  const { shown } = await open('A');
  expect(shown()).toEqual(['loading']);
  await asked[0]?.answer(found);
  expect(shown()).toEqual([state, ...found]);
});

test('a failure is no empty list, and can be asked about again', async () => {
  const { askAgain, shown } = await open('A');
  await asked[0]?.fail();
  expect(shown()).toEqual(['failed']);
  await askAgain();
  await asked[1]?.answer(['Kasko']);
  expect(shown()).toEqual(['ready', 'Kasko']);
});

test('what stands on the screen outlives a second question that fails', async () => {
  const { askAgain, shown } = await open('A', ['Kasko']);
  // The start counts as heard about this subject, so the first question is the one that `askAgain`
  // puts.
  expect(asked).toHaveLength(0);
  await askAgain();
  await asked[0]?.fail();
  expect(shown()).toEqual(['ready', 'Kasko']);
});

test('an answer about an earlier choice is dropped, whichever comes first', async () => {
  const { shown, choose } = await open('A');
  await choose('B');
  await asked[1]?.answer(['of B']);
  // By now the wanted subject is that of B, so this answer is dropped before it is stored.
  await asked[0]?.answer(['of A']);
  expect(shown()).toEqual(['ready', 'of B']);

  await choose('C');
  expect(shown()).toEqual(['loading']);
});

test('nothing of a customer is shown to the next one', async () => {
  const { shown } = await open('A');
  // A login changes the session number and with it the subject, so the same 'A' is asked about
  // again, as `asked[1]`.
  await act(async () => useAuth.getState().login('token', 'renewal'));
  await asked[0]?.answer(['of the first']);
  expect(shown()).toEqual(['loading']);
  await asked[1]?.answer(['of the second']);
  expect(shown()).toEqual(['ready', 'of the second']);
});
