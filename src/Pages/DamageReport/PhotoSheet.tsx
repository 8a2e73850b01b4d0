/*
 * Offers the camera and the library as two sources for a photo and hands the result to the caller.
 * Both actions run through `pick`, which differs only in the controller method it calls.
 */
import { ActionSheet } from '../../Components/ActionSheet';
import { useIdentifier } from '../../Components/useIdentifier';
import { ImagePickerController } from '../../controllers/imagePickerControllers';
import type { PickedPhoto } from '../../platform/imagePicker';

interface PhotoSheetProps {
  isOpen: boolean;
  title: string;
  onClose: () => void;
  /**
   * Called at most once per choice, and only with a photo that really exists. A failed or empty
   * pick is not reported.
   */
  onPick: (photo: PickedPhoto) => void;
}

/** Takes one photo with the camera or from the library. */
export function PhotoSheet({ isOpen, title, onClose, onPick }: PhotoSheetProps) {
  const identify = useIdentifier();
  // The source is the name of the controller method itself, so the type must list exactly the
  // methods that may be called this way.
  const pick = async (source: 'pickImageFromCamera' | 'pickImageFromLibrary') => {
    // A photo that was not taken leaves everything as it was.
    const answer = await new ImagePickerController()[source]().catch(() => undefined);
    // Only the first asset counts. A rejected pick leaves `answer` undefined and an empty list has
    // no first entry, so both end here without a photo.
    const photo = answer?.assets[0];
    if (photo) onPick(photo);
  };
  return (
    <ActionSheet
      {...identify('photoOptions')}
      isOpen={isOpen}
      title={title}
      actions={[
        { label: 'Fotoğraf Çek', onPress: () => pick('pickImageFromCamera') },
        { label: 'Galeriden Seç', onPress: () => pick('pickImageFromLibrary') },
      ]}
      cancel="İptal"
      onClose={onClose}
    />
  );
}
