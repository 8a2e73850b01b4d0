/*
 * Raises the app's overlays by hand: toasts, alerts, full pages, popups, web views and the loading
 * indicator. Each entry of `actions` becomes a button that calls a controller, and the overlay
 * components mounted at the end of the page do the showing. Two further buttons change the state
 * they depend on, the theme and the login. Some actions raise two overlays in a row, to show how
 * they get along.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import {
  Overlays as AllOverlays,
  EnvIndicator,
  ToastComponent,
} from '../../src/Components/Overlays';
import { RadiusButton } from '../../src/Components/RadiusButton';
import { Text } from '../../src/Components/Text';
import type { IPopupCheckBox } from '../../src/controllers/eventBus';
import {
  AcceptanceController,
  AlertController,
  LoadingController,
  PopupController,
  ToastController,
  WebViewController,
} from '../../src/controllers/overlayControllers';
import { systemAlert } from '../../src/platform/systemAlert';
import { useAuth, useBrandCampaingLegalCheckbox, useUtilStore } from '../../src/stores';
import { themeDecider } from '../../src/theme';

/**
 * One instance of each controller for the whole module, since the actions and the check boxes
 * below are defined outside the component.
 */
const loading = new LoadingController();
const alerts = new AlertController();
const toasts = new ToastController();
const popups = new PopupController();
const acceptance = new AcceptanceController();
const webViews = new WebViewController();

/** Browser tests answer these addresses. */
const page = `${window.location.origin}/controls`;
const pdf = `${window.location.origin}/belge.pdf`;

/**
 * The space at the end is needed, because repeat() joins the copies without one.
 */
const sentence =
  'Sigortalının beyanı esas alınarak düzenlenen bu teklif, başvuru tarihindeki genel ve özel şartlar çerçevesinde geçerlidir. ';
/**
 * Forty numbered paragraphs with a blank line between them, from "1. " to "40. ", so the text is
 * long enough to need scrolling.
 */
const legalText = Array.from({ length: 40 }, (_, index) => `${index + 1}. ${sentence}`).join(
  '\n\n',
);

/**
 * For buttons whose press has no effect of its own on this page.
 */
const nothing = () => {};
const okay = { label: 'Tamam', action: nothing };
const later = { label: 'Daha Sonra', action: nothing };

/**
 * A check box whose explanation holds a link that opens a web page. The explanation is a function,
 * so its elements are made when the popup asks for them.
 */
const consent: IPopupCheckBox = {
  cbType: 'webView',
  explanation: () => (
    <Text color="blueGrey">
      <Text color="primary" onPress={() => acceptance.openWebView('', page)}>
        Kişisel verilerimin
      </Text>{' '}
      tanıtım ve pazarlama amacıyla işlenmesine onay veriyorum.
    </Text>
  ),
};
/**
 * Like `consent`, but the link opens the long legal text itself instead of an address.
 */
const legal: IPopupCheckBox = {
  cbType: 'acceptance',
  explanation: () => (
    <Text color="blueGrey">
      <Text color="primary" onPress={() => acceptance.acceptance('Çekiliş Yasal Metni', legalText)}>
        Çekiliş yasal metnini
      </Text>{' '}
      okudum, onaylıyorum.
    </Text>
  ),
};

/**
 * Shared by the plain draw and the one that follows a payment, so both raise the same popup, with
 * two buttons and two check boxes.
 */
const offerDraw = () =>
  popups.popup1(
    'Araba Çekilişi',
    'Bu ay poliçe alan herkes çekilişe katılıyor.',
    legalText,
    [{ label: 'Katıl', action: nothing }, later],
    [consent, legal],
  );

/**
 * The key is the text on the button, so it must be unique; the buttons appear in the order written
 * here.
 */
