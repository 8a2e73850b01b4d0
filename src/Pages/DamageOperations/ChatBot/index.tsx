import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { Pressable } from '../../../Components/Pressable';
import { useAuth } from '../../../stores';
import { ChatWindow } from './ChatWindow';
import { beginConversation } from './conversation';

/**
 * The insurer's assistant, over the page that it stands on: a button that opens the conversation.
 * Wherever it stands, it is the same conversation, until the customer signs out.
 */
export const ChatBot = () => <Assistant key={useAuth().sessionNumber} />;

function Assistant() {
  const { height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(beginConversation, []);

  return (
    <>
      <Pressable
        role="button"
        aria-label="Asistan"
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          styles.button,
          height < LOW_SCREEN && styles.small,
          pressed && styles.pressed,
        ]}
      >
        <Picture group="chatBot" name="button" style={styles.picture} />
      </Pressable>
      <ChatWindow isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** Below this height the button would cover links of the page. */
const LOW_SCREEN = 700;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 5,
    bottom: 20,
    width: 110,
    height: 120,
    borderRadius: 99,
  },
  small: { bottom: 8, width: 72, height: 78 },
  pressed: { opacity: 0.85 },
  picture: { width: '100%', height: '100%' },
});
