/*
 * Shows the conversation in a window over the page: a header, the scrolling history and a bar to
 * write in. The messages come from the chat store, so closing the window loses none of them.
 * Sending appends the customer's message to that store at once, which locks the bar and shows the
 * typing dots until an answer is appended. Only the unsent text is kept here, in the bar's own
 * state.
 */
import { useRef, useState } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../../Components/Icon';
import { Picture } from '../../../Components/Picture';
import { Pressable } from '../../../Components/Pressable';
import { Text, TextInput } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useFootRoom, useKeyboard } from '../../../Components/useKeyboard';
import { keyboardDismissMode } from '../../../platform/keyboard';
import { OverlayWindow } from '../../../platform/overlayWindow';
import { useChatBot } from '../../../stores';
import { GlobalFonts } from '../../../theme';
import { ChatMessage } from './ChatMessage';
import { isAwaitingAnswer, sendClientMessage } from './conversation';
import { TypingIndicator } from './TypingIndicator';

interface ChatWindowProps {
  isOpen: boolean;
  onClose: () => void;
}

export const ChatWindow = ({ isOpen, onClose }: ChatWindowProps) => (
  <OverlayWindow isOpen={isOpen} label="Asistan" slides onBack={onClose}>
    <Conversation onClose={onClose} />
  </OverlayWindow>
);

/**
 * The header grows by the top inset and pads by the same amount: with an inset of 47 it is 127
 * high, and 80 remain for its content. The foot makes room for the keyboard.
 */
function Conversation({ onClose }: Pick<ChatWindowProps, 'onClose'>) {
  const { top } = useSafeAreaInsets();
  const footRoom = useFootRoom(useKeyboard().keyboardHeight);
  const { messages } = useChatBot();
  const history = useRef<ScrollViewInstance>(null);
  // Runs whenever the content changes its height, so a new message, an answer or the typing dots
  // scroll into view, and also when the field gets the focus. The ref is null until the list is
  // mounted, hence the optional call.
  const showLast = () => history.current?.scrollToEnd({ animated: true });
  return (
    <View style={[styles.window, { paddingBottom: footRoom }]}>
      <View style={[styles.header, { height: 80 + top, paddingTop: top }]}>
        <Picture group="chatBot" name="logo" style={styles.logo} />
        <Text typography="h1Small" color="white" role="heading" style={styles.title}>
          {' '}
          VS'li
        </Text>
        <CollapseButton onPress={onClose} />
      </View>
      <ScrollView
        ref={history}
        role="log"
        onContentSizeChange={showLast}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={keyboardDismissMode}
        contentContainerStyle={styles.messages}
      >
        {messages.map((message) => (
          <ChatMessage key={message._id} message={message} />
        ))}
        {isAwaitingAnswer(messages) && <TypingIndicator />}
      </ScrollView>
      <InputBar isLocked={isAwaitingAnswer(messages)} onFocus={showLast} />
    </View>
  );
}

function CollapseButton({ onPress }: { onPress: () => void }) {
  const identify = useIdentifier();
  return (
    <Pressable
      {...identify('collapseIcon')}
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.collapse, pressed && { backgroundColor: LIGHTER_NAVY }]}
    >
      <Icon name="Arrow-1-Bottom" size={40} color="white" label="Küçült" />
    </Pressable>
  );
}

/**
 * What the bar needs from the conversation; the text being written stays its own.
 */
interface InputBarProps {
  /** The assistant has not answered yet. */
  isLocked: boolean;
  onFocus: () => void;
}

function InputBar({ isLocked, onFocus }: InputBarProps) {
  const identify = useIdentifier();
  const [text, setText] = useState('');
  // Only an empty text is held back; a single space can be sent.
  const canSend = !isLocked && text !== '';
  // The text of this render is still in the closure after setText, so the field can be emptied
  // first and the message sent whole. The sending is not awaited: the lock comes from the store,
  // not from here.
  const send = () => {
    setText('');
    Keyboard.dismiss();
    sendClientMessage(text);
  };
  // The keyboard's send key does not go through the button, so it has to check canSend for itself.
  // Without that it could send an empty message.
  return (
    <View style={styles.bar}>
      <TextInput
        value={text}
        onChangeText={setText}
        placeholder="Mesajınızı Yazınız..."
        placeholderTextColor="#8F9BB3"
        editable={!isLocked}
        onFocus={onFocus}
        onSubmitEditing={() => canSend && send()}
        returnKeyType="send"
        style={styles.input}
      />
      <Pressable
        {...identify('sendButtonIcon')}
        role="button"
        disabled={!canSend}
        onPress={send}
        style={({ pressed }) => [styles.send, pressed && { backgroundColor: '#f1effd' }]}
      >
        <View style={!canSend && styles.inert}>
          <Icon name="send" size={24} color={NAVY} label="Gönder" />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * Has to stand above the style sheet, which reads it while the module loads. The components
 * further up read it only when they render.
 */
const NAVY = '#001248';
const LIGHTER_NAVY = '#1d3170';

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: 'white' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: NAVY,
  },
  logo: { width: 52, height: 52 },
  title: { flex: 1 },
  collapse: { borderRadius: 24, padding: 4 },
  messages: { flexGrow: 1, gap: 12, padding: 16 },
  bar: {
    flexDirection: 'row',
    height: 45,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#c5cad9',
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 16,
    ...GlobalFonts.regular,
    fontSize: 16,
    ...Platform.select({ android: { paddingVertical: 0 } }),
  },
  send: { width: 56, alignItems: 'center', justifyContent: 'center' },
  inert: { opacity: 0.4 },
});
