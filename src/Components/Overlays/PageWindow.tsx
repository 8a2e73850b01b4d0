import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { OverlayWindow } from '../../platform/overlayWindow';
import { GuidedForm } from '../GuidedForm';
import type { Identifier } from '../useIdentifier';
import { CloseButton } from './CloseButton';

interface PageWindowProps extends PropsWithChildren {
  isOpen: boolean;
  /** What a screen reader calls the window. */
  label: string;
  onClose: () => void;
  /** Of the cross. */
  close?: Partial<Identifier>;
}

/** Slides up and fills the screen like a page, with a cross in the place of a header. */
export const PageWindow = ({ isOpen, label, onClose, close, children }: PageWindowProps) => (
  <OverlayWindow isOpen={isOpen} slides label={label} onBack={onClose}>
    <SafeAreaView style={styles.page}>
      <CloseButton {...close} onPress={onClose} style={styles.cross} />
      <GuidedForm>{children}</GuidedForm>
    </SafeAreaView>
  </OverlayWindow>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  cross: { marginVertical: 8, marginRight: 12 },
});
