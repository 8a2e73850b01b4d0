import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { DynamicTabsWithFlatlist } from '../../Components/DynamicTabs';
import { Gradients } from '../../Components/Gradients';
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
  const { activePolicies, futurePolicies, passivePolicies, notice } = usePolicyLists();

  const toCome = futurePolicies[group.category].map((policy) => ({
    ...policy,
    inRenewalPeriod: false,
  }));
  const tabs = [
    { key: 0, title: 'Güncel', policies: [...activePolicies[group.category], ...toCome] },
    { key: 1, title: 'Geçmiş', policies: passivePolicies[group.category] },
  ];

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <DynamicTabsWithFlatlist
        {...identify('tabs')}
        data={tabs}
        renderInnerPage={({ title, policies }) => (
          <>
            <FlatList
              data={policies}
              // A policy keeps its number when it is renewed.
              keyExtractor={({ policyNumber, startDate }) => `${policyNumber} ${startDate}`}
              renderItem={({ item, index }) => (
                <PolicyCard policy={item} groupColor={group.color} position={index} />
              )}
              ListEmptyComponent={
                <ReadingNotice of={notice} nothing={`${title} poliçeniz bulunmamaktadır.`} />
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

const Gap = () => <View style={styles.gap} />;

/** The lists come with the sign-in. Where they have not come yet, or not all of them, they are asked for. */
function usePolicyLists() {
  const lists = usePolicies();
  const isSomethingHeld = [lists.activePolicies, lists.futurePolicies, lists.passivePolicies]
    .flatMap((groups) => Object.values(groups))
    .some((policies) => policies.length > 0);
  const { state, again } = useReading<object>(
    reloadPolicies,
    '',
    isSomethingHeld && !lists.isIncomplete ? lists : undefined,
  );
  const known = lists.isIncomplete ? 'failed' : 'empty';
  return { ...lists, notice: { state: state === 'loading' ? state : known, again } as const };
}

const styles = StyleSheet.create({
  cards: { flexGrow: 1, padding: 24, paddingTop: 32 },
  gap: { height: 20 },
});
