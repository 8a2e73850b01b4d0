/*
 * Places a dialog card in an overlay window on a half-transparent black backdrop. The caller owns
 * `isOpen`; the cross and the window's back handler both call `onClose`, and a pressed button runs
 * only its own action.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayWindow } from '../../platform/overlayWindow';
import { type Identifier, region } from '../useIdentifier';
import { DialogCard } from './DialogCard';
import { ToastComponent } from './ToastComponent';

/**
 * These three are fixed below: on a phone 400 wide, the factor 0.85 makes the card 340 wide.
 */
interface DialogWindowProps
  extends Omit<ComponentProps<typeof DialogCard>, 'width' | 'top' | 'onButton'> {
  isOpen: boolean;
  identifier?: Identifier;
  staysInFront?: boolean;
}

/** What a screen asks by itself, over the dimmed screen. Its buttons do not close it. */
export const DialogWindow = ({ isOpen, identifier, staysInFront, ...card }: DialogWindowProps) => (
  <OverlayWindow
    isOpen={isOpen}
    staysInFront={staysInFront}
    label={card.title}
    onBack={card.onClose}
  >
    <ToastComponent />
    <View {...region(identifier)} style={styles.backdrop}>
      <DialogCard {...card} width={0.85} top={0.6} onButton={(button) => button?.action()} />
    </View>
  </OverlayWindow>
);

const styles = StyleSheet.create({ backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' } });
