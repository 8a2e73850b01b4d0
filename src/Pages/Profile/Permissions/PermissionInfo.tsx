/*
 * Shows one of two static texts, chosen by the title in the route's parameters: the privacy notice
 * or the reasons for asking for permissions. Both texts contain a link whose address comes from
 * the settings and which opens in a web view through the shared helper. Nothing is loaded or
 * stored here.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { TextLink } from '../../../Components/TextLink';
import { useIdentifier } from '../../../Components/useIdentifier';
import { WebViewController } from '../../../controllers/overlayControllers';
import type { PermissionsRoutes } from '../../../navigation/routes/profile';
import { settings } from '../../../settings';

/**
 * Creates a controller for each press, so nothing has to be kept between two openings. Both texts
 * use it for their links.
 */
const open = (address: string) => new WebViewController().openWebView(address);

/** Explains what the insurer does with the customer's data, or why it asks for permissions. */
export function PermissionInfo({
  route,
}: Pick<StackScreenProps<PermissionsRoutes, 'permissionsInfoPage'>, 'route'>) {
  // The title works as a key and not just as a heading. It is compared exactly, so any other
  // wording leads to the reasons; whoever navigates here for the notice has to pass "Aydınlatma
  // Metni" letter for letter.
  return (
    <PageContainer edges={['bottom']}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {route.params.title === 'Aydınlatma Metni' ? <Clarification /> : <Reasons />}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * The link stands inside a sentence. The explicit spaces around it are needed because JSX drops
 * the white space at a line break, and the words would run together.
 */
function Clarification() {
  const identify = useIdentifier();
  return (
    <>
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        Aydınlatma Metni
      </Text>
      <Text typography="text14" color="blueGrey">
        Velmira Sigorta olarak kişisel bilgilerinizi 6698 sayılı Kişisel Verilerin Korunması Kanunu
        çerçevesinde korumayı taahhüt ederiz. Şeffaflık ve hesap verebilirlik ilkemiz gereği bu
        metin, bilgilerinizin nasıl kullanıldığını ve hangi haklara sahip olduğunuzu açıklar.
        Ayrıntılar Kişisel Verilerin Korunması ve İşlenmesi Politikamızda yer alır.
      </Text>
      <Text typography="text14" color="blueGrey">
        Yasal değişiklikler veya şirket politikalarımız nedeniyle aydınlatma metni belirli
        aralıklarla güncellenebilir. Metnin en güncel haline{' '}
        <TextLink
          typography="text14"
          {...identify('personalDataPage')}
          onPress={() => open(settings.legalPages.personalData)}
        >
          buraya tıklayarak
        </TextLink>{' '}
        ulaşabilirsiniz.
      </Text>
    </>
  );
}

/**
 * Everything is centred here, unlike in the notice, which is a longer text to read.
 */
function Reasons() {
  const identify = useIdentifier();
  // Serves both as the visible text of the link and as its target, so the two cannot drift apart
  // when the setting changes.
  const { insurer } = settings.sites;
  return (
    <>
      <Picture group="permissionsPage" name="infoImage" style={styles.picture} />
      <Text typography="h1Small" color="darkGreyBlue" center role="heading">
        Neden İzin İstiyoruz?
      </Text>
      <Text typography="text14" color="blueGrey" center>
        Fiyat avantajlarından ve kampanyalardan sizi haberdar edebilmek, hasarınızı daha hızlı
        ödeyebilmek ve size cazip fırsatlar sunabilmek, kısacası daha hızlı ve daha iyi hizmet
        verebilmek için izninizi istiyoruz.
      </Text>
      <Text typography="text14" color="blueGrey" center>
        SMS, e-posta ve telefonla ücretsiz bilgilendirme, kampanya, ürün ve hizmet mesajları almaya
        devam etmek ve izin tercihlerinizi güncellemek için{' '}
        <TextLink typography="text14" {...identify('website')} onPress={() => open(insurer)}>
          {insurer}
        </TextLink>{' '}
        adresindeki web sitemizden bize ulaşabilirsiniz.
      </Text>
    </>
  );
}

/**
 * The content of a scroll view stretches its children by default, so the picture needs its own
 * alignment to stand in the middle.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  picture: { alignSelf: 'center' },
});
