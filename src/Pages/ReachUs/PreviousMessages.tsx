/*
 * Shows earlier messages in one of two ways: a single message found by its number, or all of a
 * customer's messages split into open and closed. The outer component first settles whether the
 * page may be shown, then picks the view from the route. Each view loads its own data and handles
 * a failure differently: the single one goes home, the list puts a notice in place of its tabs.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MessageCard } from '../../Components/MessageCard';
import { MessageList } from '../../Components/MessageList';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import { goHome } from '../../navigation';
import type { IPreviousMessage, ReachUsRoutes } from '../../navigation/routes/reachUs';
import { getAllIssues, getIssue, isClosed } from '../../services/issues';
import { useContact } from '../../stores';
import { awaited } from '../../stores/areas';

/** What a customer wrote before: all of it or, for a visitor, the one message whose number he knows. */
export function PreviousMessages({
  route: { params },
}: StackScreenProps<ReachUsRoutes, 'PreviousMessages'>) {
  // Nothing is rendered, and so nothing is requested by the views, unless the page is the user's
  // own. Using the opening as key makes a new one mount a fresh view instead of reusing old state.
  const { isOwn, opening } = useOwnPage(params);
  if (!isOwn) return null;
  return params.single ? <OneMessage key={opening} {...params} /> : <AllMessages key={opening} />;
}

function OneMessage({ issueId, tckn, relative }: IPreviousMessage) {
  const { state, answer } = useReading((area) => awaited(() => getIssue({ issueId, tckn }), area));

  // A failure leads home, as this view has nothing else to show. The query is logged only once the
  // message is there; while it loads, neither happens.
  useEffect(() => {
    if (state === 'failed') goHome();
    if (state !== 'ready') return;
    fireBaseController().logEvents('declaration_submission_query', { detail: relative });
  }, [state, relative]);

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <ScrollView contentContainerStyle={styles.single}>
        {answer && <MessageCard message={answer} />}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The key decides which messages a tab gets: 1 takes the closed ones, 0 the others.
 */
const tabs = [
  { key: 0, title: 'Açık Bildirimler', nothing: 'Açık bildiriminiz bulunmamaktadır.' },
  { key: 1, title: 'Kapalı Bildirimler', nothing: 'Kapalı bildiriminiz bulunmamaktadır.' },
];

function AllMessages() {
  const identify = useIdentifier();
  const { tckn } = useContact();
  const messages = useReading((area) => awaited(() => getAllIssues({ tckn }), area), tckn);

  // Both tabs filter the same answer, so there is one request for the two. A closed message gives
  // true === (key === 1) and lands in tab 1; an open one gives false on both sides for tab 0.
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {messages.state === 'ready' ? (
        <TabbedPages
          {...identify('tabs')}
          tabs={tabs}
          renderPage={({ key, nothing }) => (
            <MessageList
              reading={messages}
              messages={messages.answer.filter((message) => isClosed(message) === (key === 1))}
              nothing={nothing}
            />
          )}
        />
      ) : (
        <ReadingNotice of={messages} nothing="Geçmiş mesajınız bulunmamaktadır." />
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  single: { flexGrow: 1, justifyContent: 'center', padding: 24 },
});
