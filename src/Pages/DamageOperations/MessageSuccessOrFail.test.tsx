import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { TestStack } from '../../testing/TestStack';
import MessageSuccessOrFail from './MessageSuccessOrFail';

test.each([
  [{ success: true, issueId: 452 }, '452 numaralı bildiriminiz başarıyla oluşturulmuştur.'],
  [{ success: false }, 'İşleminizi şuan gerçekleştiremiyoruz. Lütfen daha sonra tekrar deneyiniz.'],
  [{ success: false, issueId: 7, message: 'Dosya okunamadı.' }, '7 Dosya okunamadı.'],
])('%j reads "%s"', async (params, text) => {
  await render(
    <NavigationContainer>
      <TestStack.Navigator>
        <TestStack.Screen name="Result" component={MessageSuccessOrFail} initialParams={params} />
      </TestStack.Navigator>
    </NavigationContainer>,
  );
  expect(
    screen.getByText(params.success ? 'İşlem Başarıyla Tamamlandı!' : 'İşlem Başarısız Oldu!'),
  ).toBeVisible();
  expect(screen.getByText(text)).toBeVisible();
});
