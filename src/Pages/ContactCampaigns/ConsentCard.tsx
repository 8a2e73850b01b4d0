/*
 * Asks a customer for consent to campaign messages and brings back the campaign once it is given.
 * A press opens a popup with the consent text, and its save button starts givePermission. That
 * saves the consent, publishes the event that makes the campaign list load anew, reads the
 * customer's campaigns again and gives the matching one to onGiven. The caller then replaces this
 * card, which keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { CampaignConsent } from '../../Components/CampaignConsent';
import { Icon } from '../../Components/Icon';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { publish } from '../../controllers/eventBus';
import { AlertController, PopupController } from '../../controllers/overlayControllers';
import { done, heard } from '../../navigation/heard';
import { getContactGiftCodes, type IContactCampaign } from '../../services/contactCampaigns';
import { updateContactCampaignStatus } from '../../services/profile';
import { useContact } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';

interface ConsentCardProps {
  campaign: IContactCampaign;
  /** Hands over the campaign as it is for a customer who has agreed to campaign messages. */
  onGiven: (campaign: IContactCampaign) => void;
}

/** Stands in the place of a campaign's details until the customer agrees to campaign messages. */
export function ConsentCard({ campaign, onGiven }: ConsentCardProps) {
  const area = useArea();
  const { externalContactNumber } = useContact();
  const identify = useIdentifier();
  const { primary } = useColors();

  // The popup refers to givePermission, declared further down. This works because a press comes
  // after the component's body has run.
  const showPermissionModal = () =>
    new PopupController().popup(
      'Pazarlama İzni',
      '',
      [{ label: 'Kaydet', action: givePermission }],
      [{ cbType: 'webView', explanation: () => <CampaignConsent link={identify('textLink')} /> }],
    );

  const givePermission = async () => {
    const isGiven = await done(
      async () => {
        // The flag has to be saved before the event goes out: the list answers the event by
        // reading the approval status again, and could otherwise get the old one. A rejected
        // update skips publish as well.
        await updateContactCampaignStatus(area, { externalContactNumber, campaignFlag: 1 });
        publish('campaign-consent', undefined);
      },
      { onFailure: () => askToTryLater('Pazarlama izini kaydedilemedi.') },
    );
    if (!isGiven) return;
    // By now the consent is stored. If this reading fails, the card stays although the consent
    // stands, and another round saves the same flag once more.
    const current = await heard(
      () => getContactGiftCodes({ contactNumber: externalContactNumber }),
      { onFailure: () => askToTryLater('İşlem tamamlanamadı.') },
    );
    if (!current) return;
    // If campaign 3 is absent from an answer that holds only campaign 9, it is handed over
    // unchanged, so the details open either way.
    onGiven(current.find(({ campaignId }) => campaignId === campaign.campaignId) ?? campaign);
  };

  return (
    <View style={styles.card}>
      <Picture group="contactCampaigns" name="attention" style={styles.attention} />
      <Text typography="h2" color="darkGreyBlue" role="heading">
        Bilgilendirme
      </Text>
      <Text typography="text14" color="blueGrey" center style={styles.text}>
        Kampanya detaylarını görüntülemek ve kupon koduna erişmeniz için “Pazarlama İzni” metnini
        onaylamanız gerekmektedir.
      </Text>
      <PressableOpacity
        {...identify('infoCard')}
        onPress={showPermissionModal}
        style={styles.approve}
      >
        <Text typography="h3" color="primary">
          Hemen Onaylayın
        </Text>
        <Icon name="Arrow-1-Right" size={20} color={primary} />
      </PressableOpacity>
    </View>
  );
}

/**
 * Appends the request to try later, so the message has to be a full sentence with its own full
 * stop.
 */
const askToTryLater = (message: string) =>
  new AlertController().alert('Uyarı', `${message} Lütfen daha sonra tekrar deneyiniz.`);

const styles = StyleSheet.create({
  card: {
    ...CommonStyles.card,
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    marginHorizontal: 4,
    padding: 20,
  },
  attention: { width: 48, height: 48 },
  text: { lineHeight: 21 },
  approve: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
