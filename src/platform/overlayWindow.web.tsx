import { useState } from 'react';
import { Modal } from 'react-native';
import type * as phone from './overlayWindow';
import { WindowFocus } from './windowFocus';

export const OverlayWindow: typeof phone.OverlayWindow = ({
  isOpen,
  label,
  slides = false,
  isStill = false,
  onBack,
  onBrowserBack = onBack,
  children,
}) => {
  // The browser lays modals over each other in the order in which they were drawn first, even if
  // hidden. So this one is drawn from its opening until it has faded away, and no longer.
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  if (!isDrawn) return null;
  return (
    <Modal
      transparent
      animationType={isStill ? 'none' : slides ? 'slide' : 'fade'}
      visible={isOpen}
      onRequestClose={onBrowserBack}
      onDismiss={() => setIsDrawn(false)}
      aria-label={label}
      // While it fades away it is no longer there for anybody.
      aria-hidden={!isOpen}
    >
      <WindowFocus isOpen={isOpen} onBack={onBrowserBack}>
        {children}
      </WindowFocus>
    </Modal>
  );
};
