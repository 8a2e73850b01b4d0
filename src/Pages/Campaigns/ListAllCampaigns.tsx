/*
 * Shows one card for the first campaign of each story group and opens the story modal over the
 * list when a card is pressed. The card measures itself and sends its place, campaign and index
 * up; that payload is the page's only state and decides whether the modal is mounted. The
 * campaigns are read from the store and no request is made here, so the page shows what the store
 * holds at that moment.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import CampaignsModal from '../../Components/CampaignsModal';
import { CampaignIcon } from '../../Components/CampaignsModal/CampaignIcon';
import {
  isAnnouncement,
  isDiscount,
  timeToEnd,
} from '../../Components/CampaignsModal/campaignTexts';
import {
  campaignKeys,
  type StoryPayload,
  storyGroups,
} from '../../Components/CampaignsModal/storyGroups';
import { useTint } from '../../Components/CampaignsModal/useTint';
import { FadingScrollView } from '../../Components/FadingScrollView';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PageContainer } from '../../Components/PageContainer';
import { Pressable } from '../../Components/Pressable';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { goBackOnce } from '../../navigation';
import { type ICampaign, useCampaigns } from '../../stores';
import { CommonStyles, GlobalFonts, legible, useColors } from '../../theme';

/** All campaigns in a list, as the home screen fetched them. */
export default function ListAllCampaigns() {
  const identify = useIdentifier();
  const { navyBlue } = useColors();
  // Undefined until a card is pressed. The modal receives the setter itself, so it can replace the
  // payload or clear it, and clearing it unmounts the modal.
  const [tapped, setTapped] = useState<StoryPayload>();
  // Grouping comes first, so the index of a card counts story groups and not single campaigns. The
  // keys are made from this same shortened list; made from the full one, they would no longer
  // match the indexes.
  const campaigns = storyGroups(useCampaigns().campaigns).map(([first]) => first);
  const keys = campaignKeys(campaigns);
  return (
    <PageContainer noHorizontalPadding>
      <CloseButton
        {...identify('close')}
        color={navyBlue}
        onPress={goBackOnce}
        style={styles.close}
      />
      <ScreenTitle color="navyBlue" style={styles.title}>
        KAMPANYA VE DUYURULAR
      </ScreenTitle>
      <FlatList
        data={campaigns}
        renderScrollComponent={(props) => <FadingScrollView {...props} />}
        keyExtractor={(_, index) => keys[index] ?? ''}
        renderItem={({ item, index }) => (
          <CampaignCard campaign={item} index={index} onPress={setTapped} />
        )}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      {tapped && <CampaignsModal visible data={tapped} setModalState={setTapped} />}
    </PageContainer>
  );
}

interface CampaignCardProps {
  campaign: ICampaign;
  index: number;
  onPress: (payload: StoryPayload) => void;
}

function CampaignCard({ campaign, index, onPress }: CampaignCardProps) {
  const identify = useIdentifier();
  const card = useRef<ComponentRef<typeof View>>(null);
  // May be empty, in which case the card leaves the line about the end out.
  const end = timeToEnd(campaign);
  // The list scrolls, so the place of the card is asked for at the press. The callback runs later,
  // with the corner of the card in window coordinates.
  const open = () =>
    card.current?.measureInWindow((offsetX, offsetY) =>
      onPress({ offsetX, offsetY, campaign, index }),
    );
  return (
    <Pressable ref={card} role="button" {...identify(`campaignCard/${index}`)} onPress={open}>
      <View style={styles.card}>
        <View style={styles.texts}>
          <Text typography="h5" color="navyBlue" numberOfLines={2}>
            {isDiscount(campaign) ? campaign.header : campaign.campaignAmount}
          </Text>
          {end && (
            <Text color="primary" style={styles.end}>
              {` ${end}`}
            </Text>
          )}
        </View>
        <CampaignIcon campaign={campaign} style={styles.icon} />
        {!isAnnouncement(campaign) && <Badge campaign={campaign} />}
      </View>
    </Pressable>
  );
}

function Badge({ campaign }: { campaign: ICampaign }) {
  // GREEN is passed along as the colour to fall back on. As long as there is no tint at all, the
  // bubble is drawn transparent, which keeps its room without flashing a wrong colour.
  const tint = useTint(campaign, GREEN);
  // A discount is written as it comes, other amounts get the currency: 1000 becomes "1000TL". The
  // font size is reckoned from this finished text: six characters give 60 / 6 = 10, four or fewer
  // stay at the upper limit of 14, and from ten on it is 6.
  const amount = `${campaign.campaignAmount}${isDiscount(campaign) ? '' : 'TL'}`;
  return (
    <View style={styles.badge}>
      <Icon name="Bubble" size={50} strokeWidth={15} color={tint ? legible(tint) : 'transparent'} />
      <Text
        typography="h3"
        color="white"
        center
        numberOfLines={1}
        style={[styles.amount, { fontSize: fontSizeFor(amount) }]}
      >
        {` ${amount} `}
      </Text>
    </View>
  );
}

/** White amounts could not be read without a colour. */
const GREEN = '#228B22';

/** A long amount is written smaller, to stay on its badge. */
const fontSizeFor = (amount: string) => Math.max(6, Math.min(14, 60 / amount.length));

/**
 * The amount lies over the badge's icon. Its width and line height of 50 equal the size of that
 * icon, which centres the single line on it; a change to one needs the other.
 */
const styles = StyleSheet.create({
  close: { marginTop: 16, marginRight: 24 },
  title: { marginTop: 30, marginHorizontal: 24, fontSize: 15, ...GlobalFonts.extraBold },
  list: { paddingTop: 10, paddingHorizontal: 24, paddingBottom: 70 },
  card: {
    ...CommonStyles.card,
    height: 98,
    marginVertical: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  texts: { width: '65%', paddingTop: 10 },
  end: { fontSize: 8.1, ...GlobalFonts.extraBold },
  icon: { flex: 1, maxWidth: 130, height: 40 },
  badge: { position: 'absolute', top: -20, right: -12 },
  amount: { position: 'absolute', width: 50, lineHeight: 50 },
});
