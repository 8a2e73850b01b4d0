/*
 * Draws a heading with a link to the full list and, below it, a sideways scrolling row of bubbles.
 * A press on a bubble measures where it stands in the window and hands that place, the campaign
 * and its index to the caller, which decides what opens. Nothing is kept in state here: the
 * campaigns come in from above and the payload goes out through onPress.
 */
import { type ComponentRef, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CampaignIcon } from '../../Components/CampaignsModal/CampaignIcon';
import { campaignKeys, type StoryPayload } from '../../Components/CampaignsModal/storyGroups';
import { useTint } from '../../Components/CampaignsModal/useTint';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { go } from '../../navigation';
import { Entrance } from '../../platform/entrance';
import type { ICampaign } from '../../stores';

interface HomeCampaignsProps {
  /** The first campaign of each story group. */
  campaigns: ICampaign[];
  /**
   * Called after the bubble has been measured, thus a moment after the press and not during it.
   */
  onPress: (payload: StoryPayload) => void;
}

/** The row of campaign bubbles at the top of the home screen. */
export function HomeCampaigns({ campaigns, onPress }: HomeCampaignsProps) {
  const identify = useIdentifier();
  // The keys run parallel to the campaigns, so both are read by the same index. The delay of each
  // entrance grows with that index too: 140 for the first bubble, 420 for the third.
  const keys = campaignKeys(campaigns);
  return (
    <View>
      <View style={styles.heading}>
        <Text role="heading" typography="h5Extra" color="blueGrey">
          KAMPANYA VE DUYURULAR
        </Text>
        <PressableOpacity
          {...identify('allCampaigns')}
          hitSlop={14}
          onPress={() => go('ListAllCampaigns')}
        >
          <Text typography="h5" style={styles.all}>
            Hepsini Gör
          </Text>
        </PressableOpacity>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {campaigns.map((campaign, index) => (
          <Entrance key={keys[index]} from={{ scale: 0.8 }} delay={140 * (index + 1)}>
            <Bubble campaign={campaign} index={index} onPress={onPress} />
          </Entrance>
        ))}
      </ScrollView>
    </View>
  );
}

interface BubbleProps {
  campaign: ICampaign;
  index: number;
  onPress: (payload: StoryPayload) => void;
}

export function Bubble({ campaign, index, onPress }: BubbleProps) {
  const identify = useIdentifier();
  // Sits on the outer View, so the measured corner is that of the whole bubble and not of the
  // circle or the text.
  const area = useRef<ComponentRef<typeof View>>(null);
  const tint = useTint(campaign);
  // Measured at the press and not at layout, because scrolling the row moves the bubble within the
  // window. While no view is mounted the ref is null and the press does nothing.
  const open = () =>
    area.current?.measureInWindow((offsetX, offsetY) =>
      onPress({ offsetX, offsetY, campaign, index }),
    );
  // The stories are on their way before the finger has left.
  const prepare = () => {
    // Both loads are a head start, so their failures are swallowed: a rejection left alone would
    // be reported as unhandled, though the press itself does not depend on either.
    Image.prefetch(campaign.imageUrl).catch(() => {});
    import('../../Components/CampaignsModal').catch(() => {});
  };
  return (
    <View ref={area} style={styles.bubble}>
      <PressableOpacity {...identify(`campaignBubble/${index}`)} onPressIn={prepare} onPress={open}>
        <View style={styles.circle}>
          <View style={[styles.tint, { backgroundColor: tint }]} />
          <CampaignIcon campaign={campaign} style={styles.icon} />
        </View>
        <Text typography="h5" color="blueGrey" center numberOfLines={2} style={styles.amount}>
          {campaign.campaignAmount}
        </Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    // A finger that misses the link meets the row below.
    zIndex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 24,
  },
  all: { color: '#018fec' },
  row: { paddingLeft: 24, paddingRight: 9, paddingTop: 12 },
  bubble: { width: 70, height: 120, marginRight: 15 },
  circle: {
    width: 70,
    height: 70,
    borderRadius: 35,
    backgroundColor: 'white',
    shadowColor: '#969bac',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 6,
    elevation: 4,
  },
  tint: { ...StyleSheet.absoluteFill, borderRadius: 35, opacity: 0.2 },
  icon: { position: 'absolute', top: 6, left: 7, width: 56, height: 56 },
  amount: { marginTop: 7 },
});
