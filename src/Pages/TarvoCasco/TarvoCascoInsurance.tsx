import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Note } from '../../Components/Note';
import { type Rules, useForm } from '../../Components/useForm';
import { checkHasTarvoCascoProposal } from '../../journeys/existingProposal';
import { FirstStep } from '../../Purchase/FirstStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { PlateFields } from '../../Purchase/Vehicle/PlateFields';
import { useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';
import { beginPurchase } from '../Casco/beginPurchase';
import { type CascoFields, cascoFields, cascoRules } from '../Casco/cascoFields';
import { LicenseFields } from '../Casco/LicenseFields';
import { TarvoKaskoNedir } from '../Casco/TarvoKaskoNedir';

const WITH_PLATE = 'Plakam Var';
/** The number without a blank, or the whole plate as it stands on the car. */
const PLATE = /\b[a-z]+\d+\b|^\s*\d+\s*[a-z]+\s*\d+\s*$/i;

const rules: Rules<CascoFields> = {
  ...cascoRules,
  plate: (entered) =>
    cascoRules.plate?.(entered) ||
    (!PLATE.test(entered.plate) && 'Lütfen ABC123 biçiminde yazınız.'),
};

/** Who buys a usage-based casco, and for which car. It is always a new policy, for a car with a plate. */
export function TarvoCascoInsurance() {
  const area = useArea();
  const form = useForm<CascoFields>(rules, () => ({ ...cascoFields(), processType: WITH_PLATE }));
  const isLocked = form.fault('tckn') !== undefined;

  // Before the step is counted, and after it has forgotten what an earlier purchase was for.
  const { setPolicyTransactionType } = useInsurance();
  useLayoutEffect(() => setPolicyTransactionType(WITH_PLATE), [setPolicyTransactionType]);

  const goOn = () => {
    const { tckn } = beginPurchase(area, form.now());
    return checkHasTarvoCascoProposal(area, tckn, 'ActiveCascoPolicy');
  };

  return (
    <FirstStep form={form} action={goOn} picture={<BlueCar />} banner={<TarvoKaskoNedir />}>
      <PlateFields form={form} isLocked={isLocked} />
      <Note style={styles.note}>
        Tarvo kasko 15 yaşından küçük hususi otomobiller için geçerlidir.
      </Note>
      <LicenseFields form={form} isLocked={isLocked} />
    </FirstStep>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 8 } });
