/*
 * Shows its children on a white page that slides in over the app. The caller holds the open state,
 * and the cross and the window's back handler both report through `onClose`.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayWindow } from '../../platform/overlayWindow';
import { CloseButton } from './CloseButton';

interface DocumentWindowProps extends PropsWithChildren {
  isOpen: boolean;
  onClose: () => void;
}

/** Fills the screen with a document, below a cross. */
export function DocumentWindow({ isOpen, onClose, children }: DocumentWindowProps) {
  // Only the top inset is padded, so the document itself may run to the lower edge.
  const { top } = useSafeAreaInsets();
  return (
    <OverlayWindow isOpen={isOpen} label="Belge" slides onBack={onClose}>
      <View style={[styles.page, { paddingTop: top }]}>
        <CloseButton onPress={onClose} style={styles.cross} />
        {children}
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  cross: { marginVertical: 8, marginRight: 12 },
});
