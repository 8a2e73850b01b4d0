import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

interface PhotoOptions {
  /** In pixels. Larger photos are scaled down. */
  maxWidth: number;
  maxHeight?: number;
  /** From 0 to 1. */
  quality?: number;
  /** How many photos may be taken from the library: one, or any number with 0. */
  selectionLimit?: number;
}

export interface PickedPhoto {
  uri: string;
  fileName: string;
  /** Such as "image/jpeg". */
  type: string;
  /** The content, for an upload. */
  base64: string;
}

export interface PickerAnswer {
  assets: PickedPhoto[];
  didCancel?: boolean;
  errorCode?: 'permission' | 'others';
  errorMessage?: string;
}

export const pickFromLibrary = ({ selectionLimit = 1, ...options }: PhotoOptions) =>
  answerOf(
    launchImageLibraryAsync({
      ...PHOTOS,
      allowsMultipleSelection: selectionLimit !== 1,
      selectionLimit,
    }),
    options,
  );

/** In the browser of a computer, which offers no camera, the customer chooses a file instead. */
export async function takePhoto(options: PhotoOptions): Promise<PickerAnswer> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return { assets: [], errorCode: 'permission' };
  const answer = await answerOf(
    launchCameraAsync({ ...PHOTOS, cameraType: CameraType.back }),
    options,
  );
  // Some phones give all their photos the same name.
  const assets = answer.assets.map((photo) => ({
    ...photo,
    fileName: `${Date.now()}-${photo.fileName}`,
  }));
  return { ...answer, assets };
}

const PHOTOS: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

async function answerOf(
  choice: Promise<ImagePickerResult>,
  options: PhotoOptions,
): Promise<PickerAnswer> {
  try {
    const { canceled, assets } = await choice;
    if (canceled) return { assets: [], didCancel: true };
    return { assets: await Promise.all(assets.map((asset) => prepared(asset, options))) };
  } catch (error) {
    return { assets: [], errorCode: 'others', errorMessage: String(error) };
  }
}

async function prepared(
  { uri, fileName, mimeType }: ImagePickerAsset,
  { maxWidth, maxHeight, quality }: PhotoOptions,
): Promise<PickedPhoto> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const isPng = mimeType === 'image/png';
  const original = ImageManipulator.manipulate(uri, { maxWidth, maxHeight });
  const image = await original.renderAsync();
  const saved = await image.saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: quality,
    base64: true,
  });
  original.release();
  image.release();
  if (!saved.base64) throw new Error('The photo has no content');
  const name = fileName ?? saved.uri.split('/').at(-1) ?? '';
  return {
    uri: saved.uri,
    fileName: name.replace(/\.\w+$/, '') + (isPng ? '.png' : '.jpg'),
    type: isPng ? 'image/png' : 'image/jpeg',
    base64: saved.base64,
  };
}
