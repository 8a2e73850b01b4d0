import { ActionSheet } from '../../../Components/ActionSheet';
import { useIdentifier } from '../../../Components/useIdentifier';
import {
  ImagePickerController,
  ImagePickerMultiSelectController,
} from '../../../controllers/imagePickerControllers';
import type { PickedPhoto } from '../../../platform/imagePicker';

interface PhotoSheetProps {
  isOpen: boolean;
  title: string;
  onClose: () => void;
  /** The library gives any number of photos at a time, not one. */
  takesSeveral?: boolean;
  onPick: (photo: PickedPhoto, ...others: PickedPhoto[]) => void;
}

/** Takes photos with the camera or from the library. */
export function PhotoSheet({
  isOpen,
  title,
  takesSeveral = false,
  onClose,
  onPick,
}: PhotoSheetProps) {
  const identify = useIdentifier();
  const pick = async (source: 'pickImageFromCamera' | 'pickImageFromLibrary') => {
    const picker = new (takesSeveral ? ImagePickerMultiSelectController : ImagePickerController)();
    // A photo that was not taken leaves everything as it was.
    const answer = await picker[source]().catch(() => undefined);
    const [photo, ...others] = answer?.assets ?? [];
    if (photo) onPick(photo, ...others);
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
