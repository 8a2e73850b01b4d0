import { type PropsWithChildren, useEffect, useState } from 'react';
import { Modal, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { Entrance } from './entrance';
import { Presence, useIsLeaving } from './presence';
import { useIsInFront } from './screenInFront';

interface OverlayWindowProps extends PropsWithChildren {
  isOpen: boolean;
  /** Stays when another screen opens. Other windows go and come with the screen that they belong to. */
  staysInFront?: boolean;
  /** What a screen reader calls the window. */
  label?: string;
  /** Slides up like a page. Others fade in. */
  slides?: boolean;
  /** For a content that moves by itself: the window is there and gone at once. */
  isStill?: boolean;
  /** For the back button of phone and browser, which otherwise does nothing here. */
  onBack?: () => void;
  /** For the browser's back button alone. */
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
  const hasTurn = useTurn(isShown && slides);
  const content = (
    <View accessibilityViewIsModal aria-label={label} style={styles.whole}>
      {children}
    </View>
  );
  // iOS shows a single modal at a time, while several of these may be open.
  if (Platform.OS === 'ios' && !slides) {
    if (isStill) return isShown ? <Layer>{content}</Layer> : null;
    return (
      <Presence>
        {isShown && (
          <Layer>
            <Entrance from={{}} style={styles.whole}>
              {content}
            </Entrance>
          </Layer>
        )}
      </Presence>
    );
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isStill ? 'none' : slides ? 'slide' : 'fade'}
      visible={slides ? hasTurn : isShown}
      onRequestClose={onBack}
    >
      {content}
    </Modal>
  );
}

/** Lies over everything else on an iPhone. What is on its way out lets presses through. */
function Layer({ children }: PropsWithChildren) {
  const isLeaving = useIsLeaving();
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
      <View pointerEvents={isLeaving ? 'none' : 'auto'} style={styles.whole}>
        {/* A list in it scrolls by itself, wherever the window was opened from. */}
        <ScrollView.Context value={null}>{children}</ScrollView.Context>
      </View>
    </FullWindowOverlay>
  );
}

/** An iPhone shows no window that slides in while another one is still on its way out. */
const WAY_OUT = Platform.OS === 'ios' ? 600 : 0;
let lastLeft = -WAY_OUT;

/** Whether a window that slides may come in now. */
function useTurn(isWanted: boolean) {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const wait = Math.max(0, lastLeft + WAY_OUT - performance.now());
    const turn = setTimeout(() => setHasTurn(true), wait);
    return () => {
      clearTimeout(turn);
      setHasTurn(false);
      lastLeft = performance.now();
    };
  }, [isWanted]);
  return isWanted && hasTurn;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
