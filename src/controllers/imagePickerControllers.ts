import { type PickerAnswer, pickFromLibrary, takePhoto } from '../platform/imagePicker';

/** Picks one photo. Fails with "cancel", "error" or "custom button", and shows nothing itself. */
export class ImagePickerController {
  options: {
    title: string;
    takePhotoButtonTitle: string;
    chooseFromLibraryButtonTitle: string;
    /** In pixels. Larger photos are scaled down. */
    maxWidth: number;
    /** 0 lets the customer take any number of photos from the library. */
    selectionLimit?: number;
    quality?: number;
  } = {
    title: 'Fotoğraf Seçimi',
    takePhotoButtonTitle: 'Resim Çek',
    chooseFromLibraryButtonTitle: 'Kütüphaneden Seç',
    maxWidth: 600,
  };

  pickImageFromLibrary = () => pickFromLibrary(this.options).then(picked);

  pickImageFromCamera = () => takePhoto(this.options).then(picked);
}

/** Picks any number of photos from the library, or one from the camera. */
export class ImagePickerMultiSelectController extends ImagePickerController {
  override options = { ...new ImagePickerController().options, selectionLimit: 0, quality: 0.5 };
}

async function picked(answer: PickerAnswer): Promise<PickerAnswer> {
  if (answer.didCancel) return Promise.reject('cancel');
  if (answer.errorMessage) return Promise.reject('error');
  if (answer.errorCode) return Promise.reject('custom button');
  return answer;
}
