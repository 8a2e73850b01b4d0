/*
 * Frames the given children as a titled, scrolling card in a window over the page. The caller owns
 * the open state; the cross and the window's way back both report to onClose. The title is both
 * heading and window label.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { DialogBox } from '../../Components/Overlays/DialogBox';
import { Text } from '../../Components/Text';
import type { Identifier } from '../../Components/useIdentifier';
import { OverlayWindow } from '../../platform/overlayWindow';

interface InfoWindowProps extends PropsWithChildren {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /**
   * Goes on the view around the card. It comes from the caller, so that windows with different
   * content can be told apart.
   */
  identifier: Identifier;
  /** Of the cross. */
  close: Identifier;
}

/** Slides in over the page with more than the page has room for. */
export const InfoWindow = ({
  isOpen,
  onClose,
  title,
  identifier,
  close,
  children,
}: InfoWindowProps) => (
  <OverlayWindow isOpen={isOpen} slides label={title} onBack={onClose}>
    <View {...identifier} style={styles.screen}>
      <DialogBox style={styles.box}>
        <CloseButton {...close} onPress={onClose} style={styles.cross} />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Text typography="h2" color="navyBlue" role="heading" style={styles.title}>
            {title}
          </Text>
          {children}
        </ScrollView>
      </DialogBox>
    </View>
  </OverlayWindow>
);

/**
 * Content that would make the card taller than 550 scrolls. With 24 of padding above and below, a
 * window lower than 598 makes the card shrink further. Short content leaves it small, as the
 * scroll view does not grow.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  box: { width: '80%', maxHeight: 550, flexShrink: 1, borderRadius: 12 },
  cross: { marginTop: 8, marginRight: 8 },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  title: { marginBottom: 12 },
});
