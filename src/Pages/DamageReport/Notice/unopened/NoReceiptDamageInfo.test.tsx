/*
 * Renders the damage summary in a small navigator with its follow-up screen and checks what the
 * customer sees. Each test fills the store first and opens the screens afterwards, so the first
 * render already has the data. One table covers the amount shown for a claim, and one walk-through
 * goes from the checkbox to the created file.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { useVehicleAndHousingStore } from '../../../../stores';
import { noArea } from '../../../../stores/areas';
import { openScreens } from '../../../../testing/openScreens';
import { FileCreated } from '../results';
import { NoReceiptDamageInfo } from './NoReceiptDamageInfo';

const open = () => openScreens({ NoReceiptDamageInfo, FileCreated });

const receipt = { receiptDate: '01/05/2021', receiptNo: 77, receiptAmount: 900.5 };

// The receipt is in the store in all three cases, so the first two also prove that 900.5 stays
// hidden while `isReceipt` is false.
test.each([
  ['a claimed amount', { isReceipt: false, demandAmount: 1250.5 }, ['1250.5 ₺']],
  ['no amount', { isReceipt: false, demandAmount: 0 }, []],
  ['a receipt', { isReceipt: true, demandAmount: 1250.5 }, ['900.5 ₺']],
])('the summary of a damage with %s shows what is to be paid', async (_, damage, expected) => {
  useVehicleAndHousingStore.setIn(noArea, { ...receipt, ...damage });
  await open();
  // `queryAllByText` gives an empty list where nothing matches, which the case without an amount
  // needs; the `getBy` queries would throw.
  expect(screen.queryAllByText(/^[\d.]+ ₺$/).map(({ props }) => props.children)).toEqual(expected);
});

test('with an auto service the customer can ask for another car, and then creates the file', async () => {
  const service = { name: 'Deniz Oto', address: 'Sanayi Mah.', phone: '0232 000 00 00' };
  useVehicleAndHousingStore.setIn(noArea, { selectedAutoService: service });
  await open();
  const box = () => screen.getByRole('checkbox');
  await userEvent.press(box());
  expect(screen.getByText(/^\*İkame aracınız/)).toBeOnTheScreen();

  await userEvent.press(screen.getByText('Onayla'));
  await userEvent.press(screen.getByText('Tamam'));
  expect(screen.getByText('Dosyanız Başarıyla Oluşturuldu!')).toBeOnTheScreen();
});
