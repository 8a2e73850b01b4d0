/*
 * Covers the app with a looping animation whenever the event bus says that something is loading.
 * The bus drives the visibility, and the util store picks the animation.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { subscribe } from '../../controllers/eventBus';
import { Animation } from '../../platform/animation';
import { OverlayWindow } from '../../platform/overlayWindow';
import { useUtilStore } from '../../stores';

const animations = {
  default: () => import('../../assets/animations/loading.json'),
  tulvarBank: () => import('../../assets/animations/loadingTulvarBank.json'),
};

/** The veil that keeps the app from being touched while it waits. */
export function LoadingModal() {
  const [visible, setVisible] = useState(false);
  const { fromTulvarBank } = useUtilStore();

  // Whatever `subscribe` returns becomes the effect's cleanup. The last value published wins and
  // nothing is counted: true, true, false leaves the veil closed.
  useEffect(() => subscribe('is:loading', setVisible), []);

  return (
    <OverlayWindow isOpen={visible} label="Yükleniyor">
      <View style={styles.veil}>
        <Animation
          source={fromTulvarBank ? animations.tulvarBank : animations.default}
          autoPlay
          loop
          speed={1.3}
          style={styles.animation}
        />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, backgroundColor: 'rgba(255,255,255,0.5)' },
  animation: { flex: 1, transform: [{ scale: 0.8 }] },
});
