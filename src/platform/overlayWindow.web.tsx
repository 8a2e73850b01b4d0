import { useState } from 'react';
import { Modal } from 'react-native';
import type * as phone from './overlayWindow';

export const OverlayWindow: typeof phone.OverlayWindow = ({
  isOpen,
  label,
  slides = false,
  onBack,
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
      animationType={slides ? 'slide' : 'fade'}
      visible={isOpen}
      onRequestClose={onBack}
      onDismiss={() => setIsDrawn(false)}
      aria-label={label}
    >
      {children}
    </Modal>
  );
};
