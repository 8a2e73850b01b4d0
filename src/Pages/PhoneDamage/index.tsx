/*
 * Registers the seven pages of a phone damage report in one stack navigator and gives each its
 * header. The headers share one list of steps and differ in title and position. Which page follows
 * which is left to the pages themselves; React Navigation begins with the first one listed,
 * DamageInfoCard, unless told otherwise.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithProgressArray } from '../../Components/Headers/HeaderWithProgressArray';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { AddressInfo } from './AddressInfo';
import { CargoNo } from './CargoNo';
import { CityAndCounty } from './CityAndCounty';
import { DamageInfoCard } from './DamageInfoCard';
import { DeliveryDate } from './DeliveryDate';
import { ExtraInfo } from './ExtraInfo';
import { InfoSummary } from './InfoSummary';

/**
 * A step added or moved here shifts what the positions below refer to, so they must be changed
 * along with it.
 */
const STEPS = ['Poliçe Seçimi', 'Adres Bilgileri', 'Ulaşım Bilgileri', 'Özet   '];

const Stack = createStackNavigator<PhoneDamageRoutes>();

/**
 * DeliveryDate, CityAndCounty and CargoNo all pass 1, so going from one to another leaves the
 * progress where it is.
 */
const step = (position: number) => HeaderWithProgressArray('Telefon Sigortası', position, STEPS);

/** The customer hands in a damaged phone: to a courier within Istanbul, as a parcel elsewhere. */
export default function PhoneDamageStack() {
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="DamageInfoCard"
        component={DamageInfoCard}
        options={HeaderWithProgressArray('Hasar Bildirimi', 1, STEPS)}
      />
      <Stack.Screen name="AddressInfo" component={AddressInfo} options={step(0)} />
      <Stack.Screen name="DeliveryDate" component={DeliveryDate} options={step(1)} />
      <Stack.Screen name="ExtraInfo" component={ExtraInfo} options={step(2)} />
      <Stack.Screen name="InfoSummary" component={InfoSummary} options={step(3)} />
      <Stack.Screen name="CityAndCounty" component={CityAndCounty} options={step(1)} />
      <Stack.Screen name="CargoNo" component={CargoNo} options={step(1)} />
    </Stack.Navigator>
  );
}
