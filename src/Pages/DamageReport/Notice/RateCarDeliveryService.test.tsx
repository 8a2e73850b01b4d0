/*
 * Rates the delivery with several marks in turn, and checks what a change of mark clears and what
 * it keeps.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { openScreens } from '../../../testing/openScreens';
import { RateCarDeliveryService } from './RateCarDeliveryService';

const rate = (mark: number) => userEvent.press(screen.getByLabelText(`${mark} puan`));
const chosen = () => screen.queryAllByRole('checkbox', { checked: true });

test('another mark asks for other reasons, and keeps the note', async () => {
  await openScreens({ RateCarDeliveryService });
  expect(screen.getByRole('button', { name: 'Gönder' })).toBeDisabled();
  // The label counts from one, so '3 puan' is position 2, still below GOOD, and brings up the
  // complaints.
  await rate(3);
  await userEvent.press(screen.getByText('Araç zamanında ulaşmadı.'));
  await userEvent.press(screen.getByText('Servis yetkilisi kabaydı.'));
  expect(chosen()).toHaveLength(2);
  await userEvent.type(screen.getByPlaceholderText('Notunuzu yazınız...'), 'Geç kaldı');

  // Position 3 is the first good mark: praise replaces the complaints, and the note field goes
  // away.
  await rate(4);
  expect(screen.getByText('Araç zamanında ulaştı.')).toBeOnTheScreen();
  expect(screen.queryByPlaceholderText('Notunuzu yazınız...')).toBeNull();
  await rate(2);
  // The complaints are back on the page, but none of them is checked any more.
  expect(chosen()).toEqual([]);
  expect(screen.getByDisplayValue('Geç kaldı')).toBeOnTheScreen();
});
