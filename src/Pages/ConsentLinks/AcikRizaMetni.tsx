/*
 * Shows the privacy notice and, below it, the wording of the health data consent, both as fixed
 * text in one scrolling page. Nothing is agreed to or sent from here: SmsKvkkTeyit opens this page
 * for reading and has the checkbox and the button itself.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';

/**
 * Drawn by a single Text, so the blank lines and dashes appear just as they are typed, and
 * indenting a line here would indent it on the screen. A backtick or a dollar sign with a brace
 * would have to be escaped. The two lists follow the articles they name: the first gives the
 * grounds for personal data in general, the second those for health data.
 */
const CLARIFICATION = `Velmira Sigorta Anonim Şirketi (“Şirket”), 6698 sayılı Kişisel Verilerin Korunması Kanunu (“Kanun”) uyarınca veri sorumlusudur.

Kişisel verileriniz, Kanun’un 5. maddesindeki şu hukuki sebeplere dayanılarak işlenir:

- Sözleşmenin kurulması ve ifası: teklif hazırlanması, poliçe düzenlenmesi, primin tahsili ve tazminatın ödenmesi.
- Hukuki yükümlülük: mevzuatın öngördüğü kayıtların tutulması, yetkili kurumlara bilgi verilmesi ve denetimlerin yürütülmesi.
- Bir hakkın tesisi, kullanılması veya korunması: uyuşmazlıkların çözümü ve rücu işlemleri.
- Meşru menfaat: hizmet kalitesinin ölçülmesi, bilgi güvenliğinin sağlanması ve suistimalin önlenmesi.
- Açık rıza: ürün, hizmet ve kampanyalarımızın size tanıtılması.

Sağlık verileriniz özel nitelikli kişisel veridir ve Kanun’un 6. maddesine göre işlenir:

- Kanunlarda açıkça öngörülmesi veya bir hakkın tesisi, kullanılması ya da korunması için zorunlu olması halinde, tazminat taleplerinizin değerlendirilmesi.
- Açık rızanız halinde, geçmiş sağlık bilgilerinizin öğrenilmesi ve değerlendirilmesi.

Sağlık verileriniz sizden, sağlık kuruluşlarından, Sigorta Bilgi ve Gözetim Merkezi’nden, Sosyal Güvenlik Kurumu’ndan ve diğer sigorta şirketlerinden elde edilebilir.

Kişisel verileriniz, yukarıdaki amaçlarla sınırlı olmak üzere yetkili kamu kurumlarına, reasürans şirketlerine, acentelere, anlaşmalı sağlık kuruluşlarına, eksperlere ve hizmet aldığımız tedarikçilere aktarılabilir.

Verileriniz internet sitemiz, mobil uygulamamız, çağrı merkezimiz, acentelerimiz ve iş ortaklarımız aracılığıyla sözlü, yazılı veya elektronik yollarla toplanır.

Kanun’un 11. maddesi uyarınca verilerinizin işlenip işlenmediğini öğrenebilir, işlenmişse bilgi isteyebilir, eksik veya yanlış verilerin düzeltilmesini, şartları oluştuğunda silinmesini isteyebilir, aleyhinize çıkan sonuçlara itiraz edebilir ve zararınızın giderilmesini talep edebilirsiniz.

Ayrıntılı bilgiye internet sitemizdeki Kişisel Verilerin Korunması ve İşlenmesi Politikası’ndan ulaşabilirsiniz.`;

/**
 * One long sentence in the customer's own voice: each bullet ends in the dative that the closing
 * "açık rıza veriyorum" calls for. A new bullet has to end the same way and stand above that line,
 * or the sentence falls apart.
 */
const CONSENT = `Sigorta sözleşmenizin kurulabilmesi ve yürütülebilmesi için Şirket’in kişisel verilerinizi ve özellikle sağlık verilerinizi işlemesi gerekir. Sağlık verileri özel nitelikli olduğundan bunun için açık rızanıza ihtiyaç vardır. Bu kapsamda;

• Kişisel ve sağlık verilerimin risk kabul değerlendirmesi amacıyla işlenmesine,
• Güncel ve geçmiş sağlık bilgilerimin benden, kamuya ait ve özel sağlık kuruluşlarından ve diğer sigorta şirketlerinden alınmasına,
• Bu bilgilerin, reasürans ve rücu işlemleri dahil olmak üzere sigorta sözleşmesinin her aşamasında kullanılmasına

açık rıza veriyorum.`;

/** What a customer agrees to who lets the insurer use his health data. */
export const AcikRizaMetni = () => (
  <PageContainer edges={['bottom']}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <Text typography="h2" color="primary" role="heading">
        KİŞİSEL VERİLERİN KORUNMASI KANUNU KAPSAMINDAKİ BİLGİLENDİRME VE BEYANLAR
      </Text>
      <Text typography="h4" color="primary" role="heading">
        1.Kişisel Verilerin Korunması Kanunu Aydınlatma Metni
      </Text>
      <Text typography="text14" color="blueGrey">
        {CLARIFICATION}
      </Text>
      <Text typography="h4" color="primary" role="heading">
        2. Kişisel Verilerin İşlenmesine İlişkin Açık Rıza Beyanı
      </Text>
      <Text typography="text14" color="blueGrey">
        {CONSENT}
      </Text>
    </ScrollView>
  </PageContainer>
);

/**
 * Sets no space at the sides, since this page, unlike TermsPage, leaves the horizontal padding of
 * PageContainer on.
 */
const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });
