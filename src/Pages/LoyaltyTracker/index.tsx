/*
 * Puts the wallet page together: balance and level on top, the history of points in a sheet, a
 * window with tasks and a passing note. Each visit starts two readings. The points end up in the
 * badge store, from which the page renders, while the gifts are taken from their reading. The
 * sheet moves one animated value, and the balance, the level card and the handle follow it.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { Handle } from '../../Components/CustomHandle';
import { PageContainer } from '../../Components/PageContainer';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { fireBaseController } from '../../controllers/fireBaseController';
import { go } from '../../navigation';
import { heard } from '../../navigation/heard';
import type { ProfileRoutes } from '../../navigation/routes/profile';
import { Sheet, SheetList } from '../../platform/sheet';
import { getContactGifts, getCustomerLoyaltyDetailPoints } from '../../services/userpoint';
import { useContact, useUserBadgeStore } from '../../stores';
import { awaited } from '../../stores/areas';
import { LevelCard } from './LevelCard';
import { PointHistoryItem } from './PointHistoryItem';
import { PointModal } from './PointModal';
import { UserPointBadge } from './UserPointBadge';
import { LOWEST_PAGE, useWalletLayout } from './walletLayout';

interface LoyaltyTrackerProps {
  route: RouteProp<ProfileRoutes, 'LoyaltyTracker'>;
}

/** The wallet: what the customer's points are worth, where they came from and what they went into. */
export function LoyaltyTracker({ route }: LoyaltyTrackerProps) {
  // Before isKnown is true the numbers do not come from an answer, so the balance is withheld and
  // the history is left empty.
  const { isKnown, totalPoints, loyaltyPoints, tarvoCascoLoyaltyPoints, pointsDetail } =
    useUserBadgeStore();
  const { externalContactNumber } = useContact();
  const identify = useIdentifier();
  const { isLow, sheetHeights } = useWalletLayout();
  // Created once and kept for the life of the page. A new value on each render would cut the parts
  // off from the sheet they follow.
  const [rise] = useState(() => new Animated.Value(0));
  const [showsTasks, setShowsTasks] = useState(false);
  const toast = useToast();

  // Stands before the readings because effects run in the order of their declaration. It logs once
  // per mount, not once per visit.
  useEffect(logWalletView, []);
  // Both readings start again when this text changes, through another customer or another asOf. A
  // conversion can thus refresh the page by passing a new asOf.
  const visit = `${externalContactNumber}/${route.params?.asOf}`;
  const points = useReading((area) => awaited(getCustomerLoyaltyDetailPoints, area), visit);
  // Shared by the automatic reading and by the new attempt in showCodes.
  const readGifts = () => getContactGifts(externalContactNumber);
  const gifts = useReading((area) => awaited(readGifts, area), visit);

  // Can pass the balance on unchecked, because the button that leads here works only once the
  // balance is known.
  const convertPoints = () => {
    fireBaseController().logEvents('money_point_click', {});
    go('ProfileNavigator', {
      screen: 'ConvertPoints',
      params: { totalPoints, tarvoCascoLoyaltyPoints, vsPoints: loyaltyPoints },
    });
  };
  const showCodes = async () => {
    // Codes already read are used at once. After a failed reading there is no answer, so they are
    // asked for again, and if that fails too the customer stays here. An empty list counts as an
    // answer and opens the page with its notice.
    const giftList = gifts.answer ?? (await heard(readGifts));
    if (giftList) go('ProfileNavigator', { screen: 'ConvertedCodes', params: { giftList } });
  };

  // The order of the parts matters: later ones lie above earlier ones, so the sheet can slide over
  // the balance and the toast appears above the sheet. While the points are loading, the empty
  // history says nothing, so that nobody reads too early that there are no movements.
  const page = (
    <>
      <UserPointBadge
        totalPoints={isKnown ? totalPoints : undefined}
        onConvert={convertPoints}
        // Who could not be told whether he has codes can ask again.
        onShowCodes={['ready', 'failed'].includes(gifts.state) ? showCodes : undefined}
        rise={rise}
      />
      <LevelCard onPress={() => setShowsTasks(true)} rise={rise} />
      <Sheet
        snapPoints={sheetHeights}
        position={rise}
        handle={<Handle style={styles.handle} animatedIndex={rise} />}
        style={styles.sheet}
      >
        <SheetList
          data={isKnown ? pointsDetail : []}
          keyExtractor={(_, position) => String(position)}
          ListHeaderComponent={
            <Text typography="h2" color="darkGreyBlue" role="heading" style={styles.heading}>
              Puan Geçmişi
            </Text>
          }
          renderItem={({ item, index }) => (
            <PointHistoryItem
              movement={item}
              onInfo={toast.show}
              identifier={identify(`pointInfo/${index}`)}
            />
          )}
          ListEmptyComponent={
            points.state === 'loading' ? undefined : (
              <ReadingNotice of={points} nothing="Henüz puan hareketiniz bulunmamaktadır." isLow />
            )
          }
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.history}
        />
      </Sheet>
      {toast.text && (
        <View role="status" style={styles.toast}>
          <Text color="darkGreyBlue" numberOfLines={2}>
            {toast.text}
          </Text>
        </View>
      )}
      <PointModal {...identify('userLevelModal')} visible={showsTasks} setVisible={setShowsTasks} />
    </>
  );
  // On a low screen the page gets a fixed least height and scrolls. The balance and the level are
  // placed absolutely and would give the scroll view no height by themselves.
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      {isLow ? <ScrollView contentContainerStyle={styles.lowScreen}>{page}</ScrollView> : page}
    </PageContainer>
  );
}

/** What the customer sees of his points before they are read anew. */
function logWalletView() {
  const { totalPoints, userLevel } = useUserBadgeStore.getState();
  fireBaseController().logEvents('wallet_viewed', { amount: totalPoints, status: userLevel.title });
}

/** A text that goes by itself. Another one takes its place. */
function useToast() {
  // The text is wrapped in an object so that showing the same text again counts as a change and
  // starts the time anew. React would ignore an equal string.
  const [toast, setToast] = useState<{ text: string }>();
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), 3000);
    // Stops the old timer when another text arrives or the page goes. A text shown 2 seconds after
    // the first therefore stays until second 5 and is not removed at second 3.
    return () => clearTimeout(timer);
  }, [toast]);
  return { text: toast?.text, show: (text: string) => setToast({ text }) };
}

/**
 * Shared by the sheet and its handle, so that they look like one surface.
 */
const GROUND = '#FAFAFA';

const styles = StyleSheet.create({
  lowScreen: { height: LOWEST_PAGE },
  sheet: { backgroundColor: GROUND },
  handle: { backgroundColor: GROUND, borderTopLeftRadius: 26, borderTopRightRadius: 26 },
  heading: { marginBottom: 16 },
  history: { paddingHorizontal: 36, paddingBottom: 50 },
  toast: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    left: 12,
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#018FEC',
    borderRadius: 10,
    backgroundColor: 'white',
  },
});
