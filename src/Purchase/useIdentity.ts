import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import type { OtpDetails } from '../Components/OtpDetails';
import type { Form } from '../Components/useForm';
import { ValidatorProvider } from '../Components/ValidatorProvider';
import { WINDOW_CLOSING } from '../controllers/overlayControllers';
import { done, heard } from '../navigation/heard';
import { pause } from '../platform/pause';
import { withoutFailing } from '../platform/withoutFailing';
import { isSaidNo } from '../services/client/backend.types';
import { unchanged } from '../services/client/lateAnswers';
import { doLogin, registerUser, registerYdsUser } from '../services/login';
import { getContactByIdentifier, isUnknownToInsurer } from '../services/profile';
import { knownCustomer, waitGetContact } from '../services/sessionStart';
import {
  buyer,
  hasRecord,
  type IContact,
  useAuth,
  useBuyer,
  useContact,
  useLookedUp,
  useSalesChannel,
} from '../stores';
import { awaited, useArea } from '../stores/areas';
import { logVisitByLink, recordConsent, saveContactInfo, saveOccupation } from './customerRecord';
import { customerRegistration, emptied, knownFields, missingFields, type Reach } from './identity';
import { type UserFields, userFields } from './userFields';

/** Whose TCKN is in the form, once the insurer has been asked. */
interface Person {
  /** What the form shows as the insurer has it. What the customer changes is no longer among it. */
  known: Partial<UserFields>;
  /** How somebody registers whom the insurer does not know. */
  register?: typeof registerUser;
  /** What he has told the insurer here himself. */
  given?: Reach;
}

type CodeReceiver = ComponentProps<typeof OtpDetails>['userCredentials'];

export type Identity = ReturnType<typeof useIdentity>;

const validator = new ValidatorProvider();

/**
 * Finds out who fills in the first step of a purchase, and has him prove it by a code. `action` then
 * goes on with the purchase.
 */
