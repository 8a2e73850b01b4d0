/*
 * Walks through the address form as a customer would: city, district, address, review, note,
 * sending. It then compares the stored request as a whole.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { noArea } from '../../../../stores/areas';
import { useUser } from '../../../../stores/placeholders/useUser';
import { openScreens } from '../../../../testing/openScreens';
import MipAddressFormPage from './MipAddressFormPage';

const user = userEvent.setup();

test('the address in words goes out with the request', async () => {
  const mipRequestToCreate = { requestType: 'Çilingir', location: '', notes: '' };
  // Opening the form page is enough, since the review and success windows are rendered inside it.
  await openScreens({ MipAddressFormPage }, { params: { mipRequestToCreate } });
  const goOn = screen.getByTestId(':continueButton');
  const address = screen.getByTestId(':detailedAddress');
  await user.press(screen.getByTestId(':city'));
  await user.press(screen.getByText('İstanbul'));
  await user.press(screen.getByTestId(':district'));
  await user.press(screen.getByText('Kadıköy'));
  await user.type(address, 'Moda');
  // City and district are chosen by now, so the four letters of 'Moda' are what holds the button
  // back.
  expect(goOn).toBeDisabled();
  // Typing appends, which makes the address 'Moda Cad. 5'.
  await user.type(address, ' Cad. 5');
  await user.press(goOn);
  await user.type(screen.getByPlaceholderText('Notunuzu Yazınız...'), 'Zil bozuk');
  // The label is written with spaces around it; the text query trims them before comparing.
  await user.press(screen.getByText('Talebi İlet'));

  expect(screen.getByText('İşlem Başarıyla Tamamlandı!')).toBeVisible();
  expect(useUser.in(noArea).serviceRequests).toEqual([
    {
      requestType: 'Çilingir',
      location: 'Moda Cad. 5 Kadıköy / İstanbul',
      notes: 'Zil bozuk',
    },
  ]);
});
