/*
 * Presses the controls of an open modal and checks which of them ask the caller to close it. The
 * modal stays drawn throughout, since `visible` is fixed here and the callback is a mock.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { WarningModal } from './WarningModal';

const setIsVisible = jest.fn();
const onCrossPress = jest.fn();

// Both tests share the mocks: without this, the close asked for in the first would fail the
// second.
beforeEach(() => jest.clearAllMocks());

test('only the cross closes it', async () => {
  await render(
    <WarningModal
      visible
      setIsVisible={setIsVisible}
      buttonText="Tamam"
      backToMainPage="Geri"
      testID="Home:warningModal/1:"
    />,
  );
  await userEvent.press(screen.getByTestId('Home:warningModal/1:ProceedButton'));
  await userEvent.press(screen.getByTestId('Home:warningModal/1:BackButton'));
  expect(setIsVisible).not.toHaveBeenCalled();
  await userEvent.press(screen.getByTestId('Home:warningModal/1:Close'));
  expect(setIsVisible).toHaveBeenCalledWith(false);
});

// The part's name is appended to the test ID as it is: "warning" gives "warningClose".
test('with `hideCross` the cross reports its press and the modal stays', async () => {
  await render(
    <WarningModal visible hideCross {...{ setIsVisible, onCrossPress }} testID="warning" />,
  );
  await userEvent.press(screen.getByTestId('warningClose'));
  expect(onCrossPress).toHaveBeenCalledTimes(1);
  expect(setIsVisible).not.toHaveBeenCalled();
});
