/*
 * Offers the renewal of one policy that is about to end, with title and picture from its offer and
 * the colour of its policy group. A press on the card is only logged, while the link starts the
 * renewal through RenewalRouter. For some policies sold by the bank there is no link, and the text
 * sends the customer to the bank's app.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { RenewalRouter } from '../../../journeys/RenewalRouter';
import { useConstant } from '../../../products/useConstant';
import { type IPolicy, useContact } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { legible } from '../../../theme';
import { Card, CardLink, CardPanel } from './Card';
import { daysLeft, type IRenewalOffer, isSoldByBank } from './offers';

interface RenewalCardProps {
  policy: IPolicy;
  offer: IRenewalOffer;
}

/** Leads to the renewal of a policy that is about to end. */
export function RenewalCard({ policy, offer: { title, picture } }: RenewalCardProps) {
  const area = useArea();
  const { policies } = useConstant();
  const { kormoBranchInfo } = useContact();
  // The group must have an entry in the constants: without one, reading its colour throws while
  // the card is drawn.
  const color = legible(policies[policy.policyGroup].color);
  // Seller and customer both count. A policy of agent 1100000001 has to come from the bank's app
  // while branchCode is empty, but with a branch such as 611042 in the contact it is renewed here.
  // A policy of agent 1190010001 is not the bank's, and the branch doesn't matter.
  const mustComeFromBank = isSoldByBank(policy) && !kormoBranchInfo.branchCode;
  return (
    <Card
      onPress={() => fireBaseController().logEvents('view_special_offers_click', { detail: title })}
    >
      <Text typography="h3Extra" style={{ color }}>
        {title}
      </Text>
      <CardPanel picture={<Picture group="specialForMe" name={picture} style={styles.picture} />}>
        <Text typography="h3" color="darkGreyBlue">
          YENİLEMENİZ BULUNMAKTA!
        </Text>
        <Text color="blueGrey">
          {mustComeFromBank
            ? 'Poliçenizi Kormo uygulaması üzerinden gelerek yenileyebilirsiniz.'
            : 'Poliçenizi yenileme için lütfen Yenile butonuna tıklayınız.'}
        </Text>
      </CardPanel>
      <View style={styles.bottom}>
        <Text typography="h3" color="darkGreyBlue">
          {daysLeft(policy)}
        </Text>
        {!mustComeFromBank && !policy.disablePolicyRenewal && (
          <CardLink
            label="Yenile"
            color={color}
            onPress={() =>
              RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(
                policy.policyType.extCode,
                policy.policyNumber,
              )
            }
          />
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: 88, height: 88 },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
