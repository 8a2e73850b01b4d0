/*
 * Joins two sources: the product constants give the groups and their titles, the policy store
 * gives what the customer holds. Each group becomes a card, and pressing it opens the list of that
 * group with its params. When the page gets focus it asks for policies that are still missing, and
 * the ticks follow as the store changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Gradients } from '../../Components/Gradients';
import { MissingPolicies } from '../../Components/MissingPolicies';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import type { PoliciesRoutes } from '../../navigation/routes/policies';
import { withoutFailing } from '../../platform/withoutFailing';
import { useConstant } from '../../products/useConstant';
import { loadMissingPolicies } from '../../services/sessionStart';
import { usePolicies } from '../../stores';
import { GroupCard } from './GroupCard';

/** What the customer has insured, by group. */
export function InsurancePoliciesMainPage({
  navigation,
}: StackScreenProps<PoliciesRoutes, 'InsurancePoliciesMainPage'>) {
  // Both are tied together by `category.value`, which also picks the group in `activePolicies`. A
  // new category therefore needs an entry in all three.
  const { categories, policies: groups } = useConstant();
  const { activePolicies } = usePolicies();
  // The ticks need the policies of all groups, as a product may be shown on another card than the
  // group its policy is filed under. The renewal flag below looks at the card's own group instead.
  const held = Object.values(activePolicies).flat();

  // `useCallback` keeps the effect the same between renders. A new function each time would start
  // the loading again on every render while the page has focus.
  useFocusEffect(
    useCallback(() => {
      // The braces drop the result, since a focus effect may return nothing but a cleanup
      // function.
      withoutFailing(loadMissingPolicies);
    }, []),
  );

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <View style={styles.top}>
        <MissingPolicies />
        <Text color="blueGrey" center>
          Görüntülemek istediğiniz poliçe tipini seçiniz
        </Text>
      </View>
      <View style={styles.scroller}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
          {categories.map((category) => (
            <GroupCard
              key={category.value}
              category={category}
              held={held}
              isRenewalDue={activePolicies[category.value].some(
                ({ inRenewalPeriod }) => inRenewalPeriod,
              )}
              onPress={() =>
                navigation.navigate('InsurancePoliciesDetailsStack', {
                  screen: 'InsurancePolicyViewPage',
                  params: groups[category.value],
                })
              }
            />
          ))}
        </ScrollView>
        <Gradients top />
      </View>
    </PageContainer>
  );
}

/**
 * The cards bring their own width, so `space-between` makes the gap between columns and `rowGap`
 * just the one between lines.
 */
const styles = StyleSheet.create({
  top: { gap: 24, marginHorizontal: 24 },
  scroller: { flex: 1 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 16,
    padding: 24,
  },
});
