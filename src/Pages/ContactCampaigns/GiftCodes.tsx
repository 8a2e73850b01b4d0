/*
 * Fetches the gift codes of a campaign on a press and swaps the button for the codes, each with a
 * way to copy it. The codes live in the component's state alone, so a new mount starts with the
 * button again. A refusal is turned into a text by giftCodeRefusal, and an empty answer gets a
 * warning of its own; in both cases the button stays for another try.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { heard } from '../../navigation/heard';
import { copy } from '../../platform/clipboard';
import {
  getContactCampaignGiftCodes,
  type IContactCampaign,
} from '../../services/contactCampaigns';
import { useContact } from '../../stores';
import { useColors } from '../../theme';
import { giftCodeRefusal } from './giftCodeRefusal';
import { withLog } from './withLog';

const alerts = new AlertController();

/** The button that asks for the customer's codes, and then the codes in its place. */
export function GiftCodes({ campaignId }: Pick<IContactCampaign, 'campaignId'>) {
  // Undefined until codes have come. An empty array must not get in here: it is truthy and would
  // replace the button with no pills at all.
  const [codes, setCodes] = useState<string[]>();
  const { externalContactNumber } = useContact();
  const identify = useIdentifier();

  const contactCampaignGiftCodes = async () => {
    // withLog returns the very promise it is given, so heard still meets a rejection. An answer
    // without codes is logged as a success, since the log looks only at how the promise settles.
    const given = await heard(
      () =>
        withLog(getContactCampaignGiftCodes({ campaignId, contactNumber: externalContactNumber })),
      { onFailure: (failure) => alerts.alert('Uyarı', giftCodeRefusal(failure)) },
    );
    if (!given) return;
    if (given.length > 0) setCodes(given);
    else sayThatCodesAreMissing();
  };

  return codes ? (
    <CodePills codes={codes} />
  ) : (
    <RadiusButton
      {...identify('pressable-copyCode')}
      innerText="Kupon Kodunu Al"
      disabled
      onPress={contactCampaignGiftCodes}
      width={300}
      style={styles.action}
    />
  );
}

const sayThatCodesAreMissing = () =>
  alerts.warning(
    'Uyarı',
    'Kampanya kodu alımınız başarısız olmuştur. Lütfen daha sonra tekrar deneyin.',
  );

/**
 * The code serves as the key of its pill, so the codes have to differ. One flag covers all pills,
 * and one badge below them confirms a copy.
 */
function CodePills({ codes }: { codes: string[] }) {
  const [isCopied, setIsCopied] = useState(false);
  const identify = useIdentifier();
  const { primary } = useColors();

  // Takes the badge away after 1000 ms. A second copy while it shows changes no state and does not
  // restart the timer: with copies at 0 and 600 ms it still vanishes at about 1000. The cleanup
  // stops the timer when the pills go away.
  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setIsCopied(false), 1000);
    return () => clearTimeout(timer);
  }, [isCopied]);

  return (
    <View style={styles.codes}>
      {codes.map((code) => (
        <View key={code} style={[styles.pill, { borderColor: primary }]}>
          <Text typography="h5" color="darkGreyBlue" selectable style={styles.code}>
            Kupon Kodunuz: {code}
          </Text>
          <PressableOpacity
            {...identify('pressable-copyCode')}
            hitSlop={12}
            onPress={async () => {
              if (await copy(code)) setIsCopied(true);
            }}
          >
            <Text typography="buttonText" color="primary">
              KOPYALA
            </Text>
          </PressableOpacity>
        </View>
      ))}
      {isCopied && (
        <View role="status" style={styles.badge}>
          <Picture group="dialogs" name="checkmark" style={styles.checkMark} />
          <Text typography="h3" color="darkGreyBlue">
            Kopyalandı
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  action: { marginTop: 24 },
  codes: { gap: 12, marginTop: 24 },
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 24,
  },
  code: { flexShrink: 1 },
  badge: { alignSelf: 'center', alignItems: 'center', gap: 4, marginTop: 12 },
  checkMark: { width: 56, height: 48 },
});
