/*
 * Asks for the days and the country of a journey, and lets the customer go on only if the insurer
 * knows of no policy for those days. The fields live in a form with days as the customer reads
 * them; they are converted once, on going on, and the same converted days are sent and then
 * stored. The store is written after the check has passed and before the next screen opens, so a
 * refused journey leaves no trace there.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { ChoiceField, choicesOf } from '../../Components/ChoiceField';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import dayjs, { dayForInsurer, formDay, readFormDay } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { warn } from '../../Purchase/warn';
import { checkExistingTravelPolicy, getCountryList, type ICountry } from '../../services/travel';
import { buyer, useTempTravelStore } from '../../stores';
import { awaited, useArea } from '../../stores/areas';
import { Heading } from './Heading';
import { Plane } from './Plane';

/**
 * What the form holds. The insurer and the store get the days in another format, made by
 * dayForInsurer.
 */
interface JourneyFields {
  /** "DD/MM/YYYY", like the last day. */
  dateOfDeparture: string;
  /**
   * At least one day after the departure: the picker starts there, and changeDeparture moves this
   * day along when needed.
   */
  dateOfReturn: string;
  /**
   * The whole country is kept, since its codes are needed for the store. An empty value means that
   * none is chosen.
   */
  countryName: ICountry;
}

/**
 * The limits built on this give the departure the days 1 to 364 and the return up to 365, so even
 * the last departure has a day left to return on.
 */
const inDays = (days: number) => dayjs().add(days, 'day');
const dayAfter = (day: string) => readFormDay(day).add(1, 'day');

/**
 * A function, so that the days are counted when the form needs them and not when the module loads.
 * The empty country keeps the form invalid until one is chosen.
 */
const startOfJourney = (): JourneyFields => ({
  dateOfDeparture: formDay(inDays(1)),
  dateOfReturn: formDay(inDays(2)),
  countryName: { value: '', extCode: '', mainDescriptionExtCode: '' },
});

/** When the customer travels, and where to. Nobody is insured twice on the same days. */
export function DateAndCountry({ navigation }: StackScreenProps<TravelRoutes, 'DateAndCountry'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const countries = useReading(() => awaited(getCountryList, area));
  // Only the country is checked here. The days start out filled, and the pickers limit them.
  const form = useForm<JourneyFields>(
    { countryName: ({ countryName }) => !countryName.value && MISSING },
    startOfJourney,
  );
  const { dateOfDeparture, countryName } = form.values;

  // Keeps the return after the departure. For a journey from 01/06 to 02/06, a departure on 05/06
  // makes 06/06 the earliest return, so the return moves there. With a return on 09/06 and a
  // departure on 08/06 it stays, because the same day is not "before". Moving the departure
  // forward in time never shortens a later return, and moving it back leaves the return where it
  // was.
  const changeDeparture = (departure: string) => {
    const earliestReturn = dayAfter(departure);
    const isTooLate = readFormDay(form.now().dateOfReturn).isBefore(earliestReturn);
    // Both days change in one step. When the return is late enough, false is spread, which adds
    // nothing.
    form.set({
      dateOfDeparture: departure,
      ...(isTooLate && { dateOfReturn: formDay(earliestReturn) }),
    });
  };

  const goOn = async () => {
    // Read once before the request, so the days that are stored are the ones that were checked,
    // even if a field changes while the answer is awaited.
    const journey = form.now();
    const travelStartDate = dayForInsurer(journey.dateOfDeparture);
    const travelEndDate = dayForInsurer(journey.dateOfReturn);
    const isInsured = await heard(() =>
      checkExistingTravelPolicy({
        tckn: buyer(area).tckn,
        travelStartDate,
        travelEndDate,
      }),
    );
    // No answer is not the same as "not insured". It must be told apart from false, which is the
    // one result that leads on.
    if (isInsured === undefined) return;
    if (isInsured) {
      warn(
        'Seçilen tarih aralığında aktif poliçeniz bulunmaktadır. Lütfen bilgilerinizi kontrol ediniz.',
      );
      return;
    }
    const { value, extCode, mainDescriptionExtCode } = journey.countryName;
    // Must come before the navigation, so that the journey is in the store when the next screen
    // opens.
    useTempTravelStore.in(area).setTravelInfo({
      dateOfDeparture: travelStartDate,
      dateOfReturn: travelEndDate,
      country: { value, extCode, destination: mainDescriptionExtCode },
    });
    navigation.navigate('PersonAndTravelInfo');
  };

  return (
    <PurchaseStep
      step="Seyahat Bilgileri"
      control="continue"
      canContinue={form.isValid}
      onContinue={goOn}
      picture={<Plane />}
    >
      <Heading text="Seyahat Tarihleri" />
      <TextInputHoveringLabel
        {...identify('departureDate')}
        inputType="dateTimePicker"
        label="Gidiş Tarihi"
        {...form.field('dateOfDeparture')}
        onChangeText={changeDeparture}
        minDateValue={inDays(1).toDate()}
        maxDateValue={inDays(364).toDate()}
      />
      <TextInputHoveringLabel
        {...identify('returnDate')}
        inputType="dateTimePicker"
        label="Dönüş Tarihi"
        {...form.field('dateOfReturn')}
        minDateValue={dayAfter(dateOfDeparture).toDate()}
        maxDateValue={inDays(365).toDate()}
      />
      <Heading text="Gidilecek Ülke" />
      <ChoiceField
        control="countryToTravel"
        label="Ülke"
        {...choicesOf(countries)}
        value={countryName.value}
        onChoose={(chosen: ICountry) => form.set({ countryName: chosen })}
      />
      <Text color="blueGrey" style={styles.note}>
        Seyahatinizle ilgili beklenmedik durumlara veya vize taleplerine göre, poliçenin başlangıç
        ve bitiş tarihinin seyahat tarihinizden bir gün önce ve bir gün sonra olmasını öneririz.
      </Text>
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 16 } });
