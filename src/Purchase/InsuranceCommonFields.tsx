/*
 * Draws the personal part of a purchase form as a gate: the identity number comes first, and the
 * fields after it stay locked until `identity` reports the person as looked up. Values are tied to
 * `form`, but changes to the number, the phone and the e-mail go through `identity`, which also
 * decides when the window for the verification code opens and what follows it. Phone and e-mail
 * are left out for a signed-in customer whose stored ones pass the validator, and the birth date
 * once it is known.
 */
import { StyleSheet } from 'react-native';
import { WindowHeader } from '../Components/Headers/WindowHeader';
import { OtpDetails } from '../Components/OtpDetails';
import { PageContainer } from '../Components/PageContainer';
import { Text } from '../Components/Text';
import { TextInputHoveringLabel } from '../Components/TextInputHoveringLabel';
import type { Form } from '../Components/useForm';
import { useProductIdentifier } from '../Components/useIdentifier';
import { ValidatorProvider } from '../Components/ValidatorProvider';
import { OverlayWindow } from '../platform/overlayWindow';
import { Presence } from '../platform/presence';
import { useAuth, useBuyer } from '../stores';
import { OccupationFields } from './OccupationFields';
import type { Identity } from './useIdentity';
import type { UserFields } from './userFields';

interface InsuranceCommonFieldsProps {
  form: Form<UserFields>;
  /**
   * Its handlers are passed after `form.field(...)`, so they replace a handler of the same name
   * from the form. In the other order typing could bypass `identity`.
   */
  identity: Identity;
}

const TCKN_LENGTH = 11;

/**
 * Judges the stored phone and e-mail, not the typed ones. A stored value that fails keeps its
 * field on show even for a signed-in customer.
 */
const validator = new ValidatorProvider();

/** Who buys. A signed-in customer is asked only for what his record has not, or not in a usable form. */
export function InsuranceCommonFields({ form, identity }: InsuranceCommonFieldsProps) {
  const identify = useProductIdentifier();
  const { isUserLoggedIn } = useAuth();
  const { phoneNumber, email } = useBuyer();
  // `codeReceiver` doubles as the switch of the code window: it is open while the value is not
  // undefined, so going back closes it only once `identity` has cleared the value.
  const { isNew, isLookedUp, isBirthDateKnown, codeReceiver } = identity;
  const locked = { forceDisabled: !isLookedUp, editable: isLookedUp };
  // Before the lookup `forceDisabled` is true whatever `isNew` says. A person looked up but not
  // new sees the name without being able to change it; a new one can type it.
  const name = { forceDisabled: !isLookedUp, editable: isNew };

  return (
    <>
      <TextInputHoveringLabel
        {...identify('tckn')}
        label="TC Kimlik Numarası"
        {...form.field('tckn')}
        onChangeText={identity.changeTckn}
        editable={!isUserLoggedIn}
        inputType="digits"
        maxLength={TCKN_LENGTH}
      />
      {!isLookedUp && !isUserLoggedIn && (
        <Text color="blueGrey" style={styles.note}>
          {identity.lookUpAgain
            ? 'Diğer alanlar bilgileriniz yüklendiğinde açılır.'
            : 'TC Kimlik Numaranızı girdiğinizde diğer alanlar açılır.'}
        </Text>
      )}
      <TextInputHoveringLabel
        {...identify('name')}
        label="İsim"
        {...form.field('name')}
        {...name}
      />
      <TextInputHoveringLabel
        {...identify('lastName')}
        label="Soyisim"
        {...form.field('lastName')}
        {...name}
      />
      {form.values.showOccupation && <OccupationFields form={form} isUsable={isLookedUp} />}
      {!(isUserLoggedIn && validator.tlfnValidator(phoneNumber?.phoneNumber)) && (
        <TextInputHoveringLabel
          {...identify('phoneNumber')}
          label="Telefon Numarası"
          {...form.field('tlfn')}
          {...locked}
          onChangeText={(text) => identity.changeContactInfo('tlfn', text)}
          inputType="phone"
        />
      )}
      {!(isUserLoggedIn && validator.emailValidator(email?.email)) && (
        <TextInputHoveringLabel
          {...identify('email')}
          label="E-Posta Adresi"
          {...form.field('email')}
          {...locked}
          onChangeText={(text) => identity.changeContactInfo('email', text.replace(/[\s*]/g, ''))}
          keyboardType="email-address"
          autoCapitalize="none"
        />
      )}
      {!isBirthDateKnown && (
        <TextInputHoveringLabel
          {...identify('birthDate')}
          inputType="dateTimePicker"
          isBirthDate
          label="Doğum Tarihi"
          {...form.field('dateOfBirth')}
          maxDateValue={new Date()}
          forceDisabled={!isLookedUp}
        />
      )}
      <OverlayWindow
        isOpen={codeReceiver !== undefined}
        slides
        label="Numara Doğrulama"
        onBack={identity.leaveCode}
      >
        <WindowHeader title="Numara Doğrulama" onBack={identity.leaveCode} />
        <PageContainer edges={['bottom']}>
          <Presence>
            {codeReceiver && (
              <OtpDetails
                userCredentials={codeReceiver}
                action={identity.goOnAfterCode}
                canWait={false}
                rememberMe={false}
              />
            )}
          </Presence>
        </PageContainer>
      </OverlayWindow>
    </>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 8, marginHorizontal: 10 } });
