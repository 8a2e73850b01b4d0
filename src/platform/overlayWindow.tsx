import type { PropsWithChildren } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useIsInFront } from './screenInFront';

interface OverlayWindowProps extends PropsWithChildren {
  isOpen: boolean;
  /** Also before another screen. Others go and come with the screen that they belong to. */
  staysInFront?: boolean;
  /** What a screen reader calls the window. */
  label?: string;
  /** Slides up like a page. Others fade in. */
  slides?: boolean;
  /** For a content that moves by itself: the window is there and gone at once. */
  isStill?: boolean;
  /** For the back button of phone and browser, which otherwise does nothing here. */
  onBack?: () => void;
  /** For that of the browser alone. */
  onBrowserBack?: () => void;
}

/** A window over the whole app. One that opens later lies above. */
export function OverlayWindow({
  isOpen,
  staysInFront = false,
  label,
  slides = false,
  isStill = false,
  onBack,
  children,
}: OverlayWindowProps) {
  const isInFront = useIsInFront();
  const isShown = isOpen && (isInFront || staysInFront);
  // iOS shows a single modal at a time, while several of these may be open.
  if (Platform.OS === 'ios' && !slides) {
    return isShown ? (
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
        <View accessibilityViewIsModal aria-label={label} style={StyleSheet.absoluteFill}>
          {children}
        </View>
      </FullWindowOverlay>
    ) : null;
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isStill ? 'none' : slides ? 'slide' : 'fade'}
      visible={isShown}
      onRequestClose={onBack}
      aria-label={label}
    >
      {children}
    </Modal>
  );
}
