import { getColors } from 'react-native-image-colors';

/**
 * The colour that stands out in a picture, kept by key for as long as the app runs. Nothing when the
 * phone finds none.
 */
export async function pictureColor(address: string, key: string): Promise<string | undefined> {
  const colors = await getColors(address, { fallback: '#228B22', cache: true, key });
  return colors.platform === 'ios' ? colors.background : colors.vibrant;
}
