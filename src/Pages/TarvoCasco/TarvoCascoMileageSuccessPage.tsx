/*
 * Turns the server's answer to a mileage report into a page with a sign, a title, a text and a
 * button for the next step. The answer comes in through the route params and is first reduced to
 * one of four outcomes. That outcome alone then decides on the confetti, the icon and where the
 * button leads, so the rendering never looks at status codes. A second button leads home whatever
 * the outcome.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FOOT } from '../../Components/FootButton';
import { Icon } from '../../Components/Icon';
import { RadiusButton } from '../../Components/RadiusButton';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { goHome } from '../../navigation';
import type { TarvoCascoRoutes } from '../../navigation/routes/tarvoCasco';
import { Animation } from '../../platform/animation';
import type { IMileageReportAnswer } from '../../services/casco';
import { NOT_COMPLETED } from '../../services/client/backend.types';
import { openWallet } from './openWallet';

/**
 * A function and not the data itself, so the import runs only when it is called. The animation is
 * rendered for the earned outcome only.
 */
const confetti = () => import('../../assets/animations/confetti.json');

/** What the report of a mileage has brought. */
export function TarvoCascoMileageSuccessPage({
  navigation,
  route,
}: StackScreenProps<TarvoCascoRoutes, 'TarvoCascoMileageSuccessPage'>) {
  const identify = useIdentifier();
  const { width } = useWindowDimensions();
  // The rest of the params is the car, which the drive report needs to know whose calendar to
  // show.
  const { mileageResponse, ...car } = route.params;
  const { outcome, title, text } = resultOf(mileageResponse);

  // Builds the four choices and picks the one for the outcome. A new outcome needs an entry here,
  // or the lookup would give undefined and reading its label would fail.
  const next = {
    earned: { label: "Cüzdan'a Git", open: openWallet },
    warned: { label: "Cüzdan'a Git", open: openWallet },
    refused: { label: 'Geri Dön', open: navigation.goBack },
    begun: {
      label: 'Sürüş Raporu',
      open: () => navigation.navigate('KMNotificationDetailPage', car),
    },
  }[outcome];
  // The first report brings no points but is still a success, so it gets the checkmark too, though
  // no confetti.
  const isGood = outcome === 'earned' || outcome === 'begun';

  return (
    <SafeAreaView style={styles.page}>
      {outcome === 'earned' && (
        <View style={styles.confetti}>
          <Animation source={confetti} autoPlay resizeMode="cover" style={styles.fill} />
        </View>
      )}
      <View style={styles.result}>
        <View style={styles.sign}>
          <Icon
            name={isGood ? 'Checkmark' : 'Warning'}
            size={isGood ? 90 : 50}
            color="white"
            strokeWidth={isGood ? 20 : 8}
          />
        </View>
        <ScreenTitle typography="h1Small" color="darkGreyBlue" center>
          {title}
        </ScreenTitle>
        <Text typography="text14" color="blueGrey" center>
          {text}
        </Text>
      </View>
      <RadiusButton
        {...identify('next')}
        innerText={next.label}
        disabled
        width={width / 1.3}
        onPress={next.open}
      />
      <RadiusButton
        {...identify('home')}
        innerText="Ana Menü"
        disabled
        isOutlined
        width={width / 1.3}
        onPress={goHome}
      />
    </SafeAreaView>
  );
}

interface Result {
  outcome: 'earned' | 'begun' | 'refused' | 'warned';
  title: string;
  text: string;
}

/**
 * The status code is looked at first and the exception code only when the status is neither 0 nor
 * 6. An answer without data lands in the default branch as well. So { exceptionCode: 'GD1' } is
 * refused and sends the customer back, while { data: { statusCode: 2 } } is a warning that leads
 * to the wallet.
 */
function resultOf({ data, exceptionCode, exceptionMsg }: IMileageReportAnswer): Result {
  switch (data?.statusCode) {
    case 0:
      return {
        outcome: 'earned',
        title: `${data.point ?? 0} Puan Kazandınız!`,
        text: 'Dilerseniz kazandığınız puanları anlaşmalı kurumlarda harcayabilirsiniz.',
      };
    case 6:
      return {
        outcome: 'begun',
        title: 'İlk kilometre bildiriminiz başarıyla kaydedildi.',
        text: 'Başlangıç bildirimi puan kazandırmamaktadır.\nBundan sonraki aylarda belirlenen maksimum kilometre sınırının altında bildirim yapmanız durumunda puan kazanmaya başlayabilirsiniz.',
      };
    default:
      // The fallback uses || and not ??, so an empty message is also replaced by the general text
      // and the page never stands without one.
      return exceptionCode
        ? { outcome: 'refused', title: 'UYARI', text: exceptionMsg || NOT_COMPLETED }
        : { outcome: 'warned', title: 'UYARI', text: data?.description || NOT_COMPLETED };
  }
}

/**
 * The confetti covers the whole page, and without pointerEvents 'none' it could catch the presses
 * meant for the buttons. The radius of 65 is half of 130, which makes the sign a circle.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    paddingBottom: FOOT,
    backgroundImage: 'linear-gradient(#cee7fb, #ffffff)',
  },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  fill: { flex: 1 },
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 130,
    height: 130,
    borderRadius: 65,
    backgroundColor: '#1099ff',
  },
});
