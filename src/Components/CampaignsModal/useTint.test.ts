/*
 * Checks that useTint falls back to its second argument when reading the icon's pixels fails.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { picturePixels } from '../../platform/picturePixels';
import { useTint } from './useTint';

jest.mock('../../platform/picturePixels');

test('a campaign whose icon cannot be read gets the colour that its place needs', async () => {
  jest.mocked(picturePixels).mockRejectedValue(new Error('Not allowed'));
  const campaign = { iconUrl: 'https://example/icon.png', header: 'Kasko' };
  const { result } = await renderHook(() => useTint(campaign, '#228B22'));
  // The first render has no tint yet, since the fallback is set only once the rejection is caught.
  await waitFor(() => expect(result.current).toBe('#228B22'));
});
