/*
 * Lays out one window with a close control, a picture, a heading, a text and whatever buttons the
 * caller passes as children. It holds no state of its own: the visibility comes in through the
 * props, and a wish to close goes back out through the setter. AddedModal and TulvarBankModal are
 * both built on it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageWindow } from '../../../Components/Overlays/PageWindow';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';

export interface BankModalProps {
  visible: boolean;
  setIsVisible: (isVisible: boolean) => void;
}

interface BankModalFrameProps extends BankModalProps, PropsWithChildren {
  /**
   * Each name has to exist in the "tulvarBank" group of Picture, since the frame fixes that group.
   */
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
  // Hides nothing by itself: the owner has to answer by passing visible as false.
  const close = () => setIsVisible(false);
  return (
    <PageWindow isOpen={visible} label={title} onClose={close} close={identify('bankModalClose')}>
      <View style={styles.content}>
        <Picture group="tulvarBank" name={picture} style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          {title}
        </Text>
        <Text typography="text16" color="blueGrey" center style={styles.text}>
          {text}
        </Text>
        {children}
      </View>
    </PageWindow>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 64,
  },
  picture: { flexShrink: 1, width: 200, height: 180 },
  text: { marginBottom: 16 },
});
