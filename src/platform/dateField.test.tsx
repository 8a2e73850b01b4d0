/*
 * Drives the phone's date field through its wheels, with the native picker mocked. The tests open
 * the field, read the props that the picker was last rendered with, turn the wheels by calling its
 * change handler, and press Tamam to see which text is reported.
 */
import DateTimePicker from '@react-native-community/datetimepicker';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { ComponentType } from 'react';
import type { DateFieldProps } from './dateField';

jest.mock('@react-native-community/datetimepicker', () => jest.fn(() => null));
/**
 * The extension names the phone's file outright, so no platform's variant can take its place.
 */
const { DateField } = jest.requireActual<{ DateField: ComponentType<DateFieldProps> }>(
  './dateField.tsx',
);

const FORMATS = { date: 'YYYY-MM-DD', time: 'HH:mm' };
type Mode = keyof typeof FORMATS;

/** Before September 2016, a phone in Turkey shows an hour less than its JavaScript engine. */
const hoursBehind = (date: dayjs.Dayjs) => (date.isBefore('2016-09-07') ? 1 : 0);

/**
 * The last call holds the props of the latest render, so it must be read anew after each turn.
 */
const wheels = () => {
  const props = jest.mocked(DateTimePicker).mock.lastCall?.[0];
  if (!props) throw new Error('The dialog has not opened');
  return props;
};
/**
 * 1985-12-05 is handed over as noon and reads 11:00 here, still the same day; midnight would read
 * as the 4th.
 */
function shown(mode: Mode) {
  const date = dayjs(wheels().value);
  return date.subtract(hoursBehind(date), 'hour').format(FORMATS[mode]);
}
const turnBy = (count: number, unit: 'day' | 'hour') =>
  act(() =>
    wheels().onValueChange?.(
      { nativeEvent: { timestamp: 0, utcOffset: 0 } },
      dayjs(wheels().value).add(count, unit).toDate(),
    ),
  );

const user = userEvent.setup();
async function open(field: Partial<DateFieldProps> & { mode: Mode; value: string }) {
  const onChange = jest.fn();
  await render(
    <DateField
      {...field}
      label="Tarih"
      onChange={onChange}
      onFocusChange={() => {}}
      testID="field"
    />,
  );
  await user.press(screen.getByTestId('field'));
  await screen.findByText('Tamam');
  return onChange;
}

test.each([
  ['date', '1985-12-05', '1985-12-06', 'day'],
  ['date', '2026-07-01', '2026-07-02', 'day'],
  ['time', '10:30', '11:30', 'hour'],
] as const)(
  'the %s %s is the one that the phone shows, and so is the next',
  async (mode, value, next, unit) => {
    const onChange = await open({ mode, value });
    expect(shown(mode)).toBe(value);
    await turnBy(1, unit);
    expect(shown(mode)).toBe(next);
    await user.press(screen.getByText('Tamam'));
    expect(onChange).toHaveBeenCalledWith(next);
  },
);

// With nothing chosen, today lies past the maximum and is brought back to it, while a begin within
// the limits is kept.
test.each([
  [{ max: '2020-03-01' }, '2020-03-01'],
  [{ max: '2020-03-01', begin: '1985-01-01' }, '1985-01-01'],
])(
  'who leaves the wheels as they stand with %j gets the day that they show',
  async (field, day) => {
    const onChange = await open({ mode: 'date', value: '', ...field });
    await user.press(screen.getByText('Tamam'));
    expect(onChange).toHaveBeenCalledWith(day);
  },
);

test('an empty time begins with the moment at which its wheels come up', async () => {
  jest.useFakeTimers({ advanceTimers: true, now: new Date(2026, 6, 1, 10, 30) });
  await open({ mode: 'time', value: '' });
  await user.press(screen.getByLabelText('Vazgeç'));
  // The clock moves on between two openings, so a time remembered from the first one would still
  // show 10:30.
  jest.setSystemTime(new Date(2026, 6, 1, 11, 45));
  await user.press(screen.getByTestId('field'));
  await waitFor(() => expect(shown('time')).toBe('11:45'));
});
