import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CloseButton } from '../../../Components/Overlays/CloseButton';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { OverlayWindow } from '../../../platform/overlayWindow';

export interface BankModalProps {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

interface BankModalFrameProps extends BankModalProps, PropsWithChildren {
  picture: 'handshake' | 'puzzles';
  title: string;
  text: string;
}

/** Fills the screen with what the customer has of his tie to the partner bank. */
export function BankModal({
  visible,
  setIsVisible,
  picture,
  title,
  text,
  children,
}: BankModalFrameProps) {
  const identify = useIdentifier();
  const close = () => setIsVisible(false);
  return (
    <OverlayWindow isOpen={visible} slides label={title} onBack={close}>
      <SafeAreaView style={styles.window}>
        <CloseButton {...identify('bankModalClose')} onPress={close} />
        <Picture group="tulvarBank" name={picture} style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          {title}
        </Text>
        <Text typography="text16" color="blueGrey" center style={styles.text}>
          {text}
        </Text>
        {children}
      </SafeAreaView>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', gap: 16, padding: 24, backgroundColor: 'white' },
  picture: { flex: 1, maxWidth: '100%' },
  text: { marginBottom: 16 },
});
