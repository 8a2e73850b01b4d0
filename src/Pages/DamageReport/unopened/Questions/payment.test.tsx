/*
 * Walks through the payment pages as a customer would, once with a receipt and once without, and
 * checks the amount shown at the end. The pages are opened together, so that moving from one to
 * the next is tested as well. The image picker and the running bar are replaced, and the tests
 * decide themselves which photo is picked and when the bar is full.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { pickFromLibrary } from '../../../../platform/imagePicker';
import { RunningBar } from '../../../../platform/runningBar';
import { openScreens } from '../../../../testing/openScreens';
import { NoReceiptDamageInfo } from '../../Notice/unopened/NoReceiptDamageInfo';
import { BankAccountInfo } from './BankAccountInfo';
import { CostOfDamage } from './CostOfDamage';
import { IsThereReceipt } from './IsThereReceipt';
import { ReceiptInfo } from './ReceiptInfo';

jest.mock('../../../../platform/actionSheet', () => ({}));
jest.mock('../../../../platform/imagePicker');
jest.mock('../../../../platform/runningBar', () => ({ RunningBar: jest.fn(() => null) }));

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
const goOn = () => screen.getByRole('button', { name: 'Devam' });
/**
 * Takes the props of the latest rendering, because an older `onFull` could act on outdated state.
 * If no bar was rendered, nothing is called, and the expectation that follows has to fail.
 */
const fillBar = () => act(() => jest.mocked(RunningBar).mock.lastCall?.[0].onFull());

async function pickReceipt() {
  const photo = { uri: 'file:///fatura.jpg', fileName: 'fatura.jpg', type: '', base64: '' };
  // The answer holds for a single pick, so a second photo needs another call of `pickReceipt`.
  jest.mocked(pickFromLibrary).mockResolvedValueOnce({ assets: [photo] });
  await press('Fotoğraf çek veya yükle');
  await press('Galeriden Seç');
}

beforeEach(() =>
  openScreens({ IsThereReceipt, ReceiptInfo, BankAccountInfo, CostOfDamage, NoReceiptDamageInfo }),
);

test('a repair is paid by its receipt, to the account that the customer adds', async () => {
  await press('Var');
  await pickReceipt();
  // A chosen photo is not enough: the button stays disabled until the bar has filled, and is
  // disabled again once the photo is deleted.
  expect(goOn()).toBeDisabled();
  await fillBar();
  await user.press(screen.getByLabelText('Fotoğrafı sil'));
  expect(goOn()).toBeDisabled();
  await pickReceipt();
  await fillBar();
  await user.press(goOn());

  await fireEvent(screen.getByLabelText(/Fatura Tarihi/), 'change', '2021-05-01');
  await user.type(screen.getByLabelText('Fatura Numarası'), '0077');
  await user.type(screen.getByLabelText('Fatura Tutarı (₺)'), '1.250,50');
  // All three fields are filled by now; what is still missing is the tick in the checkbox.
  expect(goOn()).toBeDisabled();
  await user.press(screen.getByRole('checkbox'));
  await user.press(goOn());

  await press('Yeni Hesap Ekle');
  await user.type(screen.getByLabelText('İsim'), 'Ayşe');
  await user.type(screen.getByLabelText('Soyisim'), 'Yılmaz');
  // These are 23 digits, one short of the 24 that follow "TR" in a Turkish IBAN. Typing adds to
  // what is in the field, so the single "6" below completes it.
  await user.type(screen.getByLabelText('IBAN'), '33000610051978645784132');
  expect(screen.getByRole('button', { name: 'Onayla' })).toBeDisabled();
  await user.type(screen.getByLabelText('IBAN'), '6');
  await press('Onayla');
  expect(screen.getByText('IBAN: TR33 0006 1005 1978 6457 8413 26')).toBeOnTheScreen();
  await press('Onayla');
  expect(screen.getByText('1250.5 ₺')).toBeOnTheScreen();
});

test('without a receipt the customer names the amount, also after he has shown one', async () => {
  await press('Var');
  // The bar is not filled this time. After "Yok" the customer can go on all the same, and is asked
  // for an amount.
  await pickReceipt();
  await press('Yok');
  await user.press(goOn());
  await user.type(screen.getByLabelText('Talep Edilen Tutar (₺)'), 'bin');
  expect(goOn()).toBeDisabled();
  await user.clear(screen.getByLabelText('Talep Edilen Tutar (₺)'));
  await user.type(screen.getByLabelText('Talep Edilen Tutar (₺)'), '900,5');
  await user.press(goOn());
  expect(screen.getByText('900.5 ₺')).toBeOnTheScreen();
});
