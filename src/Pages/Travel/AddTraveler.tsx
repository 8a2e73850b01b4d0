/*
 * Lists the travellers and adds new ones by their TCKN. `addNewPerson` looks the number up and
 * puts the person into the travel store; if the insurer does not know him, `isNew` opens the
 * fields for phone and birth date and turns the same button into one that saves. `saveNewUser`
 * then registers him and runs the look-up again, so everybody enters the list through
 * `addNewPerson`. Both calls are bound to the typed number, and an answer about an earlier one is
 * dropped.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import { logInPurchase } from '../../controllers/purchaseLog';
import { birthForInsurer } from '../../dayjs';
import { done, heard } from '../../navigation/heard';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { warn } from '../../Purchase/warn';
import { isSaidNo, refusal } from '../../services/client/backend.types';
import { registerUser } from '../../services/login';
import { addGuestPassenger } from '../../services/travel';
import { useTempTravelStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { GuestCard } from './GuestCard';
import { Heading } from './Heading';
import { TravellerCard } from './TravellerCard';
import { addNewContactToTravellerList, isExistInStore } from './travellers';

const validator = new ValidatorProvider();

/**
 * Gives a fresh object each time, both for the first state of the form and for emptying it when
 * the number changes.
 */
const noGuest = () => ({ tckn: '', tlfn: '', dateOfBirth: '' });

/** Who travels with the customer. Whom the insurer does not know yet is registered on the spot. */
export function AddTraveler({ navigation }: StackScreenProps<TravelRoutes, 'AddTraveller'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { travellerList } = useTempTravelStore();
  const [isNew, setIsNew] = useState(false);
  // Only the TCKN has a rule here; the phone and the birth date have none.
  const form = useForm(
    { tckn: ({ tckn }) => !validator.tcknValidator(tckn) && 'Hatalı TC Kimlik Numarası' },
    noGuest,
  );
  const { tckn, tlfn, dateOfBirth } = form.values;

  /** What was typed for one person is not sent for another. */
  const changeTckn = (text: string) => {
    form.set({ ...noGuest(), tckn: text });
    setIsNew(false);
  };

  /** An answer counts only while the TCKN that it is about is in the field. */
  const about = () => form.now().tckn;

  const addNewPerson = async () => {
    // Read from the form at the time of the call, because `saveNewUser` also comes here after
    // waiting for the registration.
    const { tckn } = form.now();
    const guest = await heard(() => addGuestPassenger({ tckn }), {
      about,
      // 'GD2000633' opens the fields for a new person, while 'VM500' leaves the screen as it was.
      // A failure without a code does the same as the latter.
      onFailure: (failure) => {
        if (refusal(failure).exceptionCode?.includes('GD')) setIsNew(true);
      },
    });
    // There is no guest after a failure, nor when another number has been typed meanwhile.
    if (!guest) return;
    // The typed number stays in the field, and the list is not touched.
    if (isExistInStore(area, tckn)) return warn('Bu kişi yolcularınız arasında bulunmaktadır.');
    addNewContactToTravellerList(area, guest);
    // Empties the field only after the guest is in the store, ready for the next person.
    form.set({ tckn: '' });
    logInPurchase(area, 'passenger_added');
  };

  const saveNewUser = async () => {
    const { tckn, tlfn: phoneNumber, dateOfBirth } = form.now();
    const birthDate = birthForInsurer(dateOfBirth);
    // A clear no from the backend keeps the fields open, so that the customer can correct them and
    // save again.
    const isRegistered = await done(
      () => registerUser({ registerUserRequest: { birthDate, phoneNumber, tckn } }),
      // Without an answer he may have been registered all the same: the next press looks him up.
      { about, onFailure: (failure) => setIsNew(isSaidNo(failure)) },
    );
    if (!isRegistered) return;
    // Has to be awaited. If the insurer still does not find him, this look-up sets `isNew` to
    // true, and the line below must come later to undo that; in the other order the customer would
    // be offered a second registration.
    await addNewPerson();
    // He has been registered, even if the insurer has not found him yet.
    setIsNew(false);
    // The TCKN is left out on purpose: after a look-up that found nobody it is still there for the
    // next press, and after a successful one it is already empty.
    form.set({ tlfn: '', dateOfBirth: '' });
  };

  // The first traveller gets another card than the guests after him. The entries are keyed by
  // TCKN, which stays unique because `addNewPerson` turns away a number that is already in the
  // list. The label, the identifier and the handler of the button all switch together with
  // `isNew`.
  return (
    <PurchaseStep control="continue" onContinue={() => navigation.navigate('DateAndCountry')}>
      {travellerList.map((traveller, position) => (
        <Fragment key={traveller.tckn}>
          <Heading text={`${position + 1}. Kişi Bilgileri`} />
          {position === 0 ? (
            <TravellerCard traveller={traveller} />
          ) : (
            <GuestCard guest={traveller} />
          )}
        </Fragment>
      ))}
      <Heading text="Yeni Kişi Bilgileri" />
      <TextInputHoveringLabel
        {...identify('newTravelerTckn')}
        label="TC Kimlik Numarası"
        {...form.field('tckn')}
        onChangeText={changeTckn}
        inputType="digits"
        maxLength={11}
      />
      {isNew && (
        <>
          <TextInputHoveringLabel
            {...identify('newTravelerPhoneNumber')}
            label="Telefon Numarası"
            {...form.field('tlfn')}
            inputType="phone"
          />
          <TextInputHoveringLabel
            {...identify('newTravelerBirthDate')}
            inputType="dateTimePicker"
            isBirthDate
            label="Doğum Tarihi"
            {...form.field('dateOfBirth')}
          />
        </>
      )}
      <RadiusButton
        {...(isNew ? identify('newTravelerSave') : identify('newTravellerAddButton'))}
        innerText={isNew ? 'Kaydet' : 'Ekle'}
        disabled={isNew ? tlfn !== '' && dateOfBirth !== '' : tckn !== ''}
        onPress={isNew ? saveNewUser : addNewPerson}
        style={styles.add}
      />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ add: { marginTop: 20 } });
