/*
 * Lists the home routes whose areas are still to come and offers one notice to show in their
 * place. Entries are data alone: a route name and, for some, a header title. The notice takes no
 * props, so it reads the same whichever route shows it.
 */
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '../Components/PageContainer';
import { Picture } from '../Components/Picture';
import { RadiusButton } from '../Components/RadiusButton';
import { Text } from '../Components/Text';
import { useIdentifier } from '../Components/useIdentifier';
import { goHome } from '../controllers/navigation';
import type { HomeRoutes } from './routes';

interface ComingArea {
  /**
   * Tied to the keys of `HomeRoutes`, so a misspelt or removed route fails to compile. The name
   * tells entries apart, as titles may repeat: `ReplacementCarDetails` and `VehicleAssistanceInfo`
   * share one.
   */
  name: keyof HomeRoutes;
  /** What its header says. An area without one brings headers of its own. */
  title?: string;
}

/** The areas that are not built yet. Each leaves this list when a `lazyScreen` of its own takes its place. */
export const comingAreas: ComingArea[] = [
  { name: 'HomeToUserOffers' },
  { name: 'HomeInsurancePoliciesNavigator' },
  { name: 'PaymentInformations', title: 'Ödeme Bilgilerim' },
  { name: 'ProfileNavigator' },
  { name: 'PetInsurance' },
  { name: 'DamageOperationsStack' },
  { name: 'ReachUs' },
  { name: 'TheNearest' },
  { name: 'DetailedDamageFile', title: 'Dosya Detayı' },
  { name: 'AutoDamagedFileDetailsMenu', title: 'Kaza Yaptım Hasar Dosyası' },
  { name: 'DamageFileDetails', title: 'Kaza Yaptım Hasar Dosyası' },
  { name: 'ReplacementCarDetails', title: 'İkame Araç Bilgileri' },
  { name: 'DetailedDamageMissingFile', title: 'Hasar İşlemleri ve Hizmetler' },
  { name: 'AddMissingFile', title: 'Talep Oluştur' },
  { name: 'VehicleAssistanceInfo', title: 'İkame Araç Bilgileri' },
  { name: 'MessageSuccessOrFail' },
  { name: 'TarvoCascoInsuranceStack' },
  { name: 'EPostaTeyitlemeStack' },
  { name: 'SmsKvkkTeyitStack' },
  { name: 'mainPermissionsPage', title: 'Yasal İzinler' },
];

/** Stands in for an area that is not built yet. */
export function ComingSoon() {
  // A hook, so it has to be called on each render, before the markup. What it returns is called
  // with 'home', and the resulting props are spread first, so those written after them on the
  // button win.
  const identify = useIdentifier();
  return (
    <PageContainer>
      <View style={styles.notice}>
        <Picture group="comingSoon" name="comingSoon" style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading">
          Bu bölümü hazırlıyoruz
        </Text>
        <Text typography="text16" color="blueGrey" center>
          Çok yakında burada olacak.
        </Text>
        <RadiusButton {...identify('home')} innerText="Ana Sayfa" disabled onPress={goHome} />
      </View>
    </PageContainer>
  );
}

/**
 * The notice fills the page and centres its content vertically; the picture shrinks to the width
 * at hand on narrow screens.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 16 },
  picture: { alignSelf: 'center', maxWidth: '100%' },
});
