/*
 * Draws the card that asks for the mileage of one car, named by its plate. A press on the card
 * itself is logged and leads nowhere; the way to the mileage screen hangs on the button.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { plateOfPolicy } from '../../../GlobalFunctions';
import { push } from '../../../navigation';
import type { IPolicy } from '../../../stores';
import { Card } from './Card';

/**
 * Shown on the card and logged as its detail, so a change of the wording also changes what is
 * logged.
 */
const title = 'Aracınızın Kilometre Bilgisini Paylaşma Zamanı!';

/** Asks for the mileage of a car whose insurance is priced by it. */
export function KMNotificationCard({ policy }: { policy: IPolicy }) {
  // The mileage screen gets these two and the two parts of the plate, not the whole policy. A
  // renewal number goes with the policy number, as in P762 and 1.
  const { policyNumber, renewalNumber, assets } = policy;
  // The screen takes the plate in its two parts; the text on the card has plateOfPolicy put it
  // together from the same assets.
  const { licencePlateCityCode, licencePlate } = assets;
  return (
    <Card
      onPress={() =>
        fireBaseController().logEvents('view_km_notification_click', { detail: title })
      }
    >
      <Text typography="h2" color="darkGreyBlue">
        {title}
      </Text>
      <Text color="blueGrey">
        <Text typography="h5">{plateOfPolicy(assets)}</Text> plakalı aracınızın kilometre bilgisini
        paylaşın, puan kazanın!
      </Text>
      <Picture group="specialForMe" name="mileage" style={styles.picture} />
      <RadiusButton
        innerText="KM Bilgisi Paylaş"
        disabled
        width={170}
        height={41}
        onPress={() =>
          push('TarvoCascoInsuranceStack', {
            screen: 'TarvoCascoMileage',
            params: { policyNumber, renewalNumber, licencePlateCityCode, licencePlate },
          })
        }
      />
    </Card>
  );
}

const styles = StyleSheet.create({ picture: { width: 170, height: 108, alignSelf: 'center' } });
