/*
 * Presses the button and counts the calls of its handler, first for the two props that affect its
 * look and then for a handler that takes time.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { RadiusButton } from './RadiusButton';

test('only `disabled` makes it pressable, and its state tells so', async () => {
  const pay = jest.fn();
  await render(
    <>
      <RadiusButton disabled innerText="Öde" onPress={pay} />
      <RadiusButton buttonActivity innerText="Devam" onPress={pay} />
    </>,
  );
  // `buttonActivity` lends only the colours, so this press must not reach `pay`.
  await userEvent.press(screen.getByText('Devam'));
  expect(screen.getByRole('button', { name: 'Devam' })).toBeDisabled();
  expect(pay).not.toHaveBeenCalled();

  await userEvent.press(screen.getByText('Öde'));
  expect(screen.getByRole('button', { name: 'Öde' })).toBeEnabled();
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a payment under way cannot be started again, a refused one can', async () => {
  let refuse = () => {};
  // The promise stays open until the test calls `refuse`, which holds the payment under way for as
  // long as needed.
  const pay = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        refuse = resolve;
      }),
  );
  await render(<RadiusButton disabled innerText="Öde" onPress={pay} />);
  await userEvent.press(screen.getByText('Öde'));
  // Falls while the first promise is still open, so it is dropped, not queued: the count stays at
  // 1 after the promise ends, until the next press makes it 2.
  await userEvent.press(screen.getByText('Öde'));
  expect(pay).toHaveBeenCalledTimes(1);

  await act(async () => refuse());
  await userEvent.press(screen.getByText('Öde'));
  expect(pay).toHaveBeenCalledTimes(2);
});
