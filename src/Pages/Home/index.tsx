/*
 * Draws the home screen: campaign bubbles, policies, products and personal cards in one scrolling
 * page, with sheets and dialogs laid over it. `useHomeRefresh` starts the loading and tells what
 * is still awaited, while the sections read their data from the stores, so that one can appear
 * before another. Pressing a bubble puts its payload into the `story` state, which mounts the
 * story modal; the modal gets the setter of that same state. Sections that draw campaigns or
 * policies are wrapped in error boundaries tied to the store value they depend on.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { type StoryPayload, storyGroups } from '../../Components/CampaignsModal/storyGroups';
import { ErrorBoundary } from '../../Components/ErrorBoundary';
import { Gradients } from '../../Components/Gradients';
import { HamburgerHeader } from '../../Components/Headers/HeaderWithHamburger';
import { lazyComponent } from '../../Components/lazyComponent';
import { subscribe } from '../../controllers/eventBus';
import { fireBaseController } from '../../controllers/fireBaseController';
import { convertActivePoliciesToArray } from '../../GlobalFunctions';
import { Presence } from '../../platform/presence';
import { scrollToTop } from '../../platform/scrollToTop';
import { getUniquePolicies } from '../../products/getUniquePolicies';
import { useAuth, useCampaigns, usePolicies } from '../../stores';
import { HomeCampaigns } from '../Campaigns/HomeCampaigns';
import { HomePolicyCard } from './HomePolicyCard';
import { HomeProductAndOffers } from './HomeProductAndOffers';
import { HomeSheets } from './HomeSheets';
import { PoliciesNotice } from './PoliciesNotice';
import { SpeciealForMe } from './SpeciealForMe';
import { CampaignsToCome } from './toCome';
import { useHomeRefresh } from './useHomeRefresh';
import { useSpecialForMe } from './useSpecialForMe';

const nothing = () => null;
/**
 * Both are drawn under a condition, a pressed story or a required update, so their modules are
 * imported dynamically instead of together with the screen.
 */
const CampaignsModal = lazyComponent(() => import('../../Components/CampaignsModal'), nothing);
const UpdateDialog = lazyComponent(() => import('./UpdateDialog'), nothing);

/** Where the app begins, and where purchases and the sign-in lead back to. */
export function Home() {
  const { isUserLoggedIn, sessionNumber } = useAuth();
  const { campaigns } = useCampaigns();
  const { activePolicies } = usePolicies();
  // `isRaffleAhead` stays true until the raffle lookup of the current session has ended, and after
  // an offer until `popupShowed` is set. It reaches the sheets as `mustWait`.
  const { areCampaignsAwaited, isConsentAwaited, isRaffleAhead, isOutdated } = useHomeRefresh();
  const [story, setStory] = useState<StoryPayload>();

  const openStory = (payload: StoryPayload) => {
    setStory(payload);
    fireBaseController().logEvents('story_click', { category: payload.campaign.campaignAmount });
  };

  // The session number is the key of `HomeSheets`, so signing in or out with a new number mounts
  // it afresh and no local state passes from one session to the next. `useTop()` stands inside the
  // markup but runs on every render, as a hook must.
  return (
    <View style={styles.screen}>
      <HamburgerHeader showLogo canShowSignIn={!isUserLoggedIn} />
      <View style={styles.page}>
        <ScrollView
          ref={useTop()}
          showsVerticalScrollIndicator={false}
          bounces={false}
          contentContainerStyle={styles.content}
        >
          <ErrorBoundary of={campaigns}>
            <Campaigns areAwaited={areCampaignsAwaited} onPress={openStory} />
          </ErrorBoundary>
          <ErrorBoundary of={activePolicies}>
            <Policies />
          </ErrorBoundary>
          <HomeProductAndOffers />
          <ErrorBoundary of={activePolicies}>
            <SpecialForMe isAwaited={isConsentAwaited} />
          </ErrorBoundary>
        </ScrollView>
        <Gradients top height={12} />
      </View>
      {isOutdated && <UpdateDialog />}
      {story && <CampaignsModal data={story} visible setModalState={setStory} />}
      <ErrorBoundary of={activePolicies}>
        <HomeSheets key={sessionNumber} mustWait={isRaffleAhead} />
      </ErrorBoundary>
    </View>
  );
}

