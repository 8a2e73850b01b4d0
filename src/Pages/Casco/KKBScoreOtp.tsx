/*
 * Takes the code that the customer received by SMS and offers two ways on: with the score, or
 * without the discount. Both use the vehicle and agency from the route and go through
 * useHandleCascoNavigation, which carries out the request and the next step. Only the typed code
 * is held here as state. A countdown feeds a bar that shows how much of the code's validity has
 * gone by.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CODE_LENGTH, CODE_WANTED, CodeField } from '../../Components/CodeField';
import { FOOT } from '../../Components/FootButton';
import { Note } from '../../Components/Note';
import { useCountdown } from '../../Components/OtpDetails/useCountdown';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useKeyboard } from '../../Components/useKeyboard';
import { useOneAtATime } from '../../Components/useOneAtATime';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { useTextId } from '../../platform/textId';
import { useColors } from '../../theme';
import { useHandleCascoNavigation } from './useHandleCascoNavigation';

/**
 * 24 hours in seconds, 86,400. The text on the screen names the 24 hours separately, so both have
 * to be changed together.
 */
const SECONDS_VALID = 24 * 60 * 60;

/** With the code that the credit bureau has sent him, the customer lets it tell his score. */
export function KKBScoreOtp({ route }: StackScreenProps<CascoRoutes, 'KKBScoreOtp'>) {
  const { policyDetail, selectedAgency, requestId } = route.params;
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { isKeyboardActive } = useKeyboard();
  const { getKKBOtpScore, createProp } = useHandleCascoNavigation();
  // Both buttons share this one runner, so that confirming and going on without the discount are
  // not under way side by side.
  const run = useOneAtATime();
  const { secondsLeft } = useCountdown(SECONDS_VALID);
  // Kept as text, since a number would lose leading zeros and its length could not be compared
  // with the length of a code.
  const [code, setCode] = useState('');
  // Ties the code field to the sentence that asks for the code, so a screen reader announces it as
  // the field's label.
  const request = useTextId();

  // The request id from the route goes along with the code and tells which query the code belongs
  // to.
  const confirm = () => getKKBOtpScore(policyDetail, selectedAgency, requestId, code);
  // Leaves out the request id and the code: this way needs neither a received SMS nor a finished
  // input.
  const goOnWithoutDiscount = () => createProp(policyDetail, selectedAgency);

  // The bar fills as time passes. With 64,800 of the 86,400 seconds left it is 25% wide, and at
  // zero it is full. Neither button's action looks at the countdown. The content is spread over
  // the height only while the keyboard is hidden.
  return (
    <ScrollPageContainer style={[styles.page, !isKeyboardActive && styles.spreadPage]}>
      <View>
        <Text id={request} typography="h4" color="navyBlue" center style={styles.request}>
          Lütfen Findeks tarafından cep telefonunuza gönderilen şifreyi girin.
        </Text>
        <Text typography="h5" color="primary" style={styles.validity}>
          Doğrulama kodu 24 saat geçerlidir.
        </Text>
        <View style={styles.track}>
          <View
            style={{
              width: `${(1 - secondsLeft / SECONDS_VALID) * 100}%`,
              height: '100%',
              backgroundColor: primary,
            }}
          />
        </View>
        <CodeField
          {...identify('verificationCode')}
          aria-labelledby={request}
          value={code}
          onChangeText={setCode}
        />
        <Note>
          SMS doğrulama kodu, KKB (Findeks)’deki kayıtlı cep telefonu bilginize göre
          gönderilecektir. Eğer SMS almadıysanız teklif için devam et butonuna tıklayabilirsiniz.
        </Note>
      </View>
      <View style={styles.buttons}>
        <RadiusButton
          {...identify('confirm')}
          innerText="Doğrula"
          disabled={code.length === CODE_LENGTH}
          missing={CODE_WANTED}
          onPress={() => run(confirm)}
        />
        <RadiusButton
          {...identify('continueWithoutDiscount')}
          innerText="İndirimsiz Devam Et"
          disabled
          onPress={() => run(goOnWithoutDiscount)}
          isOutlined
        />
      </View>
    </ScrollPageContainer>
  );
}

/**
 * The track hides what overflows, which gives the plain rectangle of the bar the track's rounded
 * ends.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 8, paddingBottom: FOOT },
  spreadPage: { justifyContent: 'space-between' },
  request: { opacity: 0.7 },
  validity: { marginTop: 24, textAlign: 'right' },
  track: {
    height: 10,
    marginTop: 8,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: 'rgb(222, 223, 231)',
    // The bar grows from the right.
    alignItems: 'flex-end',
  },
  buttons: { gap: 12 },
});
