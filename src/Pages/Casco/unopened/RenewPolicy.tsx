/*
 * Collects a campaign and its code, then tells the customer that his car was not found before he
 * goes on. The validity of the form guards the continue button, which does no more than set the
 * warning flag. The navigation hangs on the button of the warning, so the next step cannot be
 * reached from here without seeing it.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ChoiceField } from '../../../Components/ChoiceField';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../../Components/useForm';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { WarningModal } from '../../../Components/WarningModal';
import type { CascoRoutes } from '../../../navigation/routes/casco';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { BlueCar } from '../../../Purchase/Vehicle/BlueCar';

const campaigns = ['Kampanya 1', 'Kampanya 2', 'Kampanya 3', 'Diğer'].map((value) => ({ value }));

/** Asks for a campaign to renew a casco with. No campaign brings a car along, so the next step asks for it. */
export function RenewPolicy() {
  const navigation = useNavigation<NavigationProp<CascoRoutes>>();
  const identify = useProductIdentifier();
  const [isWarned, setIsWarned] = useState(false);
  // A rule answers MISSING for a field that is not filled in and false for one that is.
  const form = useForm(
    {
      campaign: ({ campaign }) => !campaign && MISSING,
      // Trimmed first, so a code made of spaces counts as missing while "YAZ" passes.
      campaignCode: ({ campaignCode }) => !campaignCode.trim() && MISSING,
    },
    () => ({ campaign: '', campaignCode: '' }),
  );
  return (
    <PurchaseStep
      canContinue={form.isValid}
      onContinue={() => setIsWarned(true)}
      picture={<BlueCar />}
    >
      <ChoiceField
        control="campaign"
        label="Kampanya"
        choices={campaigns}
        value={form.values.campaign}
        onChoose={({ value }) => form.set({ campaign: value })}
      />
      <TextInputHoveringLabel
        {...identify('campaignCode')}
        label="Kampanya Kodu"
        {...form.field('campaignCode')}
      />
      <WarningModal
        {...identify('noCar')}
        visible={isWarned}
        setIsVisible={setIsWarned}
        header="Uyarı"
        text="Araç bilgilerinize ulaşamadık. Araç bilgilerinizi doldurarak fiyat teklifinizi görebilirsiniz."
        buttonText="Devam Et"
        onPress={() => {
          // The stack keeps this screen mounted under the next one, so a warning left open would
          // still be there when the customer comes back.
          setIsWarned(false);
          navigation.navigate('ActiveCascoPolicy');
        }}
        backToMainPage="Geri"
      />
    </PurchaseStep>
  );
}
