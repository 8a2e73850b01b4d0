import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IDialogButton } from '../../controllers/eventBus';
import { GlobalFonts, useColors } from '../../theme';
import { RadiusButton } from '../RadiusButton';
import { Text } from '../Text';
import type { Identifier } from '../useIdentifier';
import { useFootRoom, useKeyboard } from '../useKeyboard';
import { CloseButton } from './CloseButton';
import { DialogBox } from './DialogBox';

/** The places of dialogs are measured in the width of a phone: on a tablet they would lie too low. */
const WIDEST_PHONE = 480;

export function usePhoneWidth() {
  const { width } = useWindowDimensions();
  return Math.min(width, WIDEST_PHONE);
}

interface DialogCardProps {
  /** A part of the phone's width, as `top` is. The card moves up where it would not fit on the screen. */
  width: number;
  top: number;
  picture?: ReactNode;
  title?: string;
  message?: string;
  /** What is suggested cannot be taken back. */
  isGrave?: boolean;
  /** Between the message and the buttons. */
  children?: ReactNode;
  /** The first three are shown, the first of them as the one that the dialog suggests. */
  buttons?: IDialogButton[];
  canContinue?: boolean;
  onButton: (button: IDialogButton | undefined, position: number) => void;
  onClose: () => void;
  identifiers: { close?: Identifier; buttons: [Identifier, Identifier?] };
}

/** The white card of the questions, notices and offers that lie over the app. */
export function DialogCard({
  width,
  top,
  picture,
  title,
  message,
  isGrave = false,
  children,
  buttons = [],
  canContinue = true,
  onButton,
  onClose,
  identifiers,
}: DialogCardProps) {
  const phoneWidth = usePhoneWidth();
  const insets = useSafeAreaInsets();
  const footRoom = useFootRoom(useKeyboard().keyboardHeight);
  const { coral } = useColors();
  const [first, ...others] = buttons.slice(0, 3);
  return (
    <View style={[styles.screen, { paddingTop: insets.top + 12, paddingBottom: footRoom + 12 }]}>
      <View style={[styles.above, { height: top * phoneWidth - 80 - insets.top - 12 }]} />
      <DialogBox style={[styles.card, { width: width * phoneWidth }]}>
        <CloseButton {...identifiers.close} onPress={onClose} style={styles.cross} />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {picture}
          <Text role="heading" center style={[styles.title, isGrave && { color: coral }]}>
            {title}
          </Text>
          {!!message && (
            <Text typography="h4" center style={styles.message}>
              {message}
            </Text>
          )}
        </ScrollView>
        {children && (
          <ScrollView style={styles.choices} contentContainerStyle={styles.content}>
            {children}
          </ScrollView>
        )}
        <View style={styles.buttons}>
          <RadiusButton
            {...identifiers.buttons[0]}
            innerText={first?.label}
            disabled={canContinue}
            backGroundColor={isGrave ? coral : undefined}
            onPress={() => onButton(first, 0)}
          />
          {others.map((button, index) => (
            <RadiusButton
              {...(index === 0 && identifiers.buttons[1])}
              key={button.label}
              innerText={button.label}
              disabled
              isOutlined
              onPress={() => onButton(button, index + 1)}
            />
          ))}
        </View>
      </DialogBox>
    </View>
  );
}

export const dialogTexts = StyleSheet.create({
  title: { ...GlobalFonts.bold, fontSize: 18, color: 'rgb(20,43,107)' },
  message: { color: '#797e9f' },
});

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  // Gives way before the card does.
  above: { flexShrink: 1000 },
  card: { flexShrink: 1 },
  cross: { marginTop: 8, marginRight: 8 },
  // A long message gives way before what has to be ticked.
  scroll: { flexGrow: 0, flexShrink: 1000 },
  choices: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 8 },
  title: dialogTexts.title,
  message: { ...dialogTexts.message, marginTop: 12 },
  buttons: { gap: 10, paddingTop: 12, paddingHorizontal: 12, paddingBottom: 20 },
});
