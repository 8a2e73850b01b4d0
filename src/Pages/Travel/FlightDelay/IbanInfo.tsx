/*
 * Takes the account for the compensation and has the insurer confirm it before the payment opens.
 * The typed account is state of this screen and is sent with the buyer's number; the payment gets
 * its data from handOverFlight, which is given just the area.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { IBAN_COUNTRY, IbanField } from '../../../Components/IbanField';
import { Prompt } from '../../../Components/Prompt';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { heard } from '../../../navigation/heard';
import type { TravelRoutes } from '../../../navigation/routes/travel';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { warn } from '../../../Purchase/warn';
import { saveContactIban } from '../../../services/serdo';
import { settings } from '../../../settings';
import { buyer } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { Plane } from '../Plane';
import { handOverFlight } from './handOverFlight';

/** Where the compensation is paid to. The insurer says whether the account is the customer's. */
export function IbanInfo({ navigation }: StackScreenProps<TravelRoutes, 'IbanInfo'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Starts with the country alone, which is also how an untouched field is recognised below.
  const [iban, setIban] = useState(IBAN_COUNTRY);

  const saveIban = async () => {
    // Outside the "prod" build an untouched field skips the insurer. Once anything is typed, the
    // account is checked there too.
    const isTrial = settings.buildEnvironment !== 'prod' && iban === IBAN_COUNTRY;
    const isAccepted =
      isTrial || (await heard(() => saveContactIban({ tckn: buyer(area).tckn, iban })));
    // Three outcomes: accepted goes on, false warns, and undefined, when no answer came, does
    // neither.
    if (isAccepted) navigation.navigate('Payment', handOverFlight(area));
    else if (isAccepted === false) warn('Iban doğrulanamadı. Lütfen kontrol ediniz.');
  };

  return (
    <PurchaseStep
      step="Teminat Bilgileri"
      control="continue"
      onContinue={saveIban}
      picture={<Plane />}
    >
      <Prompt>Lütfen IBAN bilgilerinizi giriniz.</Prompt>
      <IbanField {...identify('ibanNumber')} value={iban} onChange={setIban} />
    </PurchaseStep>
  );
}
