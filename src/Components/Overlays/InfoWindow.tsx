/*
 * Shows a titled box of scrolling content in an overlay window, with a cross above the part that
 * scrolls. The caller controls `isOpen`, and both the cross and the window's back handler call
 * `onClose`. `slides` selects the window's motion, the backdrop and the size of the box together.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OverlayWindow } from '../../platform/overlayWindow';
import { Text } from '../Text';
import { type Identifier, region } from '../useIdentifier';
import { CloseButton } from './CloseButton';
import { DialogBox } from './DialogBox';

interface InfoWindowProps extends PropsWithChildren {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Serves twice: as the label of the window and as the heading that scrolls with the content.
   */
  title: string;
  /**
   * Marks the whole safe area, backdrop included, not just the box.
   */
  identifier?: Identifier;
  /** Of the cross. */
  close: Identifier;
  /** Of what scrolls. */
  scroll?: Identifier;
  /** Slides in over a page that stays light. Others fade in, and dim it. */
  slides?: boolean;
}

/** Lies over the page with more than the page has room for. */
export const InfoWindow = ({
  isOpen,
  onClose,
  title,
  identifier,
  close,
  scroll,
  slides = false,
  children,
}: InfoWindowProps) => (
  <OverlayWindow isOpen={isOpen} slides={slides} label={title} onBack={onClose}>
    <SafeAreaView {...region(identifier)} style={[styles.screen, slides && styles.lightScreen]}>
      <DialogBox style={[styles.box, slides && styles.smallBox]}>
        <CloseButton {...close} onPress={onClose} style={styles.cross} />
        <ScrollView
          {...region(scroll)}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <Text typography="h2" color="navyBlue" role="heading" style={styles.title}>
            {title}
          </Text>
          {children}
        </ScrollView>
      </DialogBox>
    </SafeAreaView>
  </OverlayWindow>
);

/**
 * The later style wins, so `smallBox` and `lightScreen` override the defaults when the window
 * slides: on a screen 400 wide the box shrinks from 380 to 320 and gets a height limit.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  lightScreen: { backgroundColor: 'rgba(255,255,255,0.7)' },
  box: { flexShrink: 1, width: '95%', borderRadius: 12 },
  smallBox: { width: '80%', maxHeight: 550 },
  cross: { marginTop: 8, marginRight: 8 },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  title: { marginBottom: 12 },
});
