/*
 * Shows a live camera and returns the photo to the mileage page through the route params. The
 * camera hands out its shutter by a ref, and the capture button calls it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { Camera, type Shutter } from '../../platform/camera';

/** The camera, for the odometer of the car. */
export function TarvoCascoTakeMileagePhoto({
  navigation,
  route,
}: StackScreenProps<TarvoCascoRoutes, 'TarvoCascoTakeMileagePhoto'>) {
  const identify = useIdentifier();
  const shutter = useRef<Shutter>(null);

  const takePhoto = async () => {
    try {
      // While the ref is still null the call yields undefined, and the press does nothing.
      const photo = await shutter.current?.takePhoto();
      // The customer may have gone back while the photo was being taken. A late photo must not
      // move him from the page he is on by then.
      if (photo && navigation.isFocused()) {
        // Returns to the mileage page below instead of stacking a second one. The params given
        // here replace the old ones, so the car has to be sent along with the photo.
        navigation.popTo('TarvoCascoMileage', { ...route.params, photo });
      }
    } catch {
      // The camera is not ready yet, and the customer presses again.
    }
  };

  return (
    <PageContainer noHorizontalPadding edges={['top', 'bottom']}>
      <View style={styles.view}>
        <Camera ref={shutter} format="jpeg" />
      </View>
      <View style={styles.controls}>
        <RadiusButton
          {...identify('back')}
          innerText="GERİ DÖN"
          disabled
          width={150}
          onPress={navigation.goBack}
        />
        <RadiusButton
          {...identify('capturePhoto')}
          innerText="ÇEK"
          disabled
          width={150}
          onPress={takePhoto}
        />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: 'black' },
  controls: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 20 },
});
