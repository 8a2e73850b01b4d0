/*
 * Lists claims in two tabs, open and closed, read from the server by customer or by policy, as the
 * route says. A press on a card leads to that claim's file. The chat assistant is laid over the
 * tabs when it is offered.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { DemandCard } from '../../Components/DemandCard';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useFreshReading } from '../../Components/useFreshReading';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { getClaimListByPolicyNo, getClaimListByTckn } from '../../services/claim';
import { ChatBot } from './ChatBot';
import { useChatOffer } from './ChatBot/useChatOffer';
import { claimCards } from './claimCards';

type DamageFilesProps = StackScreenProps<DamageOperationsRoutes, 'DamageFiles'>;

/** The claims of a customer, or those on one of his policies. */
export function DamageFiles(props: DamageFilesProps) {
  const { isOwn, opening } = useOwnPage(props.route.params);
  // Nothing is mounted, and so nothing is read, unless the page is the customer's own. A changed
  // opening mounts the list anew, with a fresh reading and without the state of the one before.
  return isOwn && <ClaimFiles key={opening} {...props} />;
}

function ClaimFiles({ navigation, route: { params } }: DamageFilesProps) {
  const identify = useIdentifier();
  const isChatOffered = useChatOffer();
  const claims = useFreshReading(() => {
    const { tckn, policyNo } = params;
    // The customer's number wins when both are given; the policy number counts only when tckn is
    // undefined.
    return tckn === undefined ? getClaimListByPolicyNo({ policyNo }) : getClaimListByTckn({ tckn });
  });
  // Until there is an answer both lists are empty, so each tab shows the ReadingNotice in place of
  // cards.
  const { open, closed } = claimCards(claims.answer ?? []);
  const tabs = [
    { key: 0, title: 'Açık Dosyalar', files: open },
    { key: 1, title: 'Kapalı Dosyalar', files: closed },
  ];

  // When the page was opened by policy there is no tckn, and nationalNumber goes along undefined.
  const showDetails = (fileNumber: string) =>
    navigation.navigate('ClaimFileStack', {
      screen: 'SearchClaimFile',
      params: { fileNumber, nationalNumber: params.tckn, roleId: null },
    });

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <TabbedPages
        {...identify('tabs')}
        tabs={tabs}
        renderPage={({ files }) => (
          <FlatList
            data={files}
            keyExtractor={({ fileNumber }) => fileNumber}
            renderItem={({ item }) => (
              <DemandCard
                type="DamageCard"
                demand={item}
                onDetailsPress={() => showDetails(item.fileNumber)}
              />
            )}
            ListEmptyComponent={
              <ReadingNotice of={claims} nothing="Hasar dosyanız bulunmamaktadır." />
            }
            ItemSeparatorComponent={Gap}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.cards, files.length > 0 && styles.aboveAssistant]}
          />
        )}
      />
      {isChatOffered && <ChatBot />}
    </PageContainer>
  );
}

const Gap = () => <View style={styles.gap} />;

/**
 * The 140 under the last card match the assistant's button: 20 from the bottom plus its height of
 * 120. An empty list goes without, so its notice is not pushed up.
 */
const styles = StyleSheet.create({
  cards: { flexGrow: 1, padding: 4 },
  // The last card can be scrolled there.
  aboveAssistant: { paddingBottom: 140 },
  gap: { height: 16 },
});
