/*
 * Lets the customer ask for more days with the replacement car and sends the request as an issue.
 * The page renders its form only while useOwnPage reports it as its own. The reasons come from the
 * backend and fill the choice field, while the other fields are typed in and checked by the rules.
 * Submitting takes the current values, then the customer, then creates the issue; each step runs
 * only if the one before it gave a result. Success shows an alert and goes back, and failure
 * leaves the form as it was.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { choicesOf, NamedChoiceField } from '../../Components/ChoiceField';
import { FootButton } from '../../Components/FootButton';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { useReading } from '../../Components/useReading';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { AlertController } from '../../controllers/overlayControllers';
import { showWhatHasArrived } from '../../journeys/unheardRequest';
import { done, heard } from '../../navigation/heard';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { compareNames } from '../../services/address';
import { getVehicleIssueRelations } from '../../services/claim';
import { isUnheard } from '../../services/client/backend.types';
import { createIssue, senderOf, sentBy } from '../../services/issues';
import { knownCustomer } from '../../services/sessionStart';

/** The insurer's category for more days with a replacement car. */
const MORE_DAYS = '116';

/**
 * Everything is held as text, the number of days included, and goes into the request in that form.
 */
interface Fields {
  extensionReason: string;
  /** Of the reason. */
  code: string;
  requestedDay: string;
  alternativePhoneNumber: string;
  description: string;
}

const alerts = new AlertController();
const validator = new ValidatorProvider();

/**
 * A rule gives false when its field is in order, and otherwise MISSING or a message. The code has
 * no rule of its own because it is set in the same step as the reason, so checking the reason
 * covers both.
 */
const rules: Rules<Fields> = {
  extensionReason: ({ extensionReason }) => !extensionReason && MISSING,
  requestedDay: ({ requestedDay }) => !requestedDay && MISSING,
  // Whatever the validator turns down gets this message, not MISSING.
  alternativePhoneNumber: ({ alternativePhoneNumber }) =>
    !validator.tlfnValidator(alternativePhoneNumber) && 'Hatalı Telefon Numarası',
  description: ({ description }) => !description && MISSING,
};

/**
 * A function, so that each call makes a new object and no two forms can share their values.
 */
const empty = (): Fields => ({
  extensionReason: '',
  code: '',
  requestedDay: '',
  alternativePhoneNumber: '',
  description: '',
});

type ExtendTimeProps = StackScreenProps<ClaimFileRoutes, 'ClaimFileReplacementVehicleExtendTime'>;

/** Asks for more days with the replacement car. */
export function ClaimFileReplacementVehicleExtendTime(props: ExtendTimeProps) {
  const { isOwn, opening } = useOwnPage(props.route.params);
  // The opening serves as key: when it changes, React drops the old form with all that was typed
  // and mounts an empty one.
  return isOwn && <ExtensionForm key={opening} {...props} />;
}

function ExtensionForm({ navigation, route: { params } }: ExtendTimeProps) {
  const identify = useIdentifier();
  const reasons = useReading(readReasons);
  const form = useForm(rules, empty);

  const onSubmit = async () => {
    // The values are taken before the first wait, so typing while the request is under way does
    // not alter what is sent.
    const { code, requestedDay, alternativePhoneNumber, description } = form.now();
    const customer = await heard(knownCustomer);
    // Without a customer there is no sender to name, so the submission ends here and no issue is
    // created.
    if (!customer) return;
    const sender = senderOf(customer);
    const isSent = await done(
      () =>
        createIssue([], {
          ...sentBy(sender),
          externalContactNumber: sender.externalContactNumber,
          categoryId: MORE_DAYS,
          issueDescription: description,
          vehicleDetailId: code,
          requestedDaysOfCarExtension: requestedDay,
          alternativePhoneNumber,
          claimNumber: params.fileNumber,
        }),
      {
        // An unheard failure leads to showWhatHasArrived. Any other failure gets the warning that
        // the request could not be made.
        onFailure: (failure) =>
          isUnheard(failure)
            ? showWhatHasArrived()
            : alerts.warning('Uyarı', 'İkame araç süresi uzatma talebi oluşturalamadı.'),
      },
    );
    // The failure has already been told by onFailure. Returning here keeps the page open with its
    // values, so the customer can try again.
    if (!isSent) return;
    alerts.success(
      'İşlem Başarıyla Tamamlandı!',
      'İkame araç süresi uzatma talebiniz başarıyla gerçekleştirildi.',
    );
    navigation.goBack();
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <Required>
        <NamedChoiceField
          {...identify('extensionReason')}
          label="İkame Araç Süre Uzatma Nedeni"
          hint="Seçiniz"
          {...choicesOf(reasons)}
          value={form.values.extensionReason}
          onChoose={({ value, key }) => form.set({ extensionReason: value, code: key })}
        />
      </Required>
      <Required>
        <TextInputHoveringLabel
          {...identify('requestedDay')}
          label="İkame Araç Talep Edilen Gün Sayısı"
          inputType="digits"
          maxLength={10}
          {...form.field('requestedDay')}
        />
      </Required>
      <Required>
        <TextInputHoveringLabel
          {...identify('alternativePhoneNumber')}
          label="Alternatif Telefon No"
          inputType="phone"
          {...form.field('alternativePhoneNumber')}
        />
      </Required>
      <Required>
        <TextInputHoveringLabel
          {...identify('description')}
          inputType="textarea"
          label="Açıklama"
          {...form.field('description')}
        />
      </Required>
      <FootButton
        {...identify('continueButton')}
        innerText="Devam Et"
        disabled={form.isValid}
        width={280}
        onPress={onSubmit}
      />
    </ScrollPageContainer>
  );
}

/**
 * The code becomes the key of a choice: { code: '7', value: 'X' } turns into { key: '7', value:
 * 'X' }. Choosing it stores 'X' as the reason and '7' as the code, and the code is what the
 * request carries as vehicleDetailId. The sort works on the new array made by map, so the list
 * from the service keeps its order.
 */
const readReasons = async () =>
  (await getVehicleIssueRelations())
    .map(({ code, value }) => ({ key: code, value }))
    .sort((one, other) => compareNames(one.value, other.value));

/**
 * The hint stands under the field whether or not it has been filled in.
 */
const Required = ({ children }: PropsWithChildren) => (
  <View>
    {children}
    <Text style={styles.hint}>Bu alan zorunludur.</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: 0, paddingBottom: 0 },
  hint: { marginTop: 4, fontSize: 10, textAlign: 'right', color: '#e02f2f' },
});
