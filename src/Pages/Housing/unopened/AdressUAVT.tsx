/*
 * Takes a home's code and shows the address that goes with it, as one step of the purchase. Both
 * values live in the housing store and not in the page, so they are still there when the customer
 * returns. Typing writes the code, a complete code writes the address, and the address in turn
 * shows the card and opens the way to HousingDetails.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import type { HousingRoutes } from '../../../navigation/routes/housing';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { useHousingStore } from '../../../stores';
import { CommonStyles } from '../../../theme';

/**
 * Serves both as the limit of the field and as the sign that the code is complete, so the two
 * cannot drift apart.
 */
const CODE_LENGTH = 11;
const SAMPLE_ADDRESS = 'Gül Mah. Papatya Cad. Menekşe Sok. No:7 Kadıköy/İstanbul';

/** A sketch of how a home could be named by its code alone. It knows one address, and no screen leads here. */
export function AdressUAVT({ navigation }: StackScreenProps<HousingRoutes, 'AdressUAVT'>) {
  const identify = useProductIdentifier();
  const { residanceCalculatePremium, setUavtCodeForHousing, setAddress } = useHousingStore();
  const { uavtCode, address } = residanceCalculatePremium;

  // Runs on each change of the text. Ten characters are merely stored; the eleventh also sets the
  // address. Only the length counts, not which characters they are.
  const enter = (code: string) => {
    setUavtCodeForHousing(code);
    if (code.length === CODE_LENGTH) setAddress(SAMPLE_ADDRESS);
  };

  // The address decides whether the customer may go on and whether the field is marked incomplete,
  // so the two change together.
  return (
    <PurchaseStep
      canContinue={address !== ''}
      onContinue={() => navigation.navigate('HousingDetails')}
      picture={<Picture group="DaskAndHouse" name="illustration" style={styles.picture} />}
    >
      <TextInputHoveringLabel
        {...identify('uavtCode')}
        label="UAVT Kodu"
        value={uavtCode}
        onChangeText={enter}
        isIncomplete={address === ''}
        maxLength={CODE_LENGTH}
      />
      <Text color="blueGrey" style={styles.paragraph}>
        Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut
        labore et dolore magna aliqua.
      </Text>
      {address !== '' && (
        <View style={styles.card}>
          <Text typography="h3" color="darkGreyBlue">
            Adres:
          </Text>
          <Text color="blueGrey">{address}</Text>
        </View>
      )}
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  paragraph: { marginTop: 20 },
  card: { ...CommonStyles.card, gap: 8, marginTop: 20, padding: 16 },
  picture: { width: 209, height: 128 },
});
