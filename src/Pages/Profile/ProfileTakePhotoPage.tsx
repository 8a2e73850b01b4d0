/*
 * Shows the front camera over the whole page with two buttons at the bottom, one to take the photo
 * and one to leave. A taken photo goes to changePhoto, and the page closes without waiting for the
 * upload.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { Camera, type Shutter } from '../../platform/camera';
import { changePhoto } from './changePhoto';

/** The camera beside the screen, for the customer's own photo. */
export function ProfileTakePhotoPage({ navigation }: StackScreenProps<ProfileRoutes, 'TakePhoto'>) {
  const identify = useIdentifier();
  // Null until the camera is mounted, hence the optional call when the photo is taken.
  const shutter = useRef<Shutter>(null);
  const [isReady, setIsReady] = useState(false);

  // Taking a photo needs time, and the customer may have left meanwhile. If he presses cancel
  // first, that call goes back; the later one finds the page out of focus and does nothing, where
  // a second goBack would close the page beneath.
  const leavePage = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // The upload can be left unawaited because changePhoto catches its own failures. If takePhoto
  // rejects, leavePage is skipped and the page stays open.
  const takePicture = async () => {
    try {
      const base64 = isReady && (await shutter.current?.takePhoto());
      // The upload goes on without the page.
      if (base64) changePhoto({ fileName: 'profil.jpg', base64 });
      leavePage();
    } catch {
      // No picture has come of it, and he can try again.
    }
  };

  return (
    <View style={styles.page}>
      <Camera ref={shutter} format="jpeg" facing="front" onReady={() => setIsReady(true)} />
      <SafeAreaView edges={['bottom']} style={styles.controls}>
        <RadiusButton
          {...identify('snap')}
          innerText=" SNAP "
          disabled
          {...white}
          onPress={takePicture}
        />
        <RadiusButton
          {...identify('cancel')}
          innerText=" Cancel "
          disabled
          {...white}
          onPress={leavePage}
        />
      </SafeAreaView>
    </View>
  );
}

const white = { width: 130, backGroundColor: 'white', color: '#2e3a59' };

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
  controls: { flexDirection: 'row', justifyContent: 'center', gap: 20, paddingVertical: 24 },
});
