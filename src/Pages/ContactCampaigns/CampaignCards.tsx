import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import type { IContactCampaign } from '../../services/contactCampaigns';
import { CommonStyles, useColors } from '../../theme';

const pictures = [
  'contactCampaign1',
  'contactCampaign2',
  'contactCampaign3',
  'contactCampaign4',
] as const;

interface CampaignCardsProps {
  campaigns: IContactCampaign[];
  /** Ended campaigns have no details to open. */
  hasEnded: boolean;
  onPress: (campaign: IContactCampaign) => void;
}

export function CampaignCards({ campaigns, hasEnded, onPress }: CampaignCardsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();

  if (campaigns.length === 0) {
    return (
      <View style={styles.nothing}>
        <Picture group="insurancePolicy" name="noItemsFound" />
        <Text typography="h3" color="blueGrey" center>
          Kampanya bulunmamaktadır.
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.cards}>
      {campaigns.map((campaign, position) => (
        <PressableOpacity
          key={campaign.campaignId}
          {...identify(`pressable/${position}`)}
          disabled={hasEnded}
          onPress={() => onPress(campaign)}
          style={styles.card}
        >
          <Picture
            group="contactCampaigns"
            name={hasEnded ? 'passiveCampaign' : (pictures[position % 4] ?? pictures[0])}
            style={styles.picture}
          />
          <Text typography="h3" color="darkGreyBlue" style={styles.name}>
            {campaign.campaignName}
          </Text>
          {!hasEnded && <Icon name="Arrow-1-Right" size={20} color={primary} />}
        </PressableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { alignItems: 'center', gap: 16, paddingVertical: 48 },
  // The margins leave room for the shadows.
  cards: { gap: 16, paddingHorizontal: 4, paddingTop: 4, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#fff',
    ...CommonStyles.shadow,
  },
  picture: { width: 70, height: 80 },
  name: { flex: 1 },
});
