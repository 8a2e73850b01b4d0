/*
 * Opens the result page on a test stack with one set of route parameters at a time. Each row pairs
 * them with the sentence expected below the title, while `success` alone decides which title must
 * be visible.
 */
import { screen } from '@testing-library/react-native';
import { openScreens } from '../../testing/openScreens';
import MessageSuccessOrFail from './MessageSuccessOrFail';

test.each([
  [{ success: true, issueId: 452 }, '452 numaralı bildiriminiz başarıyla oluşturulmuştur.'],
  [{ success: false }, 'İşleminizi şuan gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz.'],
  [{ success: false, issueId: 7, message: 'Dosya okunamadı.' }, '7 Dosya okunamadı.'],
])('%j reads "%s"', async (params, text) => {
  await openScreens({ Result: MessageSuccessOrFail }, { params });
  expect(
    screen.getByText(params.success ? 'İşlem Başarıyla Tamamlandı!' : 'İşlem Başarısız Oldu!'),
  ).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
});