/**
 * Who only goes back finds the screen where he left it. Who comes home anew begins at its top, and so
 * does who signs in or out.
 */
function useTop() {
  const scroller = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // The ref is null while the scroll view is not mounted, and then there is nothing to scroll.
    const scrollUp = () => scroller.current && scrollToTop(scroller.current);
    const homecomings = subscribe('home-wanted', scrollUp);
    // The listener hears every change in the auth store, so the numbers are compared: going from
    // session 3 to 4 scrolls up, while another change within session 3 leaves the position alone.
    const sessions = useAuth.subscribe((now, before) => {
      if (now.sessionNumber !== before.sessionNumber) scrollUp();
    });
    // Both subscriptions outlive a render and must end with the screen, or they would go on
    // calling into an unmounted one.
    return () => {
      homecomings();
      sessions();
    };
  }, []);
  return scroller;
}

interface CampaignsProps {
  areAwaited: boolean;
  onPress: (payload: StoryPayload) => void;
}

function Campaigns({ areAwaited, onPress }: CampaignsProps) {
  // A group is a list of campaigns that share one bubble; its first campaign stands for it in the
  // row.
  const groups = storyGroups(useCampaigns().campaigns);
  // The placeholders need both conditions. A failed load also ends the waiting, so the pale row
  // then disappears instead of staying for good.
  return (
    <View style={styles.campaigns}>
      {groups.length === 0 && areAwaited && <CampaignsToCome />}
      <Presence>
        {groups.length > 0 && (
          <HomeCampaigns campaigns={groups.map(([first]) => first)} onPress={onPress} />
        )}
      </Presence>
    </View>
  );
}

function Policies() {
  const { isUserLoggedIn } = useAuth();
  const policies = convertActivePoliciesToArray(usePolicies().activePolicies);
  // `Presence` stays mounted while its child comes and goes with the condition inside it. When
  // signed out, neither the notice nor the card is drawn.
  return (
    <>
      {isUserLoggedIn && policies.length === 0 && <PoliciesNotice />}
      <Presence>
        {isUserLoggedIn && policies.length > 0 && <HomePolicyCard policies={policies} />}
      </Presence>
    </>
  );
}

function SpecialForMe({ isAwaited }: { isAwaited: boolean }) {
  const { isUserLoggedIn } = useAuth();
  const { activePolicies } = usePolicies();
  const { cards } = useSpecialForMe();
  const servicePart = getUniquePolicies(activePolicies);
  // A missing campaign approval is reason enough to show the section, even with four empty lists.
  // Once it is given, one entry decides: lengths 0, 0, 1, 0 show the section and 0, 0, 0, 0 hide
  // it.
  const hasCards =
    !cards.campaignApprovalPart ||
    [cards.campaignPart, cards.renewalPart, servicePart, cards.kmNotificationPart].some(
      ({ length }) => length > 0,
    );
  // Until the consent has been looked up, an approval that is merely unknown could pass for one
  // that was refused, so nothing is drawn before that.
  return (
    <Presence>
      {isUserLoggedIn && !isAwaited && hasCards && (
        <SpeciealForMe showHeader {...cards} servicePart={servicePart} />
      )}
    </Presence>
  );
}

/**
 * The negative margin of 24 cancels the `gap` of 24 in `content`, so the section after the bubbles
 * follows them directly.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  page: { flex: 1 },
  // Its end stays clear of the phone's own buttons.
  content: { paddingTop: 14, paddingBottom: 56, gap: 24 },
  // The bubbles have room of their own below them.
  campaigns: { marginBottom: -24 },
});
