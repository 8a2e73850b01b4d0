/*
 * Leads the customer through three steps within one route: an explanation, the viewfinder and a
 * preview of the photo. SecurityLevel holds the state that picks the step, and the step components
 * only report back through callbacks. Sharing creates the request first, then looks up the email
 * address, and hands both to RequestCreated. The route must bring tckn and phoneNumber, which
 * identify the customer in the request.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PageContainer } from '../../../Components/PageContainer';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RadiusButton } from '../../../Components/RadiusButton';
import { StepPage } from '../../../Components/StepPage';
import { Text } from '../../../Components/Text';
import { useIdentifier } from '../../../Components/useIdentifier';
import { AlertController, WINDOW_CLOSING } from '../../../controllers/overlayControllers';
import { checkCameraPermission, requestCameraPermission } from '../../../controllers/permissions';
import { heard } from '../../../navigation/heard';
import type { SignInRoutes } from '../../../navigation/routes/signIn';
import { Camera, type Shutter } from '../../../platform/camera';
import { refusal } from '../../../services/client/backend.types';
import { createMipIssue } from '../../../services/login';
import { getContactByIdentifier } from '../../../services/profile';

/** Asks for a new mobile number with a photo of the identity card and a signed declaration. */
export function SecurityLevel({
  navigation,
  route,
}: StackScreenProps<SignInRoutes, 'SecurityLevel'>) {
  const { tckn, phoneNumber } = route.params;
  const [isCameraOpen, setIsCameraOpen] = useState(false);
  /** The content of a PNG file, in Base64. */
  const [photo, setPhoto] = useState('');

  // Opens the viewfinder only after permission is there. The state changes last, so a refusal
  // leaves the explanation on the screen, and its button can be pressed again.
  const openCamera = async () => {
    try {
      // The permission is requested only where the check rejects. If the request rejects as well,
      // the catch below is reached and the camera stays closed.
      await checkCameraPermission().catch(requestCameraPermission);
      setIsCameraOpen(true);
    } catch {
      // The customer has been shown where he can allow it.
    }
  };

  // The two awaits run one after the other, in the order of the properties: the address is looked
  // up only after createMipIssue has succeeded. emailOnRecord turns its own failure into an empty
  // string, so a failed lookup can't make a created request count as failed. On a failure the
  // alert is put off by WINDOW_CLOSING.
  const share = async () => {
    const created = await heard(
      async () => ({
        mipResponse: await createMipIssue([{ name: 'image', base64: photo }], {
          customerTckn: tckn,
          customerPhoneNumber: phoneNumber,
        }),
        email: await emailOnRecord(tckn),
      }),
      { onFailure: (answer) => setTimeout(() => showFailure(answer), WINDOW_CLOSING) },
    );
    // Without a result there is nothing to confirm. The photo stays in the state, so the customer
    // is still at the preview and can share it again.
    if (created) navigation.navigate('RequestCreated', created);
  };

  // The order of these tests makes the steps. Discarding sets the photo back to an empty string
  // while isCameraOpen stays true, so the customer returns to the viewfinder and not to the
  // explanation.
  if (!isCameraOpen) return <Explanation onContinue={openCamera} />;
  if (!photo) return <Viewfinder onPhoto={setPhoto} />;
  return <Photo photo={photo} onShare={share} onDiscard={() => setPhoto('')} />;
}

/** The request exists by now: without an address its confirmation only says less. */
const emailOnRecord = (tckn: string) =>
  getContactByIdentifier({ tckn }).then(
    ({ email }) => email?.email ?? '',
    () => '',
  );

/**
 * The message of the refusal goes first. The general sentence steps in only where exceptionMsg is
 * null or undefined, not where it is an empty string.
 */
const showFailure = (answer: unknown) =>
  new AlertController().alert(
    'Uyarı',
    refusal({ data: answer }).exceptionMsg ??
      'Fotoğrafınız gönderilemedi. Lütfen tekrar deneyiniz.',
  );

/**
 * Holds no state. The button of the page calls onContinue, which is openCamera, and this step goes
 * away once the camera is open.
 */
function Explanation({ onContinue }: { onContinue: () => unknown }) {
  const identify = useIdentifier();
  return (
    <StepPage {...identify('continueButton')} onContinue={onContinue}>
      <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
        Güvenlik Seviyesi!
      </Text>
      <Text typography="text14" color="blueGrey" center style={styles.paragraph}>
        Sizlere daha iyi hizmet verebilmek için güvenliğinizi önemsiyoruz. Bu alanı
        görüntüleyebilmek için telefon numaranızın doğrulanmış olması gerekiyor. Lütfen beyaz bir
        kağıt üzerine
        <Text typography="h3"> TC Kimlik kartınız</Text> ile birlikte güncelleme talep ettiğiniz
        telefon numaranız ve{' '}
        <Text typography="h3">
          “Paylaşmış olduğum telefon numaramın bana ait olduğunu beyan ediyorum.”
        </Text>{' '}
        yazısı ile imzalayarak fotoğrafını çekiniz. Teşekkür ederiz.
      </Text>
      <Picture group="SecurityLevel" name="illustration" style={styles.illustration} />
    </StepPage>
  );
}

function Viewfinder({ onPhoto }: { onPhoto: (photo: string) => void }) {
  const identify = useIdentifier();
  // Null until the camera has mounted, which is why capture reaches it with an optional call.
  const shutter = useRef<Shutter>(null);

  // Reports a photo only where there is one: without a shutter, or with an empty result, nothing
  // changes. onPhoto sets the state in SecurityLevel, which then replaces this viewfinder, and the
  // camera with it, by the preview.
  const capture = async () => {
    try {
      const photo = await shutter.current?.takePhoto();
      if (photo) onPhoto(photo);
    } catch {
      // The camera goes on, and the customer presses again.
    }
  };

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <View style={styles.frame}>
        <Camera ref={shutter} format="png" flash="on" />
      </View>
      <View style={styles.controls}>
        <RadiusButton
          {...identify('capturePhoto')}
          innerText="Fotoğraf Çek"
          disabled
          onPress={capture}
        />
      </View>
    </PageContainer>
  );
}

interface PhotoProps {
  /**
   * Bare Base64 without a prefix. The preview puts the data URI in front of it, while share sends
   * it as it is.
   */
  photo: string;
  onShare: () => unknown;
  /**
   * Clears the photo in SecurityLevel, which brings the viewfinder back.
   */
  onDiscard: () => void;
}

/**
 * Lets the customer look at the photo before it is sent. With "contain" the whole picture is
 * fitted into the frame, so nothing that will be sent is cropped from view.
 */
function Photo({ photo, onShare, onDiscard }: PhotoProps) {
  const identify = useIdentifier();
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <View style={styles.frame}>
        <Image
          source={{ uri: `data:image/png;base64,${photo}` }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      </View>
      <View style={styles.controls}>
        <PressableOpacity {...identify('captureAgain')} hitSlop={12} onPress={onDiscard}>
          <Text typography="h3" color="primary">
            Tekrar Çek
          </Text>
        </PressableOpacity>
        <RadiusButton {...identify('share')} innerText="Paylaş" disabled onPress={onShare} />
      </View>
    </PageContainer>
  );
}

/**
 * Viewfinder and Photo share frame and controls, so a change to either style shows in both steps.
 */
const styles = StyleSheet.create({
  paragraph: { marginTop: 20, lineHeight: 22 },
  illustration: { alignSelf: 'center', marginTop: 24 },
  frame: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: 16,
  },
});
