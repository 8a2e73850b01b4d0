import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IIssue } from '../services/issues';
import { MessageCard } from './MessageCard';
import { ReadingNotice } from './ReadingNotice';
import type { Reading } from './useReading';

interface MessageListProps {
  /** Tells why there may be none. */
  reading: Reading<IIssue[]>;
  messages: IIssue[];
  /** What is said when there is none. */
  nothing: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The customer's requests to the insurer, or those of one kind. */
export const MessageList = ({
  reading,
  messages,
  nothing,
  style,
  contentContainerStyle,
}: MessageListProps) => (
  <FlatList
    data={messages}
    keyExtractor={({ issueID }) => String(issueID)}
    renderItem={({ item }) => <MessageCard message={item} />}
    ListEmptyComponent={<ReadingNotice of={reading} nothing={nothing} />}
    ItemSeparatorComponent={Gap}
    showsVerticalScrollIndicator={false}
    style={style}
    contentContainerStyle={[styles.cards, contentContainerStyle]}
  />
);

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  cards: { flexGrow: 1 },
  gap: { height: 16 },
});
