/*
 * Shows one campaign with its end date, its conditions and one action, or the consent card in
 * their place. What is shown at first comes from the route's params: the campaign, whether its
 * details may be seen, and the page type that selects the action. The consent card replaces the
 * first two through its callback, after which the same screen renders the details. The conditions
 * are read on demand and opened as a screen of their own.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { region, useIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { AlertController } from '../../controllers/overlayControllers';
import { shownDate } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { ContactCampaignsRoutes } from '../../navigation/routes/contactCampaigns';
import { getContactCampaignDetails } from '../../services/contactCampaigns';
import { CommonStyles, useColors } from '../../theme';
import { ConsentCard } from './ConsentCard';
import { GiftCodes } from './GiftCodes';
import { JoinButton } from './JoinButton';

const NO_CONDITIONS = 'Kampanya koşulu bulunmamaktadır.';

/** One campaign: the customer joins it, or gets the codes that it gives him. */
export function ContactCampaignDetails({
  navigation,
  route,
}: StackScreenProps<ContactCampaignsRoutes, 'ContactCampaignDetails'>) {
  const { photoSourceUrl, pageType } = route.params;
  // The param is the initial value only: a later change of route.params would not reach this
  // state.
  const [campaign, setCampaign] = useState(route.params.campaign);
  const [isApproved, setIsApproved] = useState(route.params.personalApproval);
  const identify = useIdentifier();
  const run = useOneAtATime();
  const { primary } = useColors();
  // Read from the state and not from the params, so that the fields of the new campaign show after
  // the consent.
  const { campaignId, campaignName, campaignDetail, campaignEndDate } = campaign;
  // Both components take just the campaignId, so either fits the same place below. Any page type
  // but sideMenu, a missing one included, leads to the gift codes.
  const Action = pageType === 'sideMenu' ? JoinButton : GiftCodes;

  const showConditions = async () => {
    const campaignConditions = await heard(() => getContactCampaignDetails({ campaignId }));
    // An empty list passes this check, since [] is truthy in JavaScript; it gets the warning below
    // instead of an empty screen.
    if (!campaignConditions) return;
    if (campaignConditions.length === 0) new AlertController().warning('Uyarı', NO_CONDITIONS);
    else navigation.navigate('ContactCampaignDetailsRules', { campaignConditions });
  };

  // A campaign without an end date keeps the row for it, with the value left blank. An end date of
  // 2027-03-31T00:00:00 shows as 31.03.2027.
  return (
    <PageContainer edges={['bottom']}>
      <Picture group="contactCampaigns" name={photoSourceUrl} style={styles.picture} />
      <ScrollView {...region(identify('scroll'))} contentContainerStyle={styles.content}>
        <Text typography="h1Small" color="darkGreyBlue" role="heading">
          {campaignName}
        </Text>
        {isApproved ? (
          <>
            <Text typography="text14" color="blueGrey" style={styles.description}>
              {campaignDetail.description}
            </Text>
            <View style={styles.row}>
              <Text typography="h3" color="darkGreyBlue" style={styles.label}>
                Kampanya Bitiş Tarihi
              </Text>
              <Text typography="h3" color="primary">
                {campaignEndDate && shownDate(campaignEndDate)}
              </Text>
            </View>
            <View style={CommonStyles.hr} />
            <PressableOpacity
              {...identify('pressable-campaign-detail')}
              onPress={() => run(showConditions)}
              style={styles.row}
            >
              <Text typography="h3" color="darkGreyBlue" style={styles.label}>
                Kampanya Koşullarını Görüntüle
              </Text>
              <Icon name="Arrow-1-Right" size={20} color={primary} />
            </PressableOpacity>
            <View style={CommonStyles.hr} />
            <Action campaignId={campaignId} />
          </>
        ) : (
          <ConsentCard
            campaign={campaign}
            onGiven={(current) => {
              // React batches both updates into one render, so the details do not appear with the
              // older campaign first.
              setCampaign(current);
              setIsApproved(true);
            }}
          />
        )}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  picture: { width: '20%', height: 80, marginBottom: 12 },
  content: { paddingBottom: 24 },
  description: { lineHeight: 21, marginTop: 12, marginBottom: 8 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  label: { flexShrink: 1 },
});
