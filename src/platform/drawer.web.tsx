import { useDrawerStatus } from '@react-navigation/drawer';
import { type CSSProperties, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type * as phone from './drawer';
import { focusAgain } from './screenTitle.web';

/** The browser's drawer slides by a transition of styles, and tells nothing of its way. */
export const DrawerCard: typeof phone.DrawerCard = ({ style, children }) => {
  const isOpen = useDrawerStatus() === 'open';
  return (
    <div inert={isOpen} style={{ ...card, ...(isOpen && cardBeforeMenu) }}>
      <View style={[styles.content, style]}>{children}</View>
    </div>
  );
};

/** Lies under the card while it is closed, where neither the tab key nor a screen reader may find it. */
export const DrawerMenu: typeof phone.DrawerMenu = ({ children }) => {
  const menu = useRef<HTMLDivElement>(null);
  const isOpen = useDrawerStatus() === 'open';
  useEffect(() => {
    if (!isOpen) return;
    const focusedBefore = document.activeElement;
    menu.current?.focus({ preventScroll: true });
    return () => focusAgain(focusedBefore);
  }, [isOpen]);
  return (
    <div ref={menu} inert={!isOpen} tabIndex={-1} style={filling}>
      {children}
    </div>
  );
};

const filling: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};
const card: CSSProperties = { ...filling, transition: 'transform 0.3s, border-radius 0.3s' };
const cardBeforeMenu: CSSProperties = { borderRadius: 30, transform: 'scale(0.85)' };

const styles = StyleSheet.create({
  content: { flex: 1, overflow: 'hidden', borderRadius: 'inherit' },
});
