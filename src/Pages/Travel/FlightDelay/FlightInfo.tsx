/*
 * Collects flight number, day and both airports, and opens the guarantees once that flight has a
 * price. The typed flight stays in the form; a copy with the day in the insurer's format is what
 * gets compared and priced. The price itself is not returned to this screen: priceFlight asks for
 * it, and isPriced tells whether the one at hand belongs to this customer and flight.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { ChoiceField, choicesOf } from '../../../Components/ChoiceField';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../../Components/useForm';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import dayjs, { dayForInsurer, formDay } from '../../../dayjs';
import type { TravelRoutes } from '../../../navigation/routes/travel';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { getAirlines } from '../../../services/serdo';
import type { SerdoFlight } from '../../../stores';
import { awaited, useArea } from '../../../stores/areas';
import { isPriced, priceFlight } from './flightPrice';

/**
 * The day of the flight may be 2 to 45 days ahead, as the note at the foot of the screen tells the
 * customer.
 */
const inDays = (days: number) => dayjs().add(days, 'day');
/**
 * Stands for "not chosen yet". Both fields can share it, because a choice replaces the whole
 * object rather than changing it.
 */
const noAirport = { extCode: '', value: '' };

/**
 * Starts on the earliest day that the picker allows, so the date needs no check of its own.
 */
const anyFlight = (): SerdoFlight => ({
  flightNumber: '',
  flightDate: formDay(inDays(2)),
  leavedAirPort: noAirport,
  arrivedAirPort: noAirport,
});

/** The flight, for which the insurer names its price. */
export function FlightInfo({ navigation }: StackScreenProps<TravelRoutes, 'FlightInfo'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // One list serves departure and arrival.
  const airports = useReading(() => awaited(getAirlines, area));
  const form = useForm<SerdoFlight>(
    {
      // A filled field gives false, an empty one MISSING. Spaces are taken out while typing, so
      // "AB 123" is held as "AB123" and spaces alone still count as empty.
      flightNumber: ({ flightNumber }) => !flightNumber && MISSING,
      // An airport is judged by its code, which is what the insurer is sent, and not by the name
      // on display.
      leavedAirPort: ({ leavedAirPort }) => !leavedAirPort.extCode && MISSING,
      arrivedAirPort: ({ arrivedAirPort }) => !arrivedAirPort.extCode && MISSING,
    },
    anyFlight,
  );

  // Asks for a price only when there is none for exactly this flight, so coming back and going on
  // unchanged sends no second request.
  const calculatePremiumSerdo = async () => {
    const typed = form.now();
    // Converted before the comparison. Comparing the day as typed would set two formats against
    // each other, and the flight would not be recognised.
    const flight = { ...typed, flightDate: dayForInsurer(typed.flightDate) };
    if (!isPriced(area, flight)) await priceFlight(area, flight);
    // Checked again instead of relying on the request: after a refused or incomplete answer the
    // flight still has no price, and the customer stays here.
    if (isPriced(area, flight)) navigation.navigate('GuaranteeInfo');
  };

  return (
    <PurchaseStep
      step="Uçuş Bilgileri"
      control="continue"
      canContinue={form.isValid}
      onContinue={calculatePremiumSerdo}
    >
      <TextInputHoveringLabel
        {...identify('flightNumber')}
        label="Uçuş Numarası"
        {...form.field('flightNumber')}
        onChangeText={(text) => form.set({ flightNumber: text.replace(/\s/g, '') })}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <TextInputHoveringLabel
        {...identify('flightDate')}
        inputType="dateTimePicker"
        label="Uçuş Tarihi"
        {...form.field('flightDate')}
        minDateValue={inDays(2).toDate()}
        maxDateValue={inDays(45).toDate()}
      />
      <ChoiceField
        control="departureAirport"
        list={identify('airportList')}
        label="Kalkış Yeri"
        {...choicesOf(airports)}
        value={form.values.leavedAirPort.value}
        onChoose={({ extCode, value }) => form.set({ leavedAirPort: { extCode, value } })}
      />
      <ChoiceField
        control="arrivalAirport"
        list={identify('airportList')}
        label="İniş Yeri"
        {...choicesOf(airports)}
        value={form.values.arrivedAirPort.value}
        onChoose={({ extCode, value }) => form.set({ arrivedAirPort: { extCode, value } })}
      />
      <View style={styles.notes}>
        <Text color="blueGrey">
          *Serdo Sigortası tarifeli yurtiçi uçuşlarda ve kalkış veya varış noktası Türkiye olan
          tarifeli yurtdışı uçuşlarda geçerlidir.
        </Text>
        <Text color="blueGrey">
          **Uçuş tarihinden maksimum 45 gün önce ve minimum 2 gün kala poliçenizi
          oluşturabilirsiniz.
        </Text>
      </View>
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ notes: { gap: 8, marginTop: 20 } });
