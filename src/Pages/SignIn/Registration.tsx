/*
 * Collects credentials, birth date and consents, and registers the customer with the insurer. The
 * page's button stays disabled until the credentials are valid, a date is chosen and the two
 * required consents are given. A verified answer leads to the code page, an unverified one to the
 * call center warning, and a failure leaves the form as it is. The customer arrives from the
 * sign-in page or from a link, with or without credentials already known.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { TextLink } from '../../Components/TextLink';
import { useIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { birthForInsurer } from '../../dayjs';
import { goBackOnce } from '../../navigation';
import { heard } from '../../navigation/heard';
import type { SignInRoutes } from '../../navigation/routes/signIn';
import { registerUser } from '../../services/login';
import { type LoginCredentials, useAuth } from '../../stores';
import { CallCenterWarning } from './CallCenterWarning';
import { Consents, type IConsents } from './Consents';
import { CredentialFields } from './CredentialFields';
import { useContinuation } from './continuation';
import { areValid } from './credentials';

const { logEvents } = fireBaseController();

/** Makes a customer of somebody whom the insurer does not know. A code then signs him in. */
export function Registration({
  navigation,
  route,
}: StackScreenProps<SignInRoutes, 'Registration'>) {
  // The page can be opened without parameters, as the register link on the sign-in page does; the
  // fallback keeps this line from throwing.
  const { user, isFromAnotherPage } = route.params ?? {};
  // A link can open this page directly, so its goal is stored here as well as on the sign-in page.
  useContinuation(route.params);
  const identify = useIdentifier();
  const { setLoginCredentials } = useAuth();
  // The known credentials are only the starting value: the customer can edit them, and later
  // changes to the parameters do not overwrite what he typed.
  const [credentials, setCredentials] = useState<LoginCredentials>(
    user ?? { tckn: '', phoneNumber: '' },
  );
  // Empty means that no day is chosen yet, which marks the field incomplete and blocks the button.
  const [birthDate, setBirthDate] = useState('');
  // All start unticked, so each consent is the customer's own act.
  const [consents, setConsents] = useState<IConsents>({
    communication: false,
    contract: false,
    clarification: false,
  });
  const [isUnverified, setIsUnverified] = useState(false);

  const register = async () => {
    // The insurer wants the date in its own form, so it is converted here; the state keeps the
    // form that the field works with.
    const person = { ...credentials, birthDate: birthForInsurer(birthDate) };
    setLoginCredentials(credentials.tckn, credentials.phoneNumber);
    // No failure handler is given, unlike at the sign-in: a refusal here has no other page to lead
    // to.
    const customer = await heard(() => registerUser({ registerUserRequest: person }));
    if (!customer) return;
    // An answer without the verified field counts as unverified too.
    if (!customer.verified) return setIsUnverified(true);
    const { externalContactNumber } = customer;
    // The whole person goes along, with the contact number that the code is checked against. The
    // flow name tells this way in from a login.
    navigation.navigate('OTP', {
      flow: 'register',
      rememberMe: false,
      user: { ...person, externalContactNumber, isVerified: true },
      isFromAnotherPage,
    });
    // Logged when the insurer has accepted and verified the registration, before the code is
    // entered, so it also counts customers who never finish that step.
    logEvents('register', { user_id: externalContactNumber });
  };

  return (
    <StepPage
      {...identify('continueButton')}
      canContinue={
        areValid(credentials) && birthDate !== '' && consents.contract && consents.clarification
      }
      onContinue={register}
    >
      <Text typography="h2semiBold" color="darkGreyBlue">
        Kayıt olmak için lütfen aşağıdaki bilgileri doldurun.
      </Text>
      <CredentialFields entered={credentials} onChange={setCredentials} />
      <TextInputHoveringLabel
        {...identify('birthDate')}
        inputType="dateTimePicker"
        isBirthDate
        hasWheels
        dateFormat="DD / MM / YY"
        label="Doğum Tarihi"
        value={birthDate}
        onChangeText={setBirthDate}
        isIncomplete={birthDate === ''}
        maxDateValue={new Date()}
      />
      <View style={styles.consents}>
        <Consents given={consents} onChange={setConsents} />
      </View>
      <Text center style={styles.logIn}>
        <TextLink {...identify('alreadyRegistered')} typography="h3" onPress={goBackOnce}>
          Üye misiniz?
        </TextLink>
      </Text>
      <CallCenterWarning visible={isUnverified} setIsVisible={setIsUnverified} />
    </StepPage>
  );
}

const styles = StyleSheet.create({ consents: { marginTop: 12 }, logIn: { marginTop: 28 } });