export function useIdentity(form: Form<UserFields>, action: () => unknown) {
  const area = useArea();
  const navigation = useNavigation();
  const { isUserLoggedIn } = useAuth();
  const knownBuyer = useBuyer();
  const { tckn: knownTckn } = knownBuyer;
  const isRecordThere = hasRecord(knownBuyer);
  const lookedUp = useLookedUp();
  const [person, setPerson] = useState<Person>();
  const [codeReceiver, setCodeReceiver] = useState<CodeReceiver>();

  const forgetPerson = () => {
    form.set({ ...emptied(person?.known ?? {}), contactNumber: '' });
    setPerson(undefined);
  };

  const showRecord = (record: IContact, given?: Reach) => {
    const known = knownFields(record);
    form.set(known);
    form.set(missingFields(form.now()));
    setPerson({ known, given });
  };

  const askForAll = (failure: unknown) => {
    if (!isSaidNo(failure)) return;
    const isUnknown = isUnknownToInsurer(failure);
    const known = { showOccupation: !isUnknown };
    form.set(known);
    setPerson({ known, register: isUnknown ? registerYdsUser : registerUser });
  };

  const lookUp = async (tckn: string) => {
    const { activeAgency, activeChannel } = useSalesChannel.getState();
    const record = await heard(
      () => getContactByIdentifier({ tckn }, activeAgency, activeChannel),
      { about: () => form.now().tckn, onFailure: askForAll },
    );
    if (!record) return;
    lookedUp.setContactDetails(record);
    showRecord(record);
    logVisitByLink(area, record.externalContactNumber);
  };

  const changeTckn = (tckn: string) => {
    lookedUp.clearContactStore();
    forgetPerson();
    form.set({ tckn });
    if (validator.tcknValidator(tckn)) lookUp(tckn);
  };

  /** The first change of what the insurer knows, perhaps with stars in it, only empties the field. */
  const changeContactInfo = (field: 'tlfn' | 'email', text: string) => {
    const { [field]: asKnown, ...known } = person?.known ?? {};
    form.set({ [field]: asKnown ? '' : text });
    setPerson({ ...person, known });
  };

  const showContact = useEffectEvent(
    (tckn: string, isSignedIn: boolean, isRecordThere: boolean) => {
      const isOther = tckn !== '' && tckn !== form.now().tckn;
      if (!isSignedIn) {
        if (isOther) changeTckn(tckn);
        return;
      }
      if (isOther) {
        forgetPerson();
        form.set({ tckn });
      }
      if (isRecordThere && (isOther || !person)) showRecord(knownBuyer);
    },
  );
  // The signed-in customer is the one who buys. A visitor may have come by a link that names him.
  useEffect(
    () => showContact(knownTckn, isUserLoggedIn, isRecordThere),
    [knownTckn, isUserLoggedIn, isRecordThere],
  );

  // He may have come here right after a sign-in that has brought no record.
  useEffect(() => {
    if (useContact.getState().isMissing) withoutFailing(knownCustomer);
  }, []);

  const { clearContactStore } = lookedUp;
  /** Without a TCKN in the form, answers about the customer that are still on their way are dropped. */
  const forgetCustomer = useEffectEvent(() => {
    form.set(userFields());
    setPerson(undefined);
  });
  // Nothing of a visitor stays behind when he leaves or somebody signs in, and nothing of a
  // customer when he signs out.
  useEffect(() => {
    const stop = useAuth.subscribe((session, before) => {
      if (session.isUserLoggedIn === before.isUserLoggedIn) return;
      if (session.isUserLoggedIn) clearContactStore();
      else forgetCustomer();
    });
    return () => {
      stop();
      forgetCustomer();
    };
  }, [clearContactStore]);

  // A notification may lead him elsewhere while he is asked for the code.
  useEffect(() => navigation.addListener('blur', () => setCodeReceiver(undefined)), [navigation]);

  const sendCode = async () => {
    const given = form.now();
    const { tckn, tlfn: phoneNumber } = given;
    const isSameTckn = unchanged(() => form.now().tckn);
    const register = person?.register;
    const sent = await heard(
      () =>
        register
          ? register({ registerUserRequest: customerRegistration(given) })
          : doLogin({ tckn, phoneNumber }),
      {
        about: () => form.now().tckn,
        onFailure(failure) {
          // He may have been registered all the same: the next press looks him up.
          if (register && !isSaidNo(failure)) setPerson(undefined);
        },
      },
    );
    if (!sent) return;
    const { verified } = sent;
    const externalContactNumber = sent.externalContactNumber || given.contactNumber;
    // He has been registered. His number comes with his record.
    if (!externalContactNumber) return lookUp(tckn);
    form.set({ contactNumber: externalContactNumber });
    if (register) {
      // He may come back from the code. "Devam" must not register him again then, and his entries stay.
      setPerson({ known: {}, given });
      logVisitByLink(area, externalContactNumber);
    }
    await pause(WINDOW_CLOSING);
    if (!isSameTckn() || !navigation.isFocused()) return;
    useAuth.getState().setLoginCredentials(tckn, phoneNumber);
    setCodeReceiver({ tckn, externalContactNumber, isVerified: verified });
  };

  const goOn = () => {
    saveOccupation(area, form.now());
    const next = action();
    recordConsent(area, form.now());
    return next;
  };

  const saveAndGoOn = () =>
    awaited(async () => {
      const given = form.now();
      const isThere = () => hasRecord(buyer(area));
      const isSaved = await done(async () => {
        if (!isThere()) await waitGetContact(area, given.tckn);
        if (isThere()) await saveContactInfo(area, given, person?.known, person?.given);
      });
      if (!isSaved || !isThere()) return;
      const record = buyer(area);
      if (!record.isOutdated) showRecord(record, given);
      await goOn();
    });

  /** Without an answer nobody can say who he is, nor that he is new. */
  const lookUpAgain = () => (isUserLoggedIn ? heard(knownCustomer) : lookUp(form.now().tckn));
  const canLookUp = !person && validator.tcknValidator(form.values.tckn);

  return {
    /** For "Devam" as long as no answer has told who he is. */
    lookUpAgain: canLookUp ? lookUpAgain : undefined,
    /** Nobody but he himself can tell the name of somebody whom the insurer does not know. */
    isNew: person?.register !== undefined,
    isLookedUp: person !== undefined,
    isBirthDateKnown: person?.known.dateOfBirth !== undefined,
    changeTckn,
    changeContactInfo,

    /** For "Devam". */
    confirm: async () => {
      if (!isUserLoggedIn) return sendCode();
      // His record did not come with the sign-in.
      if (!isRecordThere) return saveAndGoOn();
      saveContactInfo(area, form.now(), person?.known, person?.given).catch(() => undefined);
      return goOn();
    },

    codeReceiver,
    /** The code has not come: he may have mistyped his number. */
    leaveCode: () => setCodeReceiver(undefined),
    /** The code was right. */
    goOnAfterCode: () => {
      setCodeReceiver(undefined);
      return saveAndGoOn();
    },
  };
}
