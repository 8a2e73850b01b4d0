/*
 * Tells the customer that the report is made and how the phone is handed over. `confirmation`
 * turns the stored answers into a title and a text, and for a parcel also a line with its code.
 * The page keeps that result in state and lays it out in `Result`, with the way home and a call to
 * the customer service at the foot.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CallCenterModal } from '../../Components/CallCenterModal';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Result } from '../../Components/SuccessOrFailComponent';
import { Text } from '../../Components/Text';
import { readFormDay } from '../../dayjs';
import { goHome } from '../../navigation';
import { settings } from '../../settings';
import { useDamagePhoneStore } from '../../stores';
import { useColors } from '../../theme';
import { sampleHandOverCode } from './samples';

/** Confirms how the damaged phone is handed over. */
export function SuccessOrFail() {
  const { primary } = useColors();
  // State keeps the result of the first render, so the words stay the same even if the store
  // changes while the page is open. `confirmation` still runs at each render, but its later
  // results are dropped.
  const [{ title, code, text }] = useState(confirmation(useDamagePhoneStore()));
  const [isCalling, setIsCalling] = useState(false);
  // With a code, the code takes the place of the main text and the text moves below it as a child.
  // Without one, `??` falls back to the text and the child is left out, so it is not shown twice.
  return (
    <Result
      iconName="Checkmark"
      iconSize={50}
      title={title}
      // A parcel has a code, which stands above the rest.
      text={code ?? text}
      style={isCalling && styles.dimmed}
      foot={
        <>
          <RadiusButton
            innerText="Ana Sayfaya Dön"
            disabled
            backGroundColor="white"
            color={primary}
            onPress={goHome}
          />
          <PressableOpacity onPress={() => setIsCalling(true)} style={styles.call}>
            <Icon name="Phone" size={20} color="white" strokeWidth={10} />
            <Text typography="h3" color="white">
              Müşteri Temsilcisini Ara
            </Text>
          </PressableOpacity>
          <CallCenterModal visible={isCalling} setIsVisible={setIsCalling} />
        </>
      }
    >
      {code && (
        <Text typography="h2semiBold" color="white" center>
          {text}
        </Text>
      )}
    </Result>
  );
}

/**
 * Taken from the store's own reader, so that the type follows the store when its fields change.
 */
type HandOver = ReturnType<typeof useDamagePhoneStore.in>;

/**
 * Only the parcel's result has a `code`; for the courier it is undefined, and the page tells the
 * two cases apart by that.
 */
function confirmation({ outOfIstanbul, date, time, email }: HandOver) {
  if (outOfIstanbul) {
    return {
      title: 'Kaydınız Oluşturuldu!',
      code: `${settings.cargoCompany}’ya ${sampleHandOverCode.receipt} kodu ile telefonunuzu teslim edebilirsiniz.`,
      text: `Kargo süreci ile ilgili bilgileri\n      ${email} adresinize gönderilecektir. Detaylı bilgi almak isterseniz bize ulaşabilirsiniz.`,
    };
  }
  // The stored day has to be parsed before it can be formatted: '05/03/2024' becomes '05 Mart 2024
  // Salı'. The time goes into the sentence as it was stored.
  const day = readFormDay(date).format('DD MMMM YYYY dddd');
  return {
    title: 'Randevunuz Başarıyla Oluşturuldu!',
    text: `${day} günü, saat ${time}’a randevunuz oluşturuldu. Daha detaylı bilgi almak için bize ulaşabilirsiniz.`,
  };
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    marginVertical: 8,
    padding: 12,
  },
});
