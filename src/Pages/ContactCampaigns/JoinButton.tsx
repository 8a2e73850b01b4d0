/*
 * Enrols the customer in a campaign on a press, then changes the button's label and colours and
 * shows a success alert. The call goes through withLog to be counted and through done, whose
 * result decides whether the button changes. After a failure the button stays as it was.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import { AlertController } from '../../controllers/overlayControllers';
import { done } from '../../navigation/heard';
import { NOT_COMPLETED } from '../../services/client/backend.types';
import { type IContactCampaign, participateContactCampaign } from '../../services/contactCampaigns';
import { useContact } from '../../stores';
import { withLog } from './withLog';

const alerts = new AlertController();

export function JoinButton({ campaignId }: Pick<IContactCampaign, 'campaignId'>) {
  // Starts as false on each mount: it records a join made here and does not ask the back-end about
  // an earlier one.
  const [hasJoined, setHasJoined] = useState(false);
  const { externalContactNumber } = useContact();
  const identify = useIdentifier();

  const joinTheCampaign = async () => {
    const request = {
      campaignId,
      contactNumber: externalContactNumber,
      parameters: { parametersInfo: {} },
    };
    const isDone = await done(() => withLog(participateContactCampaign(request)), {
      onFailure: () => alerts.alert('Uyarı', NOT_COMPLETED),
    });
    if (!isDone) return;
    // Set before the alert, so the button already shows the join when the alert is closed.
    setHasJoined(true);
    alerts.successAlert(
      'Tebrikler!',
      'Kampanya’ya katılımınız başarıyla gerçekleşti.',
      [{ label: 'Tamam', action: () => {} }],
      'checkmark',
    );
  };

  return (
    <RadiusButton
      {...identify('pressable-copyCode')}
      innerText={hasJoined ? 'Kampanya’ya Katılım Sağladınız' : 'Kampanya’ya Katıl'}
      disabled={!hasJoined}
      onPress={joinTheCampaign}
      width={300}
      style={styles.button}
      {...(hasJoined && { buttonActivity: true, backGroundColor: '#CEEBFF', color: '#001248' })}
    />
  );
}

const styles = StyleSheet.create({ button: { marginTop: 24 } });
