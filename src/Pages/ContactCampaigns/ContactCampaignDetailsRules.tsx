/*
 * Lists the conditions handed over in the route's params, each with a line beneath it, and reads
 * nothing from the back-end itself.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { region, useIdentifier } from '../../Components/useIdentifier';
import type { ContactCampaignsRoutes } from '../../navigation/routes/contactCampaigns';
import { CommonStyles, GlobalFonts } from '../../theme';

/** The conditions of a campaign. */
export function ContactCampaignDetailsRules({
  route,
}: StackScreenProps<ContactCampaignsRoutes, 'ContactCampaignDetailsRules'>) {
  const identify = useIdentifier();
  // The conditions are plain strings without a key, so FlatList falls back to the index, and two
  // equal conditions do not clash. There is no text for an empty list, as the details screen opens
  // this one only with at least one condition.
  return (
    <PageContainer edges={['bottom']}>
      <FlatList
        {...region(identify('scroll'))}
        data={route.params.campaignConditions}
        renderItem={({ item: condition }) => (
          <>
            <Text color="darkGreyBlue" style={styles.condition}>
              {condition}
            </Text>
            <View style={CommonStyles.hr} />
          </>
        )}
        contentContainerStyle={styles.content}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  condition: { ...GlobalFonts.light, fontSize: 12, lineHeight: 18, paddingVertical: 12 },
});
