/*
 * Collects the text, category, contact details and files of a message, creates an issue from them
 * and opens the result page. The sender comes from one of two places: a visitor's details arrive
 * in the route params, while a signed-in customer's are taken from the contact store. Both end in
 * the same form, which holds the typed values, checks them by the rules and lets the button work
 * once a category is settled too. Sending turns a failed file read or request into an unsuccessful
 * result, so the customer gets a result page in that case as well.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { choicesOf, NamedChoiceField } from '../../Components/ChoiceField';
import { Attachments } from '../../Components/FileModal/Attachments';
import { usePickedFiles } from '../../Components/FileModal/usePickedFiles';
import { MissingRecord } from '../../Components/MissingRecord';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPage } from '../../Components/useOwnPage';
import { useReading } from '../../Components/useReading';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { fireBaseController } from '../../controllers/fireBaseController';
import { heard } from '../../navigation/heard';
import type { IRequestResultParams } from '../../navigation/routes/damageReport';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import {
  createIssue,
  getMainMipCategories,
  type IIssueCategory,
  type ISender,
  senderOf,
  sentBy,
} from '../../services/issues';
import { isKnown, useContact } from '../../stores';
import { awaited } from '../../stores/areas';
import { CommonStyles } from '../../theme';
import { BANK_REQUESTS, descriptionOf } from './sender';

type SendMessageDetailsProps = StackScreenProps<ReachUsRoutes, 'SendMessageDetails'>;

/** What somebody writes to the insurer. Nobody else can send it for him. */
export function SendMessageDetailsScreen(props: SendMessageDetailsProps) {
  const { params } = props.route;
  // `opening` serves as the key of the form below: when it changes, React mounts a new form and
  // the typed text of the earlier one is gone.
  const { isOwn, opening } = useOwnPage(params);
  if (!isOwn) return null;
  // The sender form adds `tckn` to the params for visitors only, so its absence means that the
  // writer is the signed-in customer.
  return params.tckn === undefined ? (
    <CustomersMessage key={opening} {...props} />
  ) : (
    <MessageForm key={opening} {...props} sender={params} />
  );
}

/** He is named as he was when he began to write. */
function CustomersMessage(props: SendMessageDetailsProps) {
  const customer = useContact();
  const [sender, setSender] = useState<ISender>();
  // Setting state while rendering is allowed here because of the `!sender` guard: it happens once,
  // and React renders again at once with the value. Later changes of the contact store no longer
  // reach the form.
  if (!sender && isKnown(customer)) setSender(senderOf(customer));
  return sender ? <MessageForm {...props} sender={sender} /> : <MissingRecord />;
}

/**
 * The category is optional because nothing is chosen at first. No rule covers it, so the button
 * and `sendIssue` check it on their own.
 */
interface Message {
  phoneNumber: string;
  email: string;
  category?: IIssueCategory;
  note: string;
}

const validator = new ValidatorProvider();

/**
 * A rule gives false when the field is right and otherwise its fault: `MISSING` for the phone
 * number and email, a text to show under the field for the note.
 */
const rules: Rules<Message> = {
  phoneNumber: ({ phoneNumber }) => !validator.tlfnValidator(phoneNumber) && MISSING,
  email: ({ email }) => !validator.emailValidator(email) && MISSING,
  note: ({ note }) =>
    !validator.descriptionValidator(note) && '90 - 10.000 karakter aralığında olmalıdır.',
};

interface MessageFormProps extends SendMessageDetailsProps {
  sender: ISender;
}

