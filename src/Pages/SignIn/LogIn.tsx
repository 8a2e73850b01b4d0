/*
 * Takes the customer's identity number and phone number and asks the back-end whether it knows
 * him. A verified customer goes on to the code page, one who is refused goes to the registration
 * with what he has typed, and one whose number is not verified is asked to call. Other failures
 * leave him on this page. Where he was heading before is put aside on arrival and used after the
 * code.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextLink } from '../../Components/TextLink';
import { useIdentifier } from '../../Components/useIdentifier';
import { useKeyboard } from '../../Components/useKeyboard';
import { fireBaseController } from '../../controllers/fireBaseController';
import { heard } from '../../navigation/heard';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import { hasDesktopKeyboard } from '../../platform/keyboard';
import { isSaidNo } from '../../services/client/backend.types';
import { verifyLogin } from '../../services/login';
import { type LoginCredentials, useAuth } from '../../stores';
import { CallCenterWarning } from './CallCenterWarning';
import { CredentialFields } from './CredentialFields';
import { useContinuation } from './continuation';
import { areComplete, areValid } from './credentials';
import { LoginWarningModal } from './LoginWarningModal';

const { logEvents } = fireBaseController();

/** Where a customer says who he is. The insurer then sends a code to his phone. */
export function LogIn({ navigation, route }: StackScreenProps<SignInRoutes, 'LogIn'>) {
  // Stores the page that a link or notification was meant for; the step after the code reads it
  // from the store, so it need not travel through the route parameters.
  useContinuation(route.params);
  const identify = useIdentifier();
  const { isKeyboardActive } = useKeyboard();
  const { setLoginCredentials } = useAuth();
  const [entered, setEntered] = useState<LoginCredentials>({ tckn: '', phoneNumber: '' });
  // Opens the call center warning over this page.
  const [isUnverified, setIsUnverified] = useState(false);
  const [hasOtherNumber, setHasOtherNumber] = useState(false);

  // Runs on every edit of either field. It does nothing more than store the text until both fields
  // are complete.
  const change = (changed: LoginCredentials) => {
    setEntered(changed);
    if (!areComplete(changed)) return;
    // On a touch device nothing is left to type once both fields are full, and hiding the keyboard
    // brings the welcome pictures back. With a desktop keyboard this step is skipped.
    if (!hasDesktopKeyboard()) Keyboard.dismiss();
    // Complete is not the same as valid: full-length input can still fail the checks, and that is
    // what gets logged.
    if (!areValid(changed)) logEvents('login_error', { error_type: 'invalid_info' });
  };

  // Reached through the page's button, which is enabled only while both values are valid.
  const signIn = async () => {
    // Goes to the store before the request, so it is kept there whatever the answer is.
    setLoginCredentials(entered.tckn, entered.phoneNumber);
    const customer = await heard(() => verifyLogin(entered), {
      onFailure(failure) {
        // Only a refusal by the back-end means an unknown customer. A gateway fault such as a 502
        // must not send a known customer to register.
        if (!isSaidNo(failure)) return;
        logEvents('login_error', { error_type: 'unregistered_user' });
        navigation.navigate('Registration', { user: entered });
      },
    });
    // Empty after a failure, which has been dealt with by then.
    if (!customer) return;
    // Must come before the code page: the details sent there claim isVerified: true.
    if (!customer.verified) return setIsUnverified(true);
    const { externalContactNumber } = customer;
    // The contact number from the answer travels along because the request that checks the code
    // needs it.
    navigation.navigate('OTP', {
      flow: 'login',
      rememberMe: false,
      user: { ...entered, externalContactNumber, isVerified: true },
    });
  };

  return (
    <StepPage
      {...identify('login')}
      button="Giriş Yap"
      canContinue={areValid(entered)}
      onContinue={signIn}
    >
      {!isKeyboardActive && <Welcome />}
      <CredentialFields entered={entered} onChange={change} />
      <Text typography="text14" color="blueGrey" center style={styles.register}>
        Hesabınız yok mu?{' '}
        <TextLink
          {...identify('register')}
          typography="h3"
          onPress={() => navigation.navigate('Registration')}
        >
          Kayıt olun
        </TextLink>
      </Text>
      <CallCenterWarning visible={isUnverified} setIsVisible={setIsUnverified} />
      <LoginWarningModal visible={hasOtherNumber} setVisible={setHasOtherNumber} />
    </StepPage>
  );
}

/** Gives way to the keyboard. */
function Welcome() {
  // Takes 30 percent of the window and follows its size: 240 of a height of 800. The illustration
  // shrinks to fit what the logo leaves.
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.welcome, { height: height * 0.3 }]}>
      <Picture group="logIn" name="logo" />
      <Picture group="logIn" name="illustration" style={styles.illustration} />
    </View>
  );
}

const styles = StyleSheet.create({
  welcome: { alignItems: 'center', gap: 12 },
  illustration: { flexShrink: 1 },
  register: { marginTop: 28 },
});
