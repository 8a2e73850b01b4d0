/*
 * Draws one policy as a card of fixed height, with its name, remaining term, number and insured
 * things. A press on the card opens the details. While the policy is in its renewal period, a chip
 * lies over the card and leads to the renewal, or to the details where canRenew says no. Colour
 * and term come from the same policyDetailsParams, so the card and its ring agree.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../../Components/Icon';
import { PolicyAssets } from '../../../Components/PolicyAssets';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { TermRing } from '../../../Components/TermRing';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { openPolicyDetails, policyDetailsParams } from '../../../journeys/policyDetails';
import { RenewalRouter } from '../../../journeys/RenewalRouter';
import { Entrance } from '../../../platform/entrance';
import type { IPolicy } from '../../../stores';
import { type Area, useArea } from '../../../stores/areas';
import { CommonStyles, GlobalFonts, legible } from '../../../theme';
import { toTurkishTitleCase } from '../../../toTurkishTitleCase';
import { canRenew } from './renewal';

export const CARD_HEIGHT = 178;
/**
 * Lies outside the card's width as a right margin, so a card of 327 takes up 334 in the list.
 */
export const CARD_GAP = 7;
export const MARGIN = 24;

/** On a narrow phone a card ends where the rest of the screen does, and the next one peeps out behind it. */
export const useCardWidth = () => Math.min(327, useWindowDimensions().width - 2 * MARGIN);

interface PolicyCardProps {
  policy: IPolicy;
  position: number;
  /** The time at which the card comes in. One that the list draws anew later does not wait. */
  appearsAt: number;
}

export function PolicyCard({ policy, position, appearsAt }: PolicyCardProps) {
  const area = useArea();
  const identify = useIdentifier();
  // Used for the renewal alone, which waits for a journey. Opening the details has nothing to wait
  // for.
  const run = useOneAtATime();
  // The screen less both margins, at most 327: a screen of 360 gives 312, and one of 400 gives
  // 327.
  const width = useCardWidth();
  // Worked out once and kept, so drawing the card again does not change its delay. A time 300 ms
  // ahead gives 300, and one already past gives 0. The ring below uses the same delay and so
  // starts with the card.
  const [delay] = useState(() => Math.max(0, appearsAt - Date.now()));
  const params = policyDetailsParams(policy);
  const { color } = params;
  // Text, arrow and chip use this variant, while the border and the thin rule keep the plain
  // colour.
  const textColor = legible(color);
  return (
    <Entrance from={{ scale: 0.8 }} delay={delay} style={[styles.place, { width }]}>
      <PressableOpacity
        {...identify(`policyCard/${position}`)}
        style={[styles.card, { borderBottomColor: color }]}
        onPress={() => openDetails(policy)}
      >
        <View style={styles.head}>
          <Text numberOfLines={2} color="navyBlue" style={styles.title}>
            {toTurkishTitleCase(policy.policyName)}
          </Text>
          <TermRing {...params} delay={delay} />
        </View>
        <Text typography="h5Extra" style={{ color: textColor }}>
          POLİÇE NO: {policy.policyNumber.toLocaleUpperCase('tr')}
        </Text>
        <View style={[styles.rule, { backgroundColor: color }]} />
        <PolicyAssets policyType={policy.policyGroup} policy={policy} />
        <View style={styles.details}>
          <Text typography="h5Extra" style={{ color: textColor }}>
            Detaylar
          </Text>
          <Icon name="Arrow-1-Right" size={14} color={textColor} strokeWidth={10} />
        </View>
      </PressableOpacity>
      {policy.inRenewalPeriod && (
        <PressableOpacity
          {...identify(`policyRenewal/${position}`)}
          hitSlop={8}
          style={[styles.chip, { backgroundColor: textColor }]}
          onPress={() => run(() => renew(area, policy))}
        >
          <Icon name="Info" size={14} color="white" />
          <Text typography="h6Extra" color="white">
            Yenilemeniz bulunmaktadır.
          </Text>
        </PressableOpacity>
      )}
    </Entrance>
  );
}

/**
 * Logs the click by name alone and the view with number and dates. The renewal path calls
 * openPolicyDetails directly, so a page opened from there counts as neither.
 */
function openDetails(policy: IPolicy) {
  const { policyName, policyNumber, startDate, endDate } = policy;
  openPolicyDetails(policy);
  const { logEvents } = fireBaseController();
  logEvents('policy_detail_click', { policy_name: policyName });
  logEvents('policy_view', {
    policy_name: policyName,
    policy_id: policyNumber,
    policy_start_date: startDate,
    policy_end_date: endDate,
  });
}

async function renew(area: Area, policy: IPolicy) {
  const { policyName, policyNumber, policyType } = policy;
  // Logged before the check, so a press on a policy that cannot be renewed here is counted too.
  fireBaseController().logEvents('policy_renewal_click', { policy_name: policyName });
  if (!canRenew(policy)) {
    // Its page says who looks after the policy.
    openPolicyDetails(policy);
    return;
  }
  // Awaited so that the promise given to run lasts as long as the renewal does.
  await RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(
    policyType.extCode,
    policyNumber,
  );
}

/**
 * The chip is placed absolutely, so its coming and going does not move the rest of the card. Its
 * bottom of 18 is the card's lower padding of 10 plus the border of 8, and its height of 25 is
 * that of the details row, which puts both on one level. In that row the automatic top margin
 * takes up whatever height is left above it.
 */
const styles = StyleSheet.create({
  place: { height: CARD_HEIGHT, marginRight: CARD_GAP },
  card: {
    flex: 1,
    padding: 16,
    paddingBottom: 10,
    borderBottomWidth: 8,
    ...CommonStyles.card,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', height: 48 },
  title: { ...GlobalFonts.extraBold, width: '85%', paddingRight: 8, fontSize: 16 },
  rule: { width: 39, height: 2, marginVertical: 8, opacity: 0.3 },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    height: 25,
    marginTop: 'auto',
  },
  chip: {
    position: 'absolute',
    left: 16,
    bottom: 18,
    width: 166,
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 13,
  },
});
