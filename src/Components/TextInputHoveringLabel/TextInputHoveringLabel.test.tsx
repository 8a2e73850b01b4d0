/*
 * Renders the field in several of its kinds and checks what the customer sees and what the form is
 * told. Elements are found by testID; the rows of a list add ":scroll/" and their index to that of
 * the field. Faults, rings and reports are checked after the events that should bring them about
 * or hold them back.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TextInputHoveringLabel } from '.';

const fault = 'Hatalı Telefon Numarası';
/**
 * The error stays the same in every render, so the steps below differ only in whether it is shown.
 */
const field = (props: { value?: string; isCheckedLive?: boolean }) => (
  <TextInputHoveringLabel
    label="Cep Telefonu"
    onChangeText={() => {}}
    error={fault}
    testID="phone"
    {...props}
  />
);

test('a fault of what was typed shows when the customer has left the field, or live', async () => {
  const { rerender } = await render(field({ value: '' }));
  expect(screen.queryByText(fault)).toBeNull();

  // Without a maxLength the field never counts as full, so "53" keeps its fault back for as long
  // as the focus stays.
  await fireEvent(screen.getByTestId('phone'), 'focus');
  await rerender(field({ value: '53' }));
  expect(screen.queryByText(fault)).toBeNull();

  await rerender(field({ value: '53', isCheckedLive: true }));
  expect(screen.getByRole('alert')).toHaveTextContent(fault);

  // The live check is switched off again, so that only the blur can bring the fault.
  await rerender(field({ value: '53' }));
  await fireEvent(screen.getByTestId('phone'), 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent(fault);
});

const jobs = [
  { key: 'E1', value: 'Mühendis' },
  { key: 'E2', value: 'Öğretmen' },
];

test('a list reports the text, then the whole item, and remembers it while no value is given', async () => {
  // One mock serves both callbacks, so its list of calls also proves their order.
  const reports = jest.fn();
  await render(
    <TextInputHoveringLabel
      inputType="searchable"
      label="Meslek"
      data={jobs}
      onChangeText={reports}
      onChangeData={reports}
      testID="job"
    />,
  );
  await userEvent.press(screen.getByTestId('job'));
  await userEvent.press(screen.getByTestId('job:scroll/1'));
  expect(reports.mock.calls).toEqual([['Öğretmen'], [jobs[1]]]);
  expect(screen.getByTestId('job')).toHaveTextContent('Öğretmen');
});

// Each row holds the kind, the value before, the text typed and what is reported. "111111111105"
// is one sign longer than its value and has twelve digits, so it is dropped; "x11111111110" is
// dropped because its digits are unchanged. A paste is cut instead: "0216 555 00 00" ends as the
// ten digits "0216555000".
test.each([
  ['phone', '', '+90 530 111 11 11', ['5301111111']],
  ['phone', '5301111111', '53011111112', []],
  ['phone', '5301111111', '0216 555 00 00', ['0216555000']],
  // Known, but not to everybody: whoever changes it begins anew.
  ['phone', '53******11', '53*****11', ['5311']],
  ['digits', '', ' 111 111 111 10', ['11111111110']],
  ['digits', '11111111110', '111111111105', []],
  ['digits', '11111111110', 'x11111111110', []],
  ['digits', '11111111110', '1111111111', ['1111111111']],
] as const)(
  'a field for a %s with "%s" takes "%s" for %j',
  async (inputType, value, typed, reported) => {
    const onChangeText = jest.fn();
    await render(
      <TextInputHoveringLabel
        inputType={inputType}
        label="Numara"
        value={value}
        maxLength={11}
        onChangeText={onChangeText}
        testID="number"
      />,
    );
    await fireEvent.changeText(screen.getByTestId('number'), typed);
    // Every report has one argument, so the flattened calls are the reported texts, and an empty
    // list means silence.
    expect(onChangeText.mock.calls.flat()).toEqual(reported);
  },
);

/** Whether the field stands out as the one that the customer is in. */
function isRinged(testID: string) {
  // The ring is a boxShadow on the element or something around it, so the search climbs until it
  // finds one or runs out of parents.
  let part: ReturnType<typeof screen.getByTestId> | null = screen.getByTestId(testID);
  while (part && !StyleSheet.flatten(part.props.style)?.boxShadow) part = part.parent;
  return part !== null;
}

test('a ring shows the field that is typed in, and the one whose list is open', async () => {
  await render(
    <>
      {field({ value: '' })}
      <TextInputHoveringLabel
        inputType="searchable"
        label="Meslek"
        data={jobs}
        onChangeText={() => {}}
        testID="job"
      />
    </>,
  );
  // Asks both fields each time, so a ring left behind on the other one fails the test.
  const ringed = () => ['phone', 'job'].filter(isRinged);
  expect(ringed()).toEqual([]);
  await fireEvent(screen.getByTestId('phone'), 'focus');
  expect(ringed()).toEqual(['phone']);
  await fireEvent(screen.getByTestId('phone'), 'blur');
  await userEvent.press(screen.getByTestId('job'));
  expect(ringed()).toEqual(['job']);
  // A choice closes the list, and the same state draws the ring.
  await userEvent.press(screen.getByTestId('job:scroll/0'));
  expect(ringed()).toEqual([]);
});

// While loading, the press is taken but opens nothing; a disabled field does not take it at all.
test.each([{ loading: true }, { forceDisabled: true }])('%j keeps a list closed', async (state) => {
  await render(
    <TextInputHoveringLabel
      {...state}
      inputType="searchable"
      label="Meslek"
      data={jobs}
      onChangeText={() => {}}
      testID="job"
    />,
  );
  await userEvent.press(screen.getByTestId('job'));
  expect(screen.queryByText('Mühendis')).toBeNull();
});

test('an empty birth date begins where most customers are', async () => {
  const onChangeText = jest.fn();
  await render(
    <TextInputHoveringLabel
      inputType="dateTimePicker"
      isBirthDate
      label="Doğum Tarihi"
      value=""
      onChangeText={onChangeText}
      testID="birthDate"
    />,
  );
  await userEvent.press(screen.getByTestId('birthDate'));
  // Nothing is turned before this press, so the starting day itself, 1985-01-01, is reported in
  // the form's own writing.
  await userEvent.press(screen.getByText('Seç'));
  expect(onChangeText).toHaveBeenCalledWith('01/01/1985');
});