function MessageForm({ navigation, route: { params }, sender }: MessageFormProps) {
  const identify = useIdentifier();
  // Same test as the one that picks the form's sender above; the two have to agree.
  const isVisitor = params.tckn !== undefined;
  // The form starts with the sender's own phone number and email, which may be unusable and then
  // have to be corrected here.
  const form = useForm(rules, (): Message => {
    const { phoneNumber, email } = sender;
    return { phoneNumber, email, note: '' };
  });
  // `readFiles` is kept apart because it is needed only on sending; the rest is spread onto the
  // attachments field.
  const { readFiles, ...picked } = usePickedFiles();

  const categories = useReading((area) => awaited(readCategories, area));
  // Found only once the categories have been read. If the list lacks this category, the result
  // stays undefined and the field remains open for a free choice.
  const bankRequests = params.isBankRequest
    ? categories.answer?.find(({ categoryID }) => categoryID === BANK_REQUESTS)
    : undefined;
  // The fixed category wins over a chosen one. It is never written into the form's values, so read
  // `category` here and not `form.values.category`.
  const category = bankRequests ?? form.values.category;

  const send = async ({ categoryID }: IIssueCategory): Promise<IRequestResultParams> => {
    const { phoneNumber, email, note } = form.now();
    // Read from the store at the moment of sending. For the bank's category the branch is put
    // before the text: code 12, name Merkez and note Merhaba give
    // `ownerBranchCode:12,ownerBranchName:Merkez,Merhaba`. Without a code or a name the note goes
    // out unchanged.
    const { kormoBranchInfo } = useContact.getState();
    try {
      // The files are read before the request is made, so a file that can't be read means that no
      // issue is created. The phone number and email of the form override those of the sender.
      const { issueID } = await createIssue(await readFiles(), {
        ...sentBy({ ...sender, phoneNumber, email }),
        categoryId: categoryID,
        issueDescription: descriptionOf(note, categoryID, kormoBranchInfo),
        externalContactNumber: sender.externalContactNumber,
        contactDetailId: params.contactDetailId,
      });
      // An answer without an issue number counts as a failure, though nothing was thrown; only
      // thrown failures are logged below.
      return issueID ? { success: true, issueId: issueID } : { success: false };
    } catch {
      fireBaseController().logEvents('mip_request_failed', {
        detail: params.relative,
        error_type: 'service_error',
      });
      return { success: false };
    }
  };

  // The check also narrows the type, as `send` needs a category. When `heard` yields nothing, the
  // page stays as it is. `push` puts a new page on top, leaving the form beneath it.
  const sendIssue = async () => {
    if (!category) return;
    const result = await heard(() => send(category));
    if (result) navigation.push('MessageSuccessOrFail', result);
  };

  // Whether the phone number and email can be edited depends on the sender's original values, not
  // on the typed ones; otherwise a field would lock as soon as its content became valid. A valid
  // phone number is fixed for everybody, a valid email only for a customer, since a visitor may
  // always change his.
  return (
    <StepPage
      {...identify('sendButton')}
      button="Onayla"
      canContinue={form.isValid && category !== undefined}
      onContinue={sendIssue}
    >
      <Text role="heading" typography="h2" color="darkGreyBlue">
        Bilgiler
      </Text>
      <View style={styles.sender}>
        <Text typography="h3" color="darkGreyBlue">
          {sender.name} {sender.lastName}
        </Text>
        <Text color="blueGrey">TC Kimlik No: {sender.tckn}</Text>
      </View>
      <TextInputHoveringLabel
        {...identify('phoneNumber')}
        {...form.field('phoneNumber')}
        label="Telefon Numarası"
        editable={!validator.tlfnValidator(sender.phoneNumber)}
        inputType="phone"
      />
      <TextInputHoveringLabel
        {...identify('email')}
        {...form.field('email')}
        label="E-Posta Adresi"
        editable={isVisitor || !validator.emailValidator(sender.email)}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <NamedChoiceField
        {...identify('category')}
        label="Kategori"
        {...choicesOf(categories)}
        value={category?.categoryName}
        onChoose={(category) => form.set({ category })}
        disabled={bankRequests !== undefined}
      />
      <TextInputHoveringLabel
        {...identify('messageInput')}
        label="Mesaj"
        inputType="textarea"
        placeholder="Başvurunuza ilişkin detaylı açıklama belirtiniz."
        value={form.values.note}
        onChangeText={(note) => form.set({ note })}
        isIncomplete={form.fault('note') !== undefined}
        containerStyle={styles.note}
      />
      <Text typography="h5semiBold" style={styles.fault}>
        {form.fault('note')}
      </Text>
      <Attachments {...picked} style={styles.attachments} />
    </StepPage>
  );
}

/**
 * Copies the name into `value`, the key under which the choices of the relation field carry their
 * text as well.
 */
const readCategories = async () =>
  (await getMainMipCategories()).map((category) => ({ ...category, value: category.categoryName }));

const styles = StyleSheet.create({
  sender: { ...CommonStyles.card, gap: 4, marginTop: 16, padding: 16 },
  note: { minHeight: 120 },
  attachments: { marginTop: 20 },
  // Keeps its place, or all below it would jump with the ninetieth letter.
  fault: { minHeight: 17, marginTop: 5, marginLeft: 10, color: '#e02f2f' },
});
