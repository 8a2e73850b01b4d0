/*
 * Draws the pill with the remaining time, the logo and the title of a story from their props
 * alone. Pill and logo leave the decision to campaignTexts: an announcement never has an end, and
 * shows the white logo where other campaigns show their own icon.
 */
import { StyleSheet, View } from 'react-native';
import type { ICampaign } from '../../stores';
import { GlobalFonts } from '../../theme';
import { Picture } from '../Picture';
import { Text } from '../Text';
import { CampaignIcon } from './CampaignIcon';
import { isAnnouncement, timeToEnd } from './campaignTexts';

/** The coloured tab with the time that is left. Without an end its place stays free. */
export function EndDatePill({ campaign }: { campaign: ICampaign }) {
  // Reckoned anew at each render. It is undefined for an announcement and for an end that has
  // passed.
  const end = timeToEnd(campaign);
  // The outer view is drawn in either case, with the same height and margins, so what stands below
  // does not jump between stories. Only colour and text depend on the end.
  return (
    <View style={[styles.pill, end && styles.colored]}>
      {end && (
        <Text center style={styles.end}>
          {end}
        </Text>
      )}
    </View>
  );
}

export const StoryLogo = ({ campaign }: { campaign: ICampaign }) =>
  isAnnouncement(campaign) ? (
    <Picture group="dialogs" name="logoWhite" style={styles.logo} />
  ) : (
    <CampaignIcon campaign={campaign} style={styles.icon} />
  );

/**
 * A title that needs more than eight lines is cut.
 */
export const StoryTitle = ({ children }: { children: string }) => (
  <Text
    role="heading"
    typography="h1Small"
    color="white"
    center
    numberOfLines={8}
    style={styles.title}
  >
    {children}
  </Text>
);

const styles = StyleSheet.create({
  pill: {
    width: 188,
    height: 46,
    marginVertical: 50,
    paddingLeft: 4,
    paddingRight: 12,
    justifyContent: 'center',
    borderTopRightRadius: 119,
    borderBottomRightRadius: 119,
  },
  colored: { backgroundColor: 'rgb(244, 246, 250)' },
  end: { color: 'rgb(116, 140, 180)', fontSize: 14, ...GlobalFonts.extraBold },
  logo: { alignSelf: 'center', height: 40, marginHorizontal: 32 },
  // Most are square, and would be lost in less.
  icon: { alignSelf: 'center', width: 70, height: 64, marginHorizontal: 32 },
  title: { marginTop: 25, marginHorizontal: 32 },
});
