/*
 * Converts 100 points for a chosen platform and accepts; of the resulting code only the start,
 * VLM-, is checked.
 */
import { choose, fill, openFromMenu, press, see, signIn } from './customer';

test('a customer turns points into a code', async () => {
  await signIn();
  await openFromMenu('Cüzdanım');
  await press('Puan Dönüştür');
  await choose('ConvertPoints:platform', 'Kitapçım');
  await fill('ConvertPoints:point', '100');
  await press('ConvertPoints:continueButton');
  await press('ConvertPoints:convertPointsAccept');
  await see(/^VLM-/);
});
