/*
 * Lets the customer type a ten-digit code in a folding card, looks up the address behind it and
 * opens the address page with the result. A lookup can be overtaken by another choice, so it
 * starts by calling beginChoice and asks the returned function, once the answer or the failure is
 * in, whether the result still matters. Only then does it write to the shared store, navigate or
 * show a fault. Typing starts a new choice as well, which makes a running lookup stale.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldingCard } from '../../Components/FoldingCard';
import { FramedInput } from '../../Components/FramedInput';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { digitField } from '../../Components/TextInputHoveringLabel/digitField';
import { region, useProductIdentifier } from '../../Components/useIdentifier';
import { Spinner } from '../../platform/spinner';
import { getAddressWithUavtCode } from '../../services/address';
import { isRefusal, reasonOf } from '../../services/client/backend.types';
import { useHousingAndDaskStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import type { HomeNavigation } from './homeNavigation';

interface UavtCardProps {
  /** Called for each home that the customer names. Its result tells later whether he still waits for it. */
  beginChoice: () => () => boolean;
}

/**
 * Limits what can be typed and also fills the hint on the button, so the two cannot drift apart.
 */
const CODE_LENGTH = 10;

/** Finds the home by its code in the national address register. */
export function UavtCard({ beginChoice }: UavtCardProps) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { navigate } = useNavigation<HomeNavigation>();
  const [isOpen, setIsOpen] = useState(false);
  const [code, setCode] = useState('');
  // The code whose answer is awaited, or empty. It is compared with the typed code, so the spinner
  // disappears as soon as the customer edits the code during a lookup.
  const [awaited, setAwaited] = useState('');
  const [fault, setFault] = useState('');
  // A lookup uses the text of the render in which the button was pressed, so the message names the
  // code that was asked for.
  const unknown = `*${code} kodu ile adres bulunamamıştır.`;

  const find = async () => {
    const isWanted = beginChoice();
    setAwaited(code);
    try {
      const address = await getAddressWithUavtCode(code);
      // Checked after the await because the customer may have picked another home meanwhile;
      // without it a late answer would overwrite his choice and move him to another page.
      if (!isWanted()) return;
      if (!address) return setFault(unknown);
      // The typed code comes after the spread, so it wins over an addressNum in the answer. The
      // store is filled before the page that follows is opened.
      useHousingAndDaskStore.in(area).setUavtAddressDetail({ ...address, addressNum: code });
      navigate('AddressInfo');
    } catch (failure) {
      if (!isWanted()) return;
      // A refusal, such as status 400, reads like a code without an address. Other failures, such
      // as status 500 or a lost connection, show their own reason.
      setFault(isRefusal(failure) ? unknown : reasonOf(failure));
    } finally {
      setAwaited('');
    }
  };

  return (
    <FoldingCard
      identifier={identify('toggleUavtArea')}
      title="UAVT kodu ile devam etmek istiyorum."
      isOpen={isOpen}
      onToggle={() => setIsOpen(!isOpen)}
      style={styles.card}
    >
      <View {...region(identify('uavtAnimationArea'))} style={styles.content}>
        <FramedInput
          {...identify('uavt')}
          value={code}
          {...digitField({
            value: code,
            maxLength: CODE_LENGTH,
            // Besides storing the digits, an edit makes a running lookup unwanted and removes the
            // message about the previous code.
            onChangeText(digits) {
              beginChoice();
              setCode(digits);
              setFault('');
            },
          })}
          placeholder="UAVT Kodu giriniz."
        />
        {awaited === code && code !== '' && (
          <Spinner size={30} color={primary} style={styles.wait} />
        )}
        {/* Below the button, a small screen or the keyboard would hide it. */}
        {fault !== '' && (
          <Text role="alert" center style={styles.fault}>
            {fault}
          </Text>
        )}
        <RadiusButton
          {...identify('applyUavt')}
          innerText="Uygula"
          disabled={code.length === CODE_LENGTH && awaited !== code}
          missing={`Lütfen ${CODE_LENGTH} haneli UAVT kodunu giriniz.`}
          onPress={find}
        />
      </View>
    </FoldingCard>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 0, borderWidth: 0 },
  content: { gap: 16 },
  wait: { position: 'absolute', top: 8, right: 8 },
  fault: { color: '#e02f2f' },
});
