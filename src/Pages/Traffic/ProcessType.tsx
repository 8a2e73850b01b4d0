/*
 * Identifies a second-hand car by its registration document, in one of two ways. Typed serials go
 * through findByDocument, whose result decides between opening CarInfo, showing a warning, or
 * both. The document card instead opens a hint, and continuing from there leads to the QRReader
 * screen. The form's validity guards the typed way alone, so the camera can be used with empty
 * fields.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, useForm } from '../../Components/useForm';
import { type Identifier, useProductIdentifier } from '../../Components/useIdentifier';
import { logInPurchase } from '../../controllers/purchaseLog';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { warn } from '../../Purchase/warn';
import { awaited, useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { findByDocument } from './findByDocument';
import { QrHint } from './QrHint';

interface DocumentFields {
  serialCode: string;
  serialNo: string;
}

/** The registration document of a car that was bought second-hand: typed in, or read by the camera. */
export function ProcessType({ navigation }: StackScreenProps<TrafficRoutes, 'ProcessType'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const [isHintOpen, setIsHintOpen] = useState(false);
  // The first argument holds a check per field, which yields MISSING or false. The second builds
  // the empty starting values.
  const form = useForm<DocumentFields>(
    {
      // Trimmed before the test, so a field with nothing but spaces counts as missing.
      serialCode: ({ serialCode }) => !serialCode.trim() && MISSING,
      serialNo: ({ serialNo }) => !serialNo.trim() && MISSING,
    },
    () => ({ serialCode: '', serialNo: '' }),
  );

  // Runs when the customer continues with a valid form. When there is no result at all, neither
  // branch applies and he stays here without a message.
  const findCar = async () => {
    const { serialCode, serialNo } = form.now();
    const found = await awaited(() => findByDocument(area, serialCode, serialNo));
    // Going on and warning are independent. A car that is not in the registry gives both: CarInfo
    // opens for manual entry and the reason is shown as well. A refusal that blocks the way gives
    // the warning alone.
    if (found?.canGoOn) navigation.navigate('CarInfo');
    if (found?.warning) warn(found.warning);
  };

  // The tap is logged when the hint opens, whether or not the customer then goes on to the camera.
  const openHint = () => {
    logInPurchase(area, 'button_qr');
    setIsHintOpen(true);
  };

  return (
    <PurchaseStep
      step="Araç Bilgileri"
      control="continue"
      canContinue={form.isValid}
      onContinue={findCar}
      picture={<BlueCar />}
    >
      <Prompt>Lütfen size en uygun işlem tipini seçiniz</Prompt>
      <TextInputHoveringLabel
        {...identify('registrationSerialCode')}
        label="Tescil Belgesi Seri Kodu"
        {...form.field('serialCode')}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={2}
      />
      <TextInputHoveringLabel
        {...identify('registrationSerialNumber')}
        label="Tescil Belgesi Seri No"
        {...form.field('serialNo')}
        inputType="digits"
        maxLength={6}
      />
      <Or />
      <DocumentCard {...identify('qrCode')} onPress={openHint} />
      <QrHint
        isOpen={isHintOpen}
        onClose={() => setIsHintOpen(false)}
        onContinue={() => {
          // This page stays mounted beneath QRReader in the stack, so the hint has to be closed as
          // well. Otherwise it would still be open when the customer comes back.
          navigation.navigate('QRReader');
          setIsHintOpen(false);
        }}
      />
    </PurchaseStep>
  );
}

/**
 * The two lines share the free width equally and so keep the word between them centred.
 */
const Or = () => (
  <View style={styles.or}>
    <View style={styles.line} />
    <Text color="blueGrey">veya</Text>
    <View style={styles.line} />
  </View>
);

/**
 * Takes the identifier props along with the handler, so that the result of identify can be spread
 * straight onto the card.
 */
interface DocumentCardProps extends Identifier {
  onPress: () => void;
}

/**
 * The style stands after the spread props and therefore wins over a style passed in. The caption's
 * flex pushes the arrow to the right edge.
 */
function DocumentCard(props: DocumentCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity role="button" {...props} style={styles.card}>
      <Text typography="h3" color="darkGreyBlue" style={styles.caption}>
        Ruhsat QR Kodu ile Devam Et
      </Text>
      <Icon name="Arrow-1-Right" color={primary} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 24 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: 'rgb(169, 172, 195)' },
  card: { ...CommonStyles.card, flexDirection: 'row', alignItems: 'center', padding: 16 },
  caption: { flex: 1 },
});
