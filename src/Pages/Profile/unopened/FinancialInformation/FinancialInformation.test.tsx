/*
 * Walks through the pages as a customer would, from the menu through the entry form to the list,
 * with the real screens in one navigator. The entries expected at the end come from the samples,
 * not from what was typed.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreens } from '../../../../testing/openScreens';
import { AddNewFinancalOption } from './AddNewFinancalOption';
import { FinancalInformationsMainPage } from './FinancalInformationsMainPage';
import { ListFinancalOption } from './ListFinancalOption';

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
const fill = (control: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`:${control}`), text);

const open = () =>
  openScreens({ FinancalInformationsMainPage, AddNewFinancalOption, ListFinancalOption });

test('a whole IBAN with a name leads to the accounts, and one that is deleted there is gone', async () => {
  await open();
  await press('IBAN Bilgilerim');
  await fill('ibanName', 'Maaş');
  await fill('iban', 'TR33 0006 1005 1978 6457 8413 2');
  // Without its spaces this IBAN has 25 characters, one short of the full 26, so saving stays
  // disabled. A press then brings up the request to check the fields.
  expect(screen.getByTestId(':save')).toBeDisabled();
  await press('KAYDET');
  expect(screen.getByRole('alert')).toHaveTextContent('Lütfen kontrol ediniz.');
  await fill('iban', 'TR33 0006 1005 1978 6457 8413 26');
  await press('KAYDET');

  // Entry 2 is the one named "deneme"; "aaa" is entry 3 and has to stay.
  await user.press(await screen.findByTestId(':trash/2'));
  await press('Evet');
  await waitFor(() => expect(screen.queryByText('deneme')).toBeNull());
  expect(screen.getByText('aaa')).toBeOnTheScreen();

  // Nothing that was typed is left in the app.
  await press('+ Yeni IBAN Ekle');
  expect(screen.getByTestId(':iban')).toHaveDisplayValue('TR');
});

test('a card needs its security code', async () => {
  await open();
  await press('Banka Kartlarım');
  await fill('name', 'Ayşe');
  await fill('surname', 'Yılmaz');
  await fill('cardNumber', '4111111111111111');
  await fill('cardExpiry', '12/2099');
  await fill('cardCVC', '12');
  expect(screen.getByTestId(':save')).toBeDisabled();
  await fill('cardCVC', '123');
  await press('KAYDET');
  // Both sample cards end in 42, hence two matches. The typed number ends in 11.
  expect(await screen.findAllByText('**** **** **** **42')).toHaveLength(2);
});
