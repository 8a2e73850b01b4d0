import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CallCenterModal } from '../../Components/CallCenterModal';
import { Icon } from '../../Components/Icon';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import dayjs from '../../dayjs';
import { goBackOnce, goHome } from '../../navigation';
import { settings } from '../../settings';
import { useDamagePhoneStore } from '../../stores';
import { useColors } from '../../theme';
import { sampleHandOverCode } from './samples';

/** Confirms how the damaged phone is handed over. */
export function SuccessOrFail() {
  const { primary } = useColors();
  const [{ title, code, text }] = useState(() => confirmation(useDamagePhoneStore.getState()));
  const [isCalling, setIsCalling] = useState(false);
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: primary }, isCalling && styles.dimmed]}>
      <CloseButton color="white" onPress={goBackOnce} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.badge}>
          <Icon name="Checkmark" size={50} color={primary} strokeWidth={15} />
        </View>
        <Text role="heading" typography="h1" color="white" center>
          {title}
        </Text>
        {code && (
          <Text typography="h2semiBold" color="white" center>
            {code}
          </Text>
        )}
        <Text typography="h2semiBold" color="white" center>
          {text}
        </Text>
      </ScrollView>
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
    </SafeAreaView>
  );
}

type HandOver = ReturnType<typeof useDamagePhoneStore.getState>;

function confirmation({ outOfIstanbul, date, time, email }: HandOver) {
  if (outOfIstanbul) {
    return {
      title: 'Kaydınız Oluşturuldu!',
      code: `${settings.cargoCompany}’ya ${sampleHandOverCode.receipt} kodu ile telefonunuzu teslim edebilirsiniz.`,
      text: `Kargo süreci ile ilgili bilgileri\n      ${email} adresinize gönderilecektir. Detaylı bilgi almak isterseniz bize ulaşabilirsiniz.`,
    };
  }
  const day = dayjs(date, 'DD/MM/YYYY').format('DD MMMM YYYY dddd');
  return {
    title: 'Randevunuz Başarıyla Oluşturuldu!',
    text: `${day} günü, saat ${time}’a randevunuz oluşturuldu. Daha detaylı bilgi almak için bize ulaşabilirsiniz.`,
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16 },
  dimmed: { opacity: 0.5 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  badge: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: 'white',
  },
  call: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    marginVertical: 8,
    padding: 12,
  },
});
