/*
 * Shows the privacy notice for the credit score query, with a link that opens the application form
 * as a PDF. The paragraphs are fixed text, followed by one that is written out in the markup
 * because the link sits inside its sentence. The page keeps no state and reports nothing back:
 * KKBScorePage has already noted the approval when it opens this page, so leaving it in whatever
 * way does not change that.
 */
import { StyleSheet } from 'react-native';
import { FadingScrollView } from '../../Components/FadingScrollView';
import { PageContainer } from '../../Components/PageContainer';
import { RadiusButton } from '../../Components/RadiusButton';
import { ScreenTitle } from '../../Components/ScreenTitle';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { go, goBackOnce } from '../../navigation';
import { settings } from '../../settings';

/**
 * Legal text shown to the customer word for word. Each paragraph also serves as its own key in the
 * list, so no two may be equal. The 180 days and the purpose of the score are only told here; this
 * page computes nothing from them, so a change of the rule and a change of this wording have to be
 * made separately.
 */
const paragraphs = [
  '6698 sayılı Kişisel Verilerin Korunması Kanunu (“KVKK”) uyarınca, kredi skoruna dayalı risk değerlendirmesinde kişisel verilerinizin nasıl işlendiği konusunda sizi bilgilendirmek isteriz. Verilerinizi veri sorumlusu sıfatıyla Velmira Anonim Türk Sigorta Şirketi işler. Kredi skorunuzun dayandığı bilgiler ise KKB Kredi Kayıt Bürosu A.Ş. (“KKB”) tarafından işlenir.',
  'Adınız, soyadınız, T.C. kimlik numaranız ve iletişim bilgileriniz, skorunuzun hesaplanması ve KKB tarafından şirketimizle paylaşılması için işlenir. KKB’nin ilettiği skor şirketimizin belirlediği ölçütü karşılıyorsa, poliçenizde size indirim sağlamak amacıyla kullanılır.',
  'Bu süreç, kredi skoru ile hasar riski arasındaki ilişkiye dayanarak size yalnızca ek bir avantaj sunar. Skorunuzun sorgulanmasını istemek tamamen sizin tercihinizdir; istemezseniz de poliçenizi satın alabilirsiniz. Paylaşılan skor, başka hiçbir süreçte risk profilinize esas alınmaz.',
  'Verileriniz elektronik ortamda, otomatik yollarla işlenir. İşlemenin ve KKB’ye aktarımın hukuki sebebi, KVKK’nın 5. maddesinde yer alan “ilgili kişinin açık rızası”dır. KKB’den gelen skor, indirimden yararlanmak istediğiniz her işlemde 180 gün boyunca kullanılır. Bu süre dolduğunda KKB’den yeni bir skor istenir.',
];

/**
 * Needs nothing from the component, as it navigates through the shared go function, and so can
 * stand outside it. The address comes from the settings, and the name is passed along with it for
 * the PDF page.
 */
const openApplicationForm = () =>
  go('PdfPage', {
    uri: settings.legalPages.applicationForm,
    cache: true,
    name: 'Başvuru Formu',
  });

/** What happens with the data of a customer whose credit score is asked for. */
export function KKBScoreInfoPage() {
  const identify = useProductIdentifier();
  // The explicit spaces around the link are needed: JSX drops white space that contains a line
  // break, and the link would otherwise stick to the words beside it.
  return (
    <PageContainer>
      <FadingScrollView contentContainerStyle={styles.content}>
        <ScreenTitle typography="h1Small" color="darkGreyBlue">
          Risk Değerlendirme Süreçlerine İlişkin Aydınlatma Metni
        </ScreenTitle>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} color="blueGrey" style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
        <Text color="blueGrey" style={styles.paragraph}>
          KVKK’nın 11. maddesinde sayılan haklarınıza ilişkin taleplerinizi, Velmira Sigorta’nın
          internet sitesindeki{' '}
          <Text
            {...identify('applicationForm')}
            role="link"
            onPress={openApplicationForm}
            style={[styles.paragraph, styles.link]}
          >
            Başvuru Formu
          </Text>{' '}
          ile veya Veri Sorumlusuna Başvuru Usul ve Esasları Hakkında Tebliğ’de belirtilen koşullara
          uygun olarak dilediğiniz zaman bize iletebilirsiniz.
        </Text>
        <RadiusButton
          {...identify('approve')}
          innerText="Onaylıyorum"
          disabled
          onPress={goBackOnce}
        />
      </FadingScrollView>
    </PageContainer>
  );
}

/**
 * The gap of 16 separates title, paragraphs and button alike, so the single texts carry no
 * margins. The link takes the paragraph style first and then adds its colour and underline, which
 * keeps it at the size of the sentence around it.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 24 },
  paragraph: { fontSize: 14, lineHeight: 21 },
  link: { color: '#018fec', textDecorationLine: 'underline' },
});
