/*
 * Draws one message of the conversation, as a bubble on the right for the customer or beside the
 * logo for the assistant. An answer may carry a table of rows, and pressing one hands its link's
 * value to pickRow, which sends it as the customer's next message. Which answers have been used is
 * read from the chat store, so the rows stay locked wherever the conversation is shown again.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { Text } from '../../../Components/Text';
import { type IChatMessage, useChatBot } from '../../../stores';
import { CommonStyles, GlobalFonts } from '../../../theme';
import { pickRow } from './conversation';
import { SelectableText } from './SelectableText';

/** What the customer or the assistant has said. The greeting answers a message without a text. */
export function ChatMessage({ message }: { message: IChatMessage }) {
  const { user, text, llmResponse } = message;
  // Only the customer's opening message is empty. Answers are stored with the text "BOT", so they
  // pass this check; that word is never drawn, as the branch below shows llmResponse instead.
  if (text === '') return null;
  if (user._id === 1) {
    return (
      <View style={styles.customer}>
        <SelectableText style={styles.customerText}>{text}</SelectableText>
      </View>
    );
  }
  return (
    <View style={styles.assistant}>
      <Picture group="chatBot" name="logo" style={styles.logo} />
      <View style={styles.answer}>
        <SelectableText style={styles.answerText}>{llmResponse.default.text}</SelectableText>
        {llmResponse.list.length > 0 && <Rows message={message} />}
      </View>
    </View>
  );
}

/** Answers that the customer can pick one from. Once he has, none can be pressed any more. */
function Rows({ message: { _id, llmResponse } }: { message: IChatMessage }) {
  const { selectedMessageIdList } = useChatBot();
  // The list holds ids of answers, not of rows, so one pick locks every row of this answer and
  // leaves other answers alone.
  const isUsed = selectedMessageIdList.includes(_id);
  // Plain text while a row can be pressed; afterwards there is nothing left to press, and the
  // cells can be copied like the rest of the answer.
  const CellText = isUsed ? SelectableText : Text;
  return (
    <View style={styles.rows}>
      {llmResponse.list.map((cells, row) => {
        // The first link cell decides what the whole row sends. A row with the cells "Kasko" and
        // "Dosyam" shows both, but sends the link's value, "Dosyam nerede?". Without a link the
        // row is only shown and stays disabled.
        const link = cells.find(({ type }) => type === 'link');
        return (
          <PressableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: an answer never changes
            key={row}
            disabled={isUsed || !link}
            onPress={() => link && pickRow(_id, link.value)}
            style={styles.row}
          >
            {cells.map(({ type, text }, cell) => (
              <CellText
                // biome-ignore lint/suspicious/noArrayIndexKey: an answer never changes
                key={cell}
                style={[
                  styles.cell,
                  type === 'link' && styles.link,
                  type === 'link' && !isUsed && styles.pickable,
                ]}
              >
                {text}
              </CellText>
            ))}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  customer: {
    alignSelf: 'flex-end',
    maxWidth: '55%',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
    borderBottomRightRadius: 2,
    backgroundColor: '#001248',
  },
  customerText: { ...GlobalFonts.regular, fontSize: 15, color: 'white' },
  assistant: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, maxWidth: '100%' },
  logo: { width: 42, height: 42 },
  answer: {
    flexShrink: 1,
    maxWidth: '87%',
    padding: 15,
    borderRadius: 14,
    backgroundColor: '#f1effd',
  },
  answerText: { ...GlobalFonts.regular, fontSize: 15, color: 'black' },
  rows: { gap: 5, marginTop: 10 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 10,
    minHeight: 60,
    padding: 10,
    borderRadius: 6,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
  cell: { ...GlobalFonts.regular, fontSize: 13, color: '#8F9BB3' },
  link: GlobalFonts.bold,
  pickable: { color: '#018FEC' },
});