const actions: Record<string, () => void> = {
  'Bekleme (2 sn)': () => {
    loading.present();
    // Nothing else takes the indicator away, so it stays for these two seconds.
    setTimeout(() => loading.dismiss(), 2000);
  },
  Bildirim: () =>
    toasts.show('50 Puan Kazandınız.', 'Poliçenizi mobil uygulamadan yenilediğiniz için'),
  'Boş bildirim': () => toasts.show('Kod kopyalandı!', ''),
  Uyarı: () => alerts.warning('Uyarı', 'Oturumunuz sona erdi. Lütfen yeniden giriş yapın.', [okay]),
  'Uzun uyarı': () =>
    alerts.warning(
      'Bu araç için devam eden bir teklifiniz bulunuyor',
      sentence.repeat(8),
      [
        { label: 'Teklifi Görüntüle', action: nothing },
        { label: 'Yeni Teklif', action: nothing },
        { label: 'Vazgeç', action: nothing },
      ],
      'proposalImage',
    ),
  'Uyarıdan uyarıya': () =>
    alerts.warning('Silinsin mi?', 'Kayıtlı kartınız silinecek.', [
      {
        label: 'Sil',
        // Raises the next alert from the action of the one being answered, so the second has to
        // appear while the first is going away.
        action: () => alerts.successAlert('Kartınız silindi', '', [okay], 'checkmark'),
      },
      later,
    ]),
  'Başarı kartı': () =>
    alerts.successAlert(
      'Talebiniz Alındı',
      'Makbuzunuz e-posta adresinize gönderildi.',
      [okay],
      'receipt',
    ),
  'Kurala aykırı': () => systemAlert('Hata', 'Poliçeniz henüz yenileme dönemine girmemiştir.'),
  Bilgi: () => alerts.warning('Bilgilendirme', sentence, [later], 'info'),
  'Hata sayfası': () => alerts.alert('Hata', 'İşleminiz gerçekleştirilemedi.'),
  'Uzun hata sayfası': () => alerts.alert('İşleminiz gerçekleştirilemedi', sentence.repeat(12)),
  'Başarı sayfası': () =>
    alerts.success('İşleminiz Başarıyla Gerçekleştirildi', 'Poliçeniz hazır.', '710'),
  Engel: () => alerts.blocker('Bilgilendirme', 'Sistemimiz bakımda. Lütfen daha sonra deneyin.'),
  'Uyarı, sonra bildirim': () => {
    alerts.warning('Hediye Kodunuz', 'YOL2027', [okay]);
    // Half a second later the alert is normally still open, which puts the toast and the alert on
    // the screen together.
    setTimeout(() => toasts.show('Kod kopyalandı!', ''), 500);
  },
  Çekiliş: offerDraw,
  'Ödeme, sonra çekiliş': () => {
    // Set before the success page opens, so the draw that comes half a second later finds the
    // payment popup marked as not yet closed.
    useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(false);
    alerts.success('İşleminiz Başarıyla Gerçekleştirildi', 'Poliçeniz hazır.', '310');
    setTimeout(offerDraw, 500);
  },
  'Kısa çekiliş metni': () =>
    popups.popup1(
      'Araba Çekilişi',
      '',
      sentence,
      [{ label: 'Katıl', action: nothing }],
      [consent, legal],
    ),
  'Uzun kampanya': () =>
    popups.popup(
      'Size özel kampanyalardan haberdar olmak ister misiniz?',
      sentence.repeat(6),
      [
        { label: 'Onayla', action: nothing },
        later,
        { label: 'Bir Daha Gösterme', action: nothing },
      ],
      [consent],
    ),
  'Web sayfası': () => webViews.openWebView(page),
  // The same call as for the web page, but with the address of a PDF.
  Belge: () => webViews.openWebView(pdf),
  'Yabancı adres': () => webViews.openWebView('javascript:alert(1)'),
};

/** Raises everything that lies over the screens. */
export function Overlays() {
  const { fromTulvarBank, setFromTulvarBank } = useUtilStore();
  const { setPopupShowed } = useBrandCampaingLegalCheckbox();
  const { login } = useAuth();
  // Runs on mounting and after each change of the flag, so the theme follows the store and the
  // button has to change just the flag.
  useEffect(() => themeDecider(fromTulvarBank ? 'tulvarbank' : 'default'), [fromTulvarBank]);
  return (
    <View style={{ flex: 1 }}>
      <EnvIndicator />
      <ToastComponent />
      <ScrollView contentContainerStyle={{ gap: 8, paddingVertical: 24 }}>
        <RadiusButton
          disabled
          innerText="Banka teması"
          onPress={() => setFromTulvarBank(!fromTulvarBank)}
        />
        <RadiusButton
          disabled
          innerText="Giriş yap"
          onPress={() => {
            login('token', 'token');
            // Clears the mark that the popup was already shown, so that a repeated login starts
            // from the same state as the first.
            setPopupShowed(false);
          }}
        />
        {Object.entries(actions).map(([name, raise]) => (
          <RadiusButton key={name} disabled innerText={name} onPress={raise} />
        ))}
      </ScrollView>
      <AllOverlays />
    </View>
  );
}
