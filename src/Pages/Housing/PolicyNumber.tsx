/*
 * Takes a policy number from the customer and renews the policy through the renewal hook that the
 * list of due policies uses too. The number lives in local state until the button is pressed, and
 * the button stays disabled as long as no digit has been entered.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useDaskRenewal } from './useDaskRenewal';

/** Renews the earthquake insurance that the customer names by its number. */
export function PolicyNumber() {
  const identify = useProductIdentifier();
  const renew = useDaskRenewal();
  // Kept as text, so leading zeros survive. Everything but digits is removed on each change:
  // "12-3a4" is stored as "1234", and "abc" leaves it empty.
  const [policyNumber, setPolicyNumber] = useState('');
  return (
    <PurchaseStep
      step="Adres Bilgileri"
      button="Yenile"
      control="renew"
      canContinue={policyNumber !== ''}
      onContinue={() => renew(policyNumber)}
      picture={<Picture group="DaskAndHouse" name="illustration" style={styles.picture} />}
    >
      <Prompt>Poliçenizi anında yenilemek için DASK Poliçe Numaranızı giriniz.</Prompt>
      <TextInputHoveringLabel
        {...identify('policyNumber')}
        label="Poliçe Numarası"
        value={policyNumber}
        onChangeText={(text) => setPolicyNumber(text.replace(/\D/g, ''))}
        keyboardType="number-pad"
      />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  picture: { width: 226, height: 109 },
});
