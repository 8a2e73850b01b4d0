/*
 * Draws a gift voucher in two forms: a short ticket for the list, and one whose code is rubbed
 * free. In the second, each move passes from ScratchCard through Code, which changes the hint, to
 * the callback of useScratchEvents, which reports and copies. What has been done is remembered in
 * the ticket and not in Code, because Code is unmounted whenever the details are open.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { ToastController } from '../../controllers/overlayControllers';
import { go } from '../../navigation';
import { copy } from '../../platform/clipboard';
import { SmoothCard } from '../../platform/smoothCard';
import { checkCampaingCodes } from '../../services/campaign';
import { type IGiftCodeCampaign, useContact } from '../../stores';
import { GlobalShadows, usePicture } from '../../theme';
import { conditions } from './conditions';
import { ScratchCard } from './ScratchCard';
import { ENOUGH } from './ScratchGrid';
import { TearLine, TicketHead } from './Ticket';

/**
 * Shared with the page around the ticket, so that the notches look like holes in it.
 */
export const ORANGE = '#ED7239';

interface ScratchCardComponentProps {
  campaign: IGiftCodeCampaign;
  /** On its own page, where its code is rubbed free; else in the list. */
  detailed: boolean;
  used: boolean;
  /** In the list. */
  position?: number;
}

/** A gift voucher that looks like a ticket. */
export const ScratchCardComponent = ({ detailed, ...ticket }: ScratchCardComponentProps) =>
  detailed ? <TicketToScratch {...ticket} /> : <ListedTicket {...ticket} />;

type TicketProps = Omit<ScratchCardComponentProps, 'detailed'>;

/**
 * The position only makes the button's identifier distinct: the third ticket has showCode/2.
 */
function ListedTicket({ campaign, used, position = 0 }: TicketProps) {
  const identify = useIdentifier();
  return (
    <View style={[styles.listed, { opacity: used ? 0.5 : 1 }]}>
      <TicketHead campaign={campaign} />
      <TearLine notchColor="#f1f1f4" />
      <RadiusButton
        {...identify(`showCode/${position}`)}
        innerText="KODU GÖSTER"
        disabled
        backGroundColor={ORANGE}
        onPress={() => go('GetCampaignCode', { campaign })}
        style={styles.showCode}
      />
    </View>
  );
}

function TicketToScratch({ campaign, used }: TicketProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // Called here so that its memory outlives Code. Inside Code, opening and closing the details
  // would allow a second report and a second copy.
  const scratch = useScratchEvents(campaign);
  // With the details open the ticket loses its margin and round corners and so has the full width
  // for the text.
  const measures = isExpanded ? { margin: 0, radius: 0 } : { margin: 20, radius: 15 };
  return (
    <SmoothCard {...measures}>
      <TicketHead campaign={campaign} />
      {isExpanded &&
        conditions.map((condition) => (
          <Text key={condition} typography="text14" color="darkGreyBlue" style={styles.condition}>
            • {condition}
          </Text>
        ))}
      <DetailsButton isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />
      {!isExpanded && (
        <>
          <TearLine notchColor={ORANGE} />
          <Code code={campaign.campaignCode} used={used} onScratch={scratch} />
        </>
      )}
    </SmoothCard>
  );
}

/** The insurer hears of the first touch, and the customer gets a copy of the code he has won. */
function useScratchEvents({ campaignCode }: IGiftCodeCampaign) {
  const { externalContactNumber } = useContact();
  // Refs and not state: several moves can reach the same callback before the next render, and a
  // ref shows the change at once.
  const isReported = useRef(false);
  const isCopied = useRef(false);

  return (percentCompleted: number) => {
    // 70 does nothing, 71 copies. The mark is set before the copying starts, since further moves
    // arrive while that is still under way.
    if (percentCompleted > ENOUGH && !isCopied.current) {
      isCopied.current = true;
      // copy answers whether it has worked; the toast claims a copied code only then.
      copy(campaignCode).then((hasWorked) => {
        if (hasWorked) new ToastController().show('Kod kopyalandı!', '');
      });
    }
    // Any first call reports, even one that comes with 100 because the code was revealed without
    // rubbing. It is marked beforehand, so a failed report is not repeated.
    if (!isReported.current) {
      isReported.current = true;
      // A failure is swallowed, because the customer can go on without the report and an unhandled
      // rejection would be raised otherwise.
      checkCampaingCodes({ campaignCodeList: [campaignCode], externalContactNumber }).catch(
        () => {},
      );
    }
  };
}

interface DetailsButtonProps {
  isExpanded: boolean;
  onPress: () => void;
}

/**
 * Holds no state of its own; text, arrow and aria-expanded all follow isExpanded, so they cannot
 * disagree.
 */
function DetailsButton({ isExpanded, onPress }: DetailsButtonProps) {
  const identify = useIdentifier();
  return (
    <PressableOpacity
      {...identify('details')}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={styles.details}
    >
      <Text typography="h5" style={{ color: ORANGE }}>
        {isExpanded ? 'Detayları Gizle' : 'Detayları Gör'}
      </Text>
      <Icon name={isExpanded ? 'Arrow-1-Top' : 'Arrow-1-Bottom'} size={16} color={ORANGE} />
    </PressableOpacity>
  );
}

interface CodeProps {
  code: string;
  used: boolean;
  onScratch: (percentCompleted: number) => void;
}

/**
 * The code is drawn first and the card after it over the same box, so rubbing uncovers a text that
 * is already there. A used voucher gets neither card nor hint, and its onScratch is never called.
 */
function Code({ code, used, onScratch }: CodeProps) {
  const { width } = useWindowDimensions();
  const foil = usePicture('giftVouchers', 'foil');
  // Starts at false with each mounting, in step with the card, which is covered anew then.
  const [isFree, setIsFree] = useState(false);
  // Both get each share: the hint changes here, while the caller decides about report and copy.
  const scratch = (percentCompleted: number) => {
    if (percentCompleted > ENOUGH) setIsFree(true);
    onScratch(percentCompleted);
  };
  // On a window 390 wide the box is 234 by 60. Once the code is free, the hint becomes a blank
  // rather than going away, which keeps its line and the height of the ticket.
  return (
    <>
      <View style={[styles.code, { width: width * 0.6 }]}>
        <Text typography="h1Small" center selectable style={{ color: ORANGE }}>
          {code}
        </Text>
        {!used && (
          <ScratchCard
            source={foil}
            brushWidth={12}
            onScratch={scratch}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
      {!used && (
        <Text typography="text" color="blueGrey" center style={styles.hint}>
          {isFree ? ' ' : 'Bu alanı kazıyınız'}
        </Text>
      )}
    </>
  );
}

/**
 * The code box needs its fixed height, as the card over it is positioned absolutely and adds none.
 * Its squares of 12 fit five times into these 60 points.
 */
const styles = StyleSheet.create({
  listed: {
    marginHorizontal: 20,
    borderRadius: 15,
    backgroundColor: '#fff',
    ...GlobalShadows[5],
  },
  showCode: { marginTop: 8, marginBottom: 20 },
  condition: { marginHorizontal: 20, marginBottom: 10, lineHeight: 20 },
  details: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: ORANGE,
  },
  code: { alignSelf: 'center', justifyContent: 'center', height: 60, marginTop: 8 },
  hint: { marginTop: 8, marginBottom: 20 },
});
