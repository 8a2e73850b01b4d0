/*
 * Draws the card that asks for consent to be contacted, in the common frame of the special cards.
 * It holds no state and doesn't check whether consent was given: whoever renders it decides that.
 * The frame gets no onPress, so a press beside the button logs nothing.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { go } from '../../../navigation';
import { Card } from './Card';

/** Asks for the consent to be contacted. */
export function CampaignApprovalCard() {
  const identify = useIdentifier();
  return (
    <Card>
      <Text typography="h3Extra" color="dodgerBlue">
        SİZE ÖZEL BİR DENEYİM İÇİN İLETİŞİM İZNİNİZİ ONAYLAYIN
      </Text>
      <Text color="blueGrey">
        İletişim izninizi vererek, sizinle en uygun ürün, hizmet ve kampanyalar hakkında bilgi
        paylaşmamıza olanak tanıyın.
      </Text>
      <Picture group="specialForMe" name="consent" style={styles.picture} />
      <RadiusButton
        {...identify('applyPermissionBanaOzel')}
        innerText="Hemen İzin Ver"
        disabled
        width={170}
        height={41}
        onPress={() => go('mainPermissionsPage')}
      />
    </Card>
  );
}

/**
 * alignSelf centres the picture alone and leaves the texts as they are.
 */
const styles = StyleSheet.create({ picture: { width: 130, height: 95, alignSelf: 'center' } });
