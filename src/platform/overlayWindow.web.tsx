import { useState } from 'react';
import { Modal } from 'react-native';
import type * as phone from './overlayWindow';
import { useIsInFront } from './screenInFront';
import { WindowFocus } from './windowFocus.web';

export const OverlayWindow: typeof phone.OverlayWindow = ({
  isOpen,
  staysInFront = false,
  label,
  slides = false,
  isStill = false,
  onBack,
  onBrowserBack = onBack,
  children,
}) => {
  const isInFront = useIsInFront();
  const isShown = isOpen && (isInFront || staysInFront);
  // The browser lays modals over each other in the order in which they were drawn first, even if
  // hidden. So this one is drawn from its opening until it has faded away, and no longer.
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    <Modal
      transparent
      animationType={isStill ? 'none' : slides ? 'slide' : 'fade'}
      visible={isShown}
      onRequestClose={onBrowserBack}
      onDismiss={() => setIsDrawn(false)}
      aria-label={label}
      // While it fades away it is no longer there for anybody.
      aria-hidden={!isShown}
    >
      <WindowFocus isOpen={isShown} onBack={onBrowserBack}>
        {children}
      </WindowFocus>
    </Modal>
  );
};
