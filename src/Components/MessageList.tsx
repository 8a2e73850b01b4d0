import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { IIssue } from '../services/issues';
import { MessageCard } from './MessageCard';
import { useTopOnTabPress } from './NewDynamicTabs/TabbedPages';
import { ReadingNotice } from './ReadingNotice';
import type { Reading } from './useReading';

interface MessageListProps {
  /** Tells why there may be none. */
  reading: Reading<IIssue[]>;
  messages: IIssue[];
  /** What is said when there is none. */
  nothing: string;
}

/** The customer's requests to the insurer, or those of one kind: the page of a tab. */
export function MessageList({ reading, messages, nothing }: MessageListProps) {
  const list = useRef<FlatList<IIssue>>(null);
  useTopOnTabPress(list);
  return (
    <FlatList
      ref={list}
      data={messages}
      keyExtractor={({ issueID }, position) => issueID || String(position)}
      renderItem={({ item }) => <MessageCard message={item} />}
      ListEmptyComponent={<ReadingNotice of={reading} nothing={nothing} />}
      ItemSeparatorComponent={Gap}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  // The margins leave room for the shadows.
  cards: { flexGrow: 1, paddingHorizontal: 4, paddingTop: 4, paddingBottom: 24 },
  gap: { height: 16 },
});
