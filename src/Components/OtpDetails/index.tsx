import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { fireBaseController } from '../../controllers/fireBaseController';
import { LoadingController } from '../../controllers/overlayControllers';
import { sameScreen } from '../../navigation';
import { selectAll, useFirstFocus } from '../../platform/caret';
import { systemAlert } from '../../platform/systemAlert';
import { useTextId } from '../../platform/textId';
import { sameSession } from '../../services/client/lateAnswers';
import { completeLogin, doLogin, type ITokenAnswer } from '../../services/login';
import { waitAllServices, waitGetContact } from '../../services/sessionStart';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY, useAuth } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { CODE_LENGTH, CODE_WANTED, CodeField } from '../CodeField';
import { FOOT } from '../FootButton';
import { FormScrollView } from '../FormScrollView';
import { Prompt } from '../Prompt';
import { RadiusButton } from '../RadiusButton';
import { Text } from '../Text';
import { useIdentifier } from '../useIdentifier';
import { useKeyboard } from '../useKeyboard';
import { useCountdown } from './useCountdown';

interface OtpDetailsProps {
  /** Called once: the code was right, and the customer's data are there. */
  action: () => void;
  userCredentials: {
    tckn: string;
    externalContactNumber: string;
    /** Without it the code lets the customer go on with his purchase, but does not sign him in. */
    isVerified: boolean;
  };
  /** The customer waits for his photo and policies, too, not for his record alone. */
  canWait: boolean;
  /** Signs the customer in at the next start of the app, too. */
  rememberMe: boolean;
}

const SECONDS_VALID = 120;

const loading = new LoadingController();
const { logEvents } = fireBaseController();

/** Asks for the code that the customer has been sent by SMS, and signs him in with it. */
export function OtpDetails({ action, userCredentials, canWait, rememberMe }: OtpDetailsProps) {
  const area = useArea();
  const identify = useIdentifier();
  const { primary } = useColors();
  const { isKeyboardActive } = useKeyboard();
  const { secondsLeft, restart } = useCountdown(SECONDS_VALID);
  const [code, setCode] = useState('');
  const field = useRef<TextInputInstance>(null);
  const request = useTextId();
  const isExpired = secondsLeft === 0;

  const confirm = async () => {
    const { tckn, externalContactNumber } = userCredentials;
    const isSameSession = sameSession();
    const isSameScreen = sameScreen();
    loading.present();
    const answer = await completeLogin({ verificationCode: code, externalContactNumber }).catch(
      nothing,
    );
    // A link from the partner bank's app may have signed somebody in meanwhile.
    const isLate = useAuth.getState().isUserLoggedIn && !isSameSession();
    if (!answer || answer.wrongVerificationCode || isLate) {
      loading.dismiss();
      if (answer?.wrongVerificationCode) {
        refuseCode(() => field.current && selectAll(field.current, code));
      }
      return;
    }

    startSession(answer, userCredentials, rememberMe);
    await (canWait ? waitAllServices(area, tckn) : waitGetContact(area, tckn));
    // A notification may have led him elsewhere meanwhile. He is signed in there, too.
    if (isSameScreen()) action();
    loading.dismiss();
  };

  const sendAgain = () => doLogin(useAuth.getState().loginCredentials).then(restart, nothing);

  return (
    <FormScrollView
      isInset
      contentContainerStyle={[styles.page, !isKeyboardActive && styles.spreadPage]}
    >
      <View>
        <Prompt id={request}>Lütfen cep telefonunuza gelen şifreyi girin.</Prompt>
        <Text role="timer" typography="h2" color="primary" style={styles.seconds}>
          {secondsLeft}
        </Text>
        <Text role="alert" typography="h5semiBold" color="coral" style={styles.message}>
          {isExpired && 'Süreniz Doldu'}
        </Text>
        <View style={[styles.track, isExpired && styles.hidden]}>
          <View
            style={{
              width: `${(secondsLeft / SECONDS_VALID) * 100}%`,
              height: '100%',
              backgroundColor: primary,
            }}
          />
        </View>
        <CodeField
          {...identify('otpPassword')}
          aria-labelledby={request}
          ref={field}
          value={code}
          onChangeText={setCode}
          autoFocus={useFirstFocus(field)}
        />
        {isExpired && (
          <RadiusButton
            {...identify('sendAgain')}
            innerText="Tekrar Gönder"
            disabled
            onPress={sendAgain}
            isOutlined
            width={140}
            height={36}
          />
        )}
      </View>
      <RadiusButton
        {...identify('continueButton')}
        innerText="Devam"
        disabled={code.length === CODE_LENGTH && !isExpired}
        missing={isExpired ? 'Lütfen yeni bir şifre isteyiniz.' : CODE_WANTED}
        onPress={confirm}
      />
    </FormScrollView>
  );
}

/** For a call that failed: the customer has been told why, and may try again. */
const nothing = () => undefined;

function refuseCode(onRead: () => void) {
  const message = 'Girdiğiniz kod hatalı. Lütfen tekrar deneyiniz.';
  systemAlert('Uyarı', message, [{ text: 'Tamam', onPress: onRead }]);
  logEvents('login_error', { error_type: 'invalid_otp' });
}

function startSession(
  { token, refreshToken }: ITokenAnswer,
  { externalContactNumber, isVerified }: OtpDetailsProps['userCredentials'],
  rememberMe: boolean,
) {
  const { isUserLoggedIn, login, loggedoutFlow, logout } = useAuth.getState();
  // Somebody whom the partner bank sends to register comes while another customer is signed in.
  if (isUserLoggedIn) logout();
  if (!isVerified) {
    loggedoutFlow(token, refreshToken, externalContactNumber);
    return;
  }
  login(token, refreshToken, externalContactNumber);
  logEvents('login', { user_id: externalContactNumber });
  if (rememberMe) {
    storage.set(TOKEN_KEY, token);
    storage.set(REFRESH_TOKEN_KEY, refreshToken);
  }
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 8, paddingBottom: FOOT },
  spreadPage: { justifyContent: 'space-between' },
  seconds: { marginTop: 24, textAlign: 'right' },
  message: { minHeight: 18, marginTop: 4 },
  track: {
    height: 4,
    marginTop: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#e4e6ee',
  },
  hidden: { opacity: 0 },
});
