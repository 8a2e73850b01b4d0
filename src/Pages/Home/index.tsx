import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type StoryPayload, storyGroups } from '../../Components/CampaignsModal/storyGroups';
import { HamburgerHeader } from '../../Components/Headers';
import { lazyComponent } from '../../Components/lazyComponent';
import { fireBaseController } from '../../controllers/fireBaseController';
import { Presence } from '../../platform/presence';
import { getUniquePolicies } from '../../products/getUniquePolicies';
import { useAuth, useCampaigns, usePolicies } from '../../stores';
import { HomeCampaigns } from '../Campaigns/HomeCampaigns';
import { HomePolicyCard } from './HomePolicyCard';
import { HomeProductAndOffers } from './HomeProductAndOffers';
import { HomeSheets } from './HomeSheets';
import { SpeciealForMe } from './SpeciealForMe';
import { CampaignsToCome, PoliciesToCome } from './toCome';
import { useHomeRefresh } from './useHomeRefresh';
import { useSpecialForMe } from './useSpecialForMe';

const nothing = () => null;
const CampaignsModal = lazyComponent(() => import('../../Components/CampaignsModal'), nothing);
const UpdateDialog = lazyComponent(() => import('./UpdateDialog'), nothing);

/** Where the app begins, and where purchases and the sign-in lead back to. */
export function Home() {
  const { isUserLoggedIn, sessionNumber } = useAuth();
  const { campaigns } = useCampaigns();
  const { activePolicies } = usePolicies();
  const { policies, cards } = useSpecialForMe();
  const { areCampaignsAwaited, isCustomerAwaited, isConsentAwaited, isRaffleAhead, isOutdated } =
    useHomeRefresh();
  const [story, setStory] = useState<StoryPayload>();

  const groups = storyGroups(campaigns);
  const servicePart = getUniquePolicies(activePolicies);
  const hasSpecialForMe =
    !cards.campaignApprovalPart ||
    [cards.campaignPart, cards.renewalPart, servicePart, cards.kmNotificationPart].some(
      ({ length }) => length > 0,
    );

  const openStory = (payload: StoryPayload) => {
    setStory(payload);
    fireBaseController().logEvents('story_click', { category: payload.campaign.campaignAmount });
  };

  return (
    <View style={styles.screen}>
      <HamburgerHeader showLogo canShowSignIn={!isUserLoggedIn} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.campaigns}>
          {groups.length === 0 && areCampaignsAwaited && <CampaignsToCome />}
          <Presence>
            {groups.length > 0 && (
              <HomeCampaigns campaigns={groups.map(([first]) => first)} onPress={openStory} />
            )}
          </Presence>
        </View>
        {isCustomerAwaited && policies.length === 0 && <PoliciesToCome />}
        <Presence>
          {isUserLoggedIn && policies.length > 0 && <HomePolicyCard policies={policies} />}
        </Presence>
        <HomeProductAndOffers />
        <Presence>
          {isUserLoggedIn && !isConsentAwaited && hasSpecialForMe && (
            <SpeciealForMe showHeader {...cards} servicePart={servicePart} />
          )}
        </Presence>
      </ScrollView>
      {isOutdated && <UpdateDialog />}
      {story && <CampaignsModal data={story} visible setModalState={setStory} />}
      <HomeSheets key={sessionNumber} mustWait={isRaffleAhead} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  // Its end stays clear of the phone's own buttons.
  content: { paddingTop: 8, paddingBottom: 56, gap: 24 },
  // The bubbles have room of their own below them.
  campaigns: { marginBottom: -24 },
});
