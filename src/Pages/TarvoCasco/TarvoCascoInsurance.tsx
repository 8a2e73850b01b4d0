import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { Text } from '../../Components/Text';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { checkHasTarvoCascoProposal } from '../../journeys/existingProposal';
import { FirstStep } from '../../Purchase/FirstStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { PlateFields } from '../../Purchase/Vehicle/PlateFields';
import { usePolicies } from '../../stores';
import { beginPurchase } from '../Casco/beginPurchase';
import { afterProcessType, type CascoFields, cascoFields, cascoRules } from '../Casco/cascoFields';
import { LicenseFields } from '../Casco/LicenseFields';
import { TarvoKaskoNedir } from '../Casco/TarvoKaskoNedir';

const WITH_PLATE = 'Plakam Var';
const LETTERS_AND_DIGITS = /\b[a-z]+\d+\b/i;

const rules: Rules<CascoFields> = {
  ...cascoRules,
  plate: ({ plate }) => !LETTERS_AND_DIGITS.test(plate) && MISSING,
};

/** Who buys a usage-based casco, and for which car. It is always a new policy, for a car with a plate. */
export function TarvoCascoInsurance() {
  const form = useForm(rules, () => ({ ...cascoFields(), ...afterProcessType(WITH_PLATE) }));
  const isLocked = form.fault('tckn') !== undefined;

  // Before the step is counted, and after it has forgotten what an earlier purchase was for.
  useLayoutEffect(() => usePolicies.getState().setPolicyTransactionType(WITH_PLATE), []);

  const goOn = () => {
    const { tckn } = beginPurchase(form.now());
    return checkHasTarvoCascoProposal(tckn, 'ActiveCascoPolicy');
  };

  return (
    <FirstStep form={form} action={goOn} picture={<BlueCar />} banner={<TarvoKaskoNedir />}>
      <PlateFields form={form} isLocked={isLocked} />
      <View style={styles.note}>
        <Icon name="Info" size={20} />
        <Text color="blueGrey" style={styles.noteText}>
          Tarvo kasko 15 yaşından küçük hususi otomobiller için geçerlidir.
        </Text>
      </View>
      <LicenseFields form={form} isLocked={isLocked} />
    </FirstStep>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  noteText: { flex: 1, fontSize: 12 },
});
