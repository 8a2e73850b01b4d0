/*
 * Shows the policies of one group on two tabs, as scrolling lists of cards. The group comes with
 * the route: its category picks the entries out of the store's lists, and its color is handed to
 * the cards. The lists carry two states, one for the active policies and one for the others. A tab
 * passes its state on to the notice of an empty list, or to a header above a list that has entries
 * but is not ready.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { DynamicTabsWithFlatlist } from '../../Components/DynamicTabs';
import { Gradients } from '../../Components/Gradients';
import { MissingPolicies } from '../../Components/MissingPolicies';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { PolicyGroupRoutes } from '../../navigation/routes/policies';
import { reloadPolicies } from '../../services/sessionStart';
import { usePolicies } from '../../stores';
import { PolicyCard } from './PolicyCard';

/** The policies of a group: those in force or to come, and those that have ended. */
export function ViewInsurancePolicyPage({
  route: { params: group },
}: StackScreenProps<PolicyGroupRoutes, 'InsurancePolicyViewPage'>) {
  const identify = useIdentifier();
  const { activePolicies, futurePolicies, passivePolicies, activeState, otherState, again } =
    usePolicyLists();

  // The flag comes after the spread, so it overrides what the policy itself says. The copies leave
  // the objects in the store as they are.
  const toCome = futurePolicies[group.category].map((policy) => ({
    ...policy,
    inRenewalPeriod: false,
  }));
  // The first tab joins two lists with separate states and counts as ready when both are. If
  // activeState is 'ready' and otherState is not, the tab shows otherState; if activeState is not
  // ready, that one is shown, whatever the other says.
  const tabs = [
    {
      key: 0,
      title: 'Güncel',
      policies: [...activePolicies[group.category], ...toCome],
      state: activeState === 'ready' ? otherState : activeState,
    },
    { key: 1, title: 'Geçmiş', policies: passivePolicies[group.category], state: otherState },
  ];

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <DynamicTabsWithFlatlist
        {...identify('tabs')}
        data={tabs}
        renderInnerPage={({ title, policies, state }) => (
          <>
            <FlatList
              data={policies}
              // A policy keeps its number when it is renewed.
              keyExtractor={({ policyNumber, startDate }) => `${policyNumber} ${startDate}`}
              renderItem={({ item, index }) => (
                <PolicyCard policy={item} groupColor={group.color} position={index} />
              )}
              ListHeaderComponent={
                policies.length > 0 && state !== 'ready' ? (
                  <MissingPolicies state={state} />
                ) : undefined
              }
              ListHeaderComponentStyle={styles.missing}
              ListEmptyComponent={
                <ReadingNotice
                  of={{ state, again }}
                  nothing={`${title} poliçeniz bulunmamaktadır.`}
                />
              }
              ItemSeparatorComponent={Gap}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.cards}
            />
            <Gradients bottom />
          </>
        )}
      />
    </PageContainer>
  );
}

/**
 * Defined outside the page, so that it stays the same component between renders and the separators
 * are not mounted anew.
 */
const Gap = () => <View style={styles.gap} />;

/** The lists come with the sign-in. Where they have not come yet, or not all of them, they are asked for. */
function usePolicyLists() {
  const lists = usePolicies();
  // Two ready states are not enough: isIncomplete can still say that something is lacking.
  const areKnown =
    lists.activeState === 'ready' && lists.otherState === 'ready' && !lists.isIncomplete;
  // The reading is used for its again function alone. What the page shows comes from the store, so
  // a reload has to write its result there to become visible.
  const { again } = useReading<object>(reloadPolicies, '', areKnown ? lists : undefined);
  return { ...lists, again };
}

/**
 * flexGrow lets the content fill the height of the list even when there are no cards.
 */
const styles = StyleSheet.create({
  cards: { flexGrow: 1, padding: 24, paddingTop: 32 },
  gap: { height: 20 },
  missing: { marginBottom: 20 },
});
