/*
 * Settles who is writing and how he is related to the insured, then leads on to the message form
 * or to earlier messages. The number and name come from the contact store for a signed-in customer
 * and from `useVisitor` for anybody else. When the name could not be read, the same button asks
 * for it again instead of going on. A bank request by a signed-in customer skips the form as soon
 * as it is complete. The form is keyed by the session number, so a change of session starts it
 * afresh.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NamedChoiceField } from '../../Components/ChoiceField';
import { KnownField } from '../../Components/KnownField';
import { Picture } from '../../Components/Picture';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { heard } from '../../navigation/heard';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import { withoutFailing } from '../../platform/withoutFailing';
import { getIssueRelations, senderOf } from '../../services/issues';
import { knownCustomer } from '../../services/sessionStart';
import { detailsOf, useAuth, useContact } from '../../stores';
import { useVisitor } from './useVisitor';

type SendMessageProps = StackScreenProps<ReachUsRoutes, 'SendMessage'>;

/** Who writes to the insurer, or asks for what he wrote. */
export const SendMessageScreen = (props: SendMessageProps) => (
  <SenderForm key={useAuth().sessionNumber} {...props} />
);

interface Relation {
  /** The insurer's number of it. */
  id?: string;
  /**
   * The text shown in the list. It also travels on as `relative`, while `id` becomes
   * `contactDetailId`.
   */
  value: string;
}

/**
 * One object for both the usual list and the preset choice of a bank request. It has no `id`, so
 * `contactDetailId` is undefined when it is used.
 */
const INSURED: Relation = { value: 'Sigortalı' };

/** Offered while the insurer's own list is not there. */
const usualRelations: Relation[] = [
  INSURED,
  { value: 'Sigortalı Adayı' },
  { value: 'Sigortalı Yakını' },
  { value: 'Hak Sahibi' },
  { value: 'Hak SahibiYakını' },
  { value: 'Rücu Alacaklısı' },
  { value: 'Rücu Borçlusu' },
];

const validator = new ValidatorProvider();

function SenderForm({ navigation, route: { params } }: SendMessageProps) {
  // The route can be opened without params; both flags then count as false.
  const { forPreviousMessages = false, isBankRequest = false } = params ?? {};
  const identify = useIdentifier();
  const { isUserLoggedIn } = useAuth();
  const customer = useContact();
  // Called for signed-in customers too, because hooks must run on every render; the next line
  // decides whose data counts.
  const { changeTckn, hasFailed, ...visitor } = useVisitor();
  const { tckn, record } = isUserLoggedIn ? { tckn: customer.tckn, record: customer } : visitor;
  // A bank request starts with a relation already chosen, without which the form could not be
  // complete and be skipped.
  const [relation, setRelation] = useState(isBankRequest ? INSURED : undefined);
  const [issueId, setIssueId] = useState('');
  const relations = useRelations();

  const asksForIssue = forPreviousMessages && !isUserLoggedIn;
  const isTcknRight = validator.tcknValidator(tckn);
  // The issue number counts only where it is asked for. With an empty `issueId`, a visitor looking
  // for earlier messages gets false, while somebody writing a new message passes.
  const isComplete =
    isTcknRight &&
    Boolean(record?.name && record.lastName && relation && (issueId || !asksForIssue));

  // Repeats the lookup with the number already typed, which also clears the old record and the
  // failure mark first.
  const askForVisitor = hasFailed ? () => changeTckn(tckn) : undefined;
  const askForCustomer = customer.isMissing ? () => heard(knownCustomer) : undefined;
  /** Without his name nobody can go on. */
  const askAgain = isUserLoggedIn ? askForCustomer : askForVisitor;

  // The record and relation are checked again here, which narrows their types for the calls below.
  const goOn = () => {
    if (!record || !relation) return;
    const { value: relative, id: contactDetailId } = relation;
    if (forPreviousMessages) {
      navigation.navigate('PreviousMessages', { single: true, tckn, issueId, relative });
      return;
    }
    const request = { relative, contactDetailId, isBankRequest };
    // Only a visitor's details go into the params. For a customer `tckn` stays out, and the next
    // page takes that as the sign to read him from the store.
    navigation.navigate(
      'SendMessageDetails',
      isUserLoggedIn ? request : { ...request, ...senderOf(detailsOf(record), tckn) },
    );
  };

  // Tries once, on mounting, to fetch a customer record that is missing. Reading through
  // `getState` keeps the store out of the dependencies; further tries are left to the button.
  useEffect(() => {
    if (useContact.getState().isMissing) withoutFailing(knownCustomer);
  }, []);

  // Without this mark, coming back from the next page would focus this one and send the customer
  // forward again, so that he could never go back past it.
  const [wasSkipped, setWasSkipped] = useState(false);
  const isToSkip = isBankRequest && isUserLoggedIn && isComplete && !wasSkipped;
  // An effect event sees the latest `goOn` without being a dependency. The mark is set before the
  // wait, so that a render in between no longer asks for a skip.
  const skipForm = useEffectEvent(async () => {
    setWasSkipped(true);
    // A stack that is just opening would forget a second page.
    await Promise.resolve();
    goOn();
  });
  // Runs on focus and again when the callback changes, for example when the record arrives late
  // and completes the form. `useCallback` is needed, or each render would start it anew.
  useFocusEffect(
    useCallback(() => {
      if (isToSkip) skipForm();
    }, [isToSkip]),
  );

  // A retry takes the button over and enables it although the form is incomplete. The issue number
  // keeps its digits only: `12-34a` becomes `1234`.
  return (
    <StepPage
      {...identify('confirmButton')}
      button={askAgain ? 'Tekrar Dene' : 'Onayla'}
      canContinue={isComplete || askAgain !== undefined}
      onContinue={askAgain ?? goOn}
      picture={<Picture group="VehicleAndHousingDamageStack" name="file1" style={styles.picture} />}
    >
      <Text role="heading" typography="h2" color="darkGreyBlue">
        Bilgiler
      </Text>
      <TextInputHoveringLabel
        {...identify('tckn')}
        label="TC Kimlik Numarası"
        value={tckn}
        onChangeText={changeTckn}
        editable={!isUserLoggedIn}
        inputType="digits"
        maxLength={11}
        error={isTcknRight ? undefined : 'Hatalı TC Kimlik Numarası'}
        isIncomplete={!record}
      />
      <KnownField {...identify('name')} label="İsim" value={record?.name} />
      <KnownField {...identify('lastName')} label="Soyisim" value={record?.lastName} />
      {asksForIssue && (
        <TextInputHoveringLabel
          {...identify('issueId')}
          label="Bildirim Numarası"
          value={issueId}
          onChangeText={(text) => setIssueId(text.replace(/\D/g, ''))}
          keyboardType="number-pad"
        />
      )}
      <NamedChoiceField
        {...identify('relative')}
        label="Sigortalı ile İlişkisi"
        choices={relations}
        value={relation?.value}
        onChoose={setRelation}
      />
    </StepPage>
  );
}

/**
 * Turns the answer's keys into ids: `{ "5": "X" }` becomes `{ id: "5", value: "X" }`. No answer
 * yet and an empty answer both lead to the usual list, whose entries have no id.
 */
function useRelations(): Relation[] {
  const { answer = {} } = useReading(getIssueRelations);
  const relations = Object.entries(answer).map(([id, value]) => ({ id, value }));
  return relations.length > 0 ? relations : usualRelations;
}

const styles = StyleSheet.create({ picture: { height: 128 } });
