/*
 * Shows the customer's avatar and name as one button that opens a sheet with two ways to a new
 * photo. The camera way asks for permission and leaves the rest to the parent through onTakePhoto.
 * The gallery way picks a picture here and hands it to changePhoto, which uploads it and updates
 * the contact store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheet } from '../../Components/ActionSheet';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { UserAvatar } from '../../Components/UserAvatar';
import { useIdentifier } from '../../Components/useIdentifier';
import { checkCameraPermission, requestCameraPermission } from '../../controllers/permissions';
import { pickFromLibrary } from '../../platform/imagePicker';
import { withoutFailing } from '../../platform/withoutFailing';
import { useContact } from '../../stores';
import { useColors } from '../../theme';
import { changePhoto } from './changePhoto';

/**
 * Asks the picker for a reduced picture, at most 900 by 900, which keeps the upload small. The
 * camera way does not use these.
 */
const options = { maxWidth: 900, maxHeight: 900, quality: 0.5 };

/** The customer's photo, which he changes with a press on it, and his name. */
export function ProfilePhoto({ onTakePhoto }: { onTakePhoto: () => void }) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const { name, lastName } = useContact();
  // Whether the sheet is open; a press on the avatar sets it, and the sheet's onClose clears it.
  const [isChanging, setIsChanging] = useState(false);

  // The camera page is opened last, so a refusal of the permission, which rejects, never reaches
  // onTakePhoto.
  const openCamera = () =>
    withoutFailing(async () => {
      // The customer is asked only when the check rejects; with the permission already given the
      // request is skipped.
      await checkCameraPermission().catch(requestCameraPermission);
      onTakePhoto();
    });

  const onGalleryPress = async () => {
    const { assets } = await pickFromLibrary(options);
    // When nothing has been picked the list has no first entry, and the old photo stays.
    if (assets[0]) await changePhoto(assets[0]);
  };

  return (
    <>
      <PressableOpacity
        {...identify('avatar')}
        onPress={() => setIsChanging(true)}
        style={styles.customer}
      >
        <View>
          <UserAvatar size={76} />
          <View style={[styles.sign, { backgroundColor: primary }]}>
            <Icon name="Edit" size={14} color="white" strokeWidth={30} />
          </View>
        </View>
        <Text typography="h1Small" color="darkGreyBlue" style={styles.name}>
          {`${name} ${lastName}`}
        </Text>
      </PressableOpacity>
      <ActionSheet
        {...identify('avatarPhotoActionOptions')}
        isOpen={isChanging}
        title="Profil fotoğrafınızı yükleyebilirsiniz."
        actions={[
          { label: 'Fotoğraf Çek', onPress: openCamera },
          { label: 'Galeriden Seç', onPress: onGalleryPress },
        ]}
        cancel="Cancel"
        onClose={() => setIsChanging(false)}
      />
    </>
  );
}

/**
 * The edit sign is 24 wide and high with a radius of 12, half of that, which makes it a circle. It
 * is placed against the view around the avatar, not the whole row, so it sits on the avatar's
 * lower right corner.
 */
const styles = StyleSheet.create({
  customer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  sign: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'white',
    borderRadius: 12,
  },
  name: { flex: 1 },
});
