/*
 * Asks why a traffic policy is to be cancelled and parts the ways. A sale leads on to the screen
 * that calculates the refund, with the policy as its parameter and without any request from here.
 * Any other reason has to be written down and is mailed to the insurer, after which the customer
 * is told so and led on. The chosen card decides both when the button works and what it does.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '../../../Components/ChoiceCard';
import { Picture } from '../../../Components/Picture';
import { Prompt } from '../../../Components/Prompt';
import { StepPage } from '../../../Components/StepPage';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useOwnPolicy } from '../../../Components/useOwnPolicy';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { goOn } from '../../../navigation/areas';
import { done } from '../../../navigation/heard';
import type { PolicyGroupRoutes } from '../../../navigation/routes/policies';
import { sendTrafficPolicyMail } from '../../../services/policyOperations';
import { type IPolicy, useContact } from '../../../stores';
import { tellRequested } from './tellRequested';

/**
 * Both labels serve as the text on the card and as the value of the choice, so changing one
 * changes both.
 */
const SOLD = 'Arabamı Sattım';
const OTHER = 'Diğer';

interface TrafficCancelProps {
  route: { params: { policy: IPolicy } };
}

/** Why a traffic policy is to be cancelled. */
export default function TrafficCancel({ route: { params } }: TrafficCancelProps) {
  const { policy, opening } = useOwnPolicy(params, params.policy);
  // Draws nothing without a policy. A new opening changes the key and so clears the choice and the
  // text of the last.
  return policy && <CancelReason key={opening} policy={policy} />;
}

function CancelReason({ policy }: { policy: IPolicy }) {
  const identify = useIdentifier();
  const { navigate } = useNavigation<NavigationProp<PolicyGroupRoutes>>();
  // Undefined until a card is pressed, which keeps the button disabled at first.
  const [reason, setReason] = useState<typeof SOLD | typeof OTHER>();
  // Kept apart from the choice: it survives a switch to the sale and back, although the text field
  // is taken away meanwhile.
  const [cancelReason, setCancelReason] = useState('');

  const sendReason = async () => {
    const { policyNumber, renewalNumber, endorsementNumber } = policy;
    // No onFailure is given, so this page adds nothing of its own to how a failure is handled.
    const isRequested = await done(async () => {
      await sendTrafficPolicyMail({
        cancelReason,
        tckn: useContact.getState().tckn,
        policyNumber,
        renewalNumber,
        endorsementNumber,
      });
      // Reached only when the mail request has succeeded, since a failure leaves the function at
      // the await above.
      fireBaseController().logEvents('policy_cancellation_succeed', {
        policy_name: policy.policyName,
        cancellation_detail: OTHER,
      });
    });
    // After a failure the customer stays here with his text, and can press the button again.
    if (!isRequested) return;
    tellRequested();
    goOn();
  };

  // A sale may go on at once, while the other reason needs a text that is not empty. As the button
  // is disabled otherwise, whatever is not a sale can go to sendReason.
  return (
    <StepPage
      {...identify('continueButton')}
      canContinue={reason === SOLD || (reason === OTHER && cancelReason !== '')}
      onContinue={() => (reason === SOLD ? navigate('SoldCarInfo', { policy }) : sendReason())}
      picture={<Picture group="insurancePolicy" name="cardVehicle" />}
    >
      <View style={styles.spaced}>
        <Prompt>Lütfen poliçenizi neden iptal etmek istediğinizi seçiniz.</Prompt>
        <View role="radiogroup" style={styles.spaced}>
          <ChoiceCard
            {...identify('sold')}
            text={SOLD}
            note="Araç satışı nedeniyle iptal edilen poliçeler, satış tarihinden itibaren 15 gün daha geçerli kalmaktadır."
            borderWidth={reason === SOLD ? 6 : 1}
            onPress={() => setReason(SOLD)}
          />
          <ChoiceCard
            {...identify('other')}
            text={OTHER}
            borderWidth={reason === OTHER ? 6 : 1}
            onPress={() => setReason(OTHER)}
          />
        </View>
        {reason === OTHER && (
          <TextInputHoveringLabel
            {...identify('cancelReason')}
            inputType="textarea"
            label="İptal Nedeni"
            placeholder="Notunuzu yazınız..."
            value={cancelReason}
            onChangeText={setCancelReason}
            autoCorrect={false}
          />
        )}
        <Text color="blueGrey" style={styles.info}>
          Poliçe iptal işlemleri, araç satış tarihini takip eden ilk iş gününde yapılmalıdır.
        </Text>
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  spaced: { gap: 16 },
  info: { padding: 16, borderRadius: 12, backgroundColor: '#eff8fe' },
});
