/*
 * Drives the picker through its search box, its rows and the area beside the sheet, under fake
 * timers that the tests move by hand. The caller's part is played by rerendering with other data
 * or another visible, and a shared mock records what is handed back.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { SearchableSelectPicker } from '.';

const cities = ['Ankara', 'Iğdır', 'İzmir', 'IĞDIR MERKEZ'].map((value) => ({ value }));
/**
 * Without this, the pauses between simulated events would wait on a clock that stands still.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const onDismiss = jest.fn();

const picker = (data = cities, visible = true) => (
  <SearchableSelectPicker
    visible={visible}
    label="İl"
    data={data}
    onDismiss={onDismiss}
    testID="city"
  />
);
/**
 * Keeps the order of the data, so a result can be compared with a plain list.
 */
const shown = (data = cities) =>
  data.map(({ value }) => value).filter((v) => screen.queryByText(v));

// The mock is shared, and the tests compare its full list of calls, so earlier calls have to go.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['ığdır', ['Iğdır', 'IĞDIR MERKEZ']],
  ['IĞDIR', ['Iğdır', 'IĞDIR MERKEZ']],
  ['izm', ['İzmir']],
  ['İZM', ['İzmir']],
  ['igdir', []],
  ['', ['Ankara', 'Iğdır', 'İzmir', 'IĞDIR MERKEZ']],
])('"%s" finds %j', async (search, found) => {
  // For the empty search, a letter that no city contains is typed and then cleared, so the full
  // list has to come back from an empty result.
  await render(picker());
  await user.type(screen.getByTestId('city:search'), search || 'x');
  if (!search) await user.clear(screen.getByTestId('city:search'));
  expect(shown()).toEqual(found);
});

test('an entry without a name is left out', async () => {
  // @ts-expect-error: the back-end may have none.
  await render(picker([{}, ...cities]));
  // Row identifiers count the rows shown: Ankara is row 0 here, although it is at 1 in the data.
  expect(screen.getByTestId('city:scroll/0')).toHaveTextContent('Ankara');
});

test('hands back the pressed item and its place, even when the list has changed meanwhile', async () => {
  const { rerender } = await render(picker());
  const later = [{ value: 'Adana' }, ...cities];
  await rerender(picker(later));
  await user.type(screen.getByTestId('city:search'), 'izmir');
  await user.press(screen.getByTestId('city:scroll/0'));
  await user.press(screen.getByTestId('city:scroll/0'));
  // İzmir is the only match and so row 0, but its place in the later list is 3. The second press
  // adds no call, because the sheet is already leaving.
  expect(onDismiss.mock.calls).toEqual([[cities[2], 3]]);
});

test('a press beside the sheet slides it out first, and the next opening starts afresh', async () => {
  const { rerender } = await render(picker());
  await user.type(screen.getByTestId('city:search'), 'izmir');
  await user.press(screen.getByLabelText('Kapat'));
  await act(async () => jest.advanceTimersByTime(150));
  expect(onDismiss).not.toHaveBeenCalled();
  await act(async () => jest.advanceTimersByTime(50));
  expect(onDismiss.mock.calls).toEqual([[null]]);

  await rerender(picker(cities, false));
  await rerender(picker());
  // The old search would leave one city; all four show that reopening has cleared it.
  expect(shown()).toHaveLength(cities.length);
});

test('opens at the current choice, which is ticked', async () => {
  const plates = Array.from({ length: 81 }, (_, index) => ({ value: String(index + 1) }));
  await render(
    <SearchableSelectPicker
      visible
      label="Plaka"
      data={plates}
      chosen="34"
      onDismiss={onDismiss}
      testID="plate"
    />,
  );
  // "34" is at index 33, and the list opens one row before it, at 32. Row 20 is far enough above
  // not to be rendered.
  expect(screen.getByTestId('plate:scroll/33')).toBeChecked();
  expect(screen.getByTestId('plate:scroll/32')).not.toBeChecked();
  expect(screen.queryByTestId('plate:scroll/20')).toBeNull();
});
