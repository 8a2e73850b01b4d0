/*
 * Draws one page of campaigns as a list of cards, with a picture, a name and, unless the campaigns
 * have ended, an arrow. A press hands the whole campaign to onPress, and the caller decides where
 * that leads. An empty list shows a notice made from the reading, so the caller passes both the
 * reading and the campaigns taken from it.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { Reading } from '../../Components/useReading';
import type { IContactCampaign } from '../../services/contactCampaigns';
import { CommonStyles, useColors } from '../../theme';

/**
 * Cards take these in turn by their position: the card at index 5 gets 5 % 4 = 1, which is
 * contactCampaign2. The 4 in renderItem has to match the length of this list.
 */
const pictures = [
  'contactCampaign1',
  'contactCampaign2',
  'contactCampaign3',
  'contactCampaign4',
] as const;

interface CampaignCardsProps {
  /** Tells why there may be none. */
  reading: Reading<object>;
  campaigns: IContactCampaign[];
  /** Ended campaigns have no details to open. */
  hasEnded: boolean;
  onPress: (campaign: IContactCampaign) => void;
  /**
   * The list takes this width, which TabbedPages gives to the page it renders.
   */
  width: number;
}

/**
 * An empty campaignName counts as missing, because of ||, and the description stands in for it.
 */
export function CampaignCards({
  reading,
  campaigns,
  hasEnded,
  onPress,
  width,
}: CampaignCardsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  return (
    <FlatList
      data={campaigns}
      keyExtractor={({ campaignId }) => String(campaignId)}
      renderItem={({ item: campaign, index }) => (
        <PressableOpacity
          {...identify(`pressable/${index}`)}
          disabled={hasEnded}
          onPress={() => onPress(campaign)}
          style={styles.card}
        >
          <Picture
            group="contactCampaigns"
            name={hasEnded ? 'passiveCampaign' : (pictures[index % 4] ?? pictures[0])}
            style={styles.picture}
          />
          <Text typography="h3" color="darkGreyBlue" style={styles.name}>
            {campaign.campaignName || campaign.campaignDetail.description}
          </Text>
          {!hasEnded && <Icon name="Arrow-1-Right" size={20} color={primary} />}
        </PressableOpacity>
      )}
      ListEmptyComponent={<ReadingNotice of={reading} nothing="Kampanya bulunmamaktadır." />}
      showsVerticalScrollIndicator={false}
      style={{ width }}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({
  // The margins leave room for the shadows.
  cards: { flexGrow: 1, gap: 16, paddingHorizontal: 4, paddingTop: 4, paddingBottom: 24 },
  card: { ...CommonStyles.card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 70, height: 80 },
  name: { flex: 1 },
});
