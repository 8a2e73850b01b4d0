/*
 * Reads the QR code of a registration document by camera or, where the platform offers it, from a
 * picture, and looks the car up. Both sources go through the same one-at-a-time runner into
 * onRead, which first compares the code with the plate and buyer in the stores. A match goes to
 * findByDocument, and its result opens CarInfo, shows a message or leads back. The handler's
 * promise stays pending while a message is open, which keeps further readings out until the
 * customer has closed it.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '../../Components/Overlays/CloseButton';
import { DialogWindow } from '../../Components/Overlays/DialogWindow';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { logInPurchase } from '../../controllers/purchaseLog';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { warn } from '../../Purchase/warn';
import { pause } from '../../platform/pause';
import { QrScanner, readQrPicture } from '../../platform/qrScanner';
import { useIsInFront } from '../../platform/screenInFront';
import { systemAlert } from '../../platform/systemAlert';
import { buyer, useTempTrafficStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { Finder } from './Finder';
import { findByDocument } from './findByDocument';

/** Long enough to see that the code has been read. */
const BEFORE_NEXT_PAGE = 1000;

/**
 * Splits the serial: "AB123456" gives the code "AB" and the number "123456".
 */
const SERIAL_CODE_LENGTH = 2;

/** A message that the scanner waits for. */
interface Message {
  text: string;
  /**
   * Resolves the promise that tell is waiting for; the window itself disappears when tell then
   * clears the state.
   */
  close: () => void;
}

/** Finds a second-hand car by the QR code on its registration document. */
export function QRReader({ navigation }: StackScreenProps<TrafficRoutes, 'QRReader'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { top, bottom } = useSafeAreaInsets();
  // The scanner is mounted only while this holds, so the camera is not kept running behind another
  // screen.
  const isInFront = useIsInFront();
  const [message, setMessage] = useState<Message>();
  // The camera goes on reading the same code while the first reading is dealt with.
  const run = useOneAtATime();

  const onRead = async (code: string) => {
    // A reading may still arrive after the customer has moved on, and must then neither be logged
    // nor navigate.
    if (!navigation.isFocused()) return;
    logInPurchase(area, 'scan_qr');
    const serial = serialOf(area, code);
    if (serial === undefined) {
      await tellMismatch();
      // The alert may have been open for a while, so the focus is checked again. Without that,
      // goBack could remove a different page.
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    const found = await findByDocument(
      area,
      serial.slice(0, SERIAL_CODE_LENGTH),
      serial.slice(SERIAL_CODE_LENGTH),
    );
    // Order matters: a result that allows going on may also have a warning, and that one is shown
    // after CarInfo has opened. With no result at all nothing happens, and the next reading starts
    // afresh.
    if (found?.canGoOn) await openCarInfo(found.warning);
    else if (found?.warning) await tell(found.warning);
    // Nothing works at present, and the camera would ask again and again.
    else if (found) navigation.goBack();
  };

  const openCarInfo = async (warning?: string) => {
    // The pause is skipped when there is a warning, since the message itself then tells the
    // customer that something was read.
    if (!warning) await pause(BEFORE_NEXT_PAGE);
    // The customer can close the page during the look-up or the pause, and replace would then take
    // him to CarInfo against his will.
    if (!navigation.isFocused()) return;
    // Who comes back from there does not want to have the code read again.
    navigation.replace('CarInfo');
    if (warning) warn(warning);
  };

  const tell = async (text: string) => {
    // Button and close handler both end in close. A promise settles once, so a second call has no
    // effect.
    await new Promise<void>((close) => setMessage({ text, close }));
    setMessage(undefined);
  };

  const choosePicture = async () => {
    // Where the platform has no picture reader the whole chain yields undefined. A failed reading
    // is reported here and does not reject.
    const code = await readQrPicture?.().catch(() =>
      systemAlert('Hata', 'Seçtiğiniz resimde QR kod bulunamadı.'),
    );
    // Shares the runner with the camera, so a chosen picture and a live reading are not handled
    // side by side.
    if (code) await run(() => onRead(code));
  };

  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <CloseButton
        {...identify('close')}
        color="white"
        onPress={() => navigation.navigate('ProcessType')}
        style={styles.cross}
      />
      <View style={styles.camera}>
        {isInFront && <QrScanner onRead={(code) => run(() => onRead(code))} />}
        <Finder />
      </View>
      <Text center style={styles.hint}>
        Lütfen ruhsatınızın üzerindeki QR kodu okutunuz.
      </Text>
      {readQrPicture && (
        <RadiusButton
          {...identify('choosePicture')}
          innerText="Resim Seç"
          disabled
          onPress={choosePicture}
          style={styles.button}
        />
      )}
      <DialogWindow
        isOpen={message !== undefined}
        title="Uyarı"
        message={message?.text}
        buttons={[{ label: 'Tamam', action: () => message?.close() }]}
        onClose={() => message?.close()}
        identifiers={{ buttons: [identify('warningContinue')] }}
      />
    </View>
  );
}

/** The serial in a code, if that belongs to the customer's car: "AB123456-34ABC123-11111111110". */
function serialOf(area: Area, code: string): string | undefined {
  // The example gives the serial "AB123456", the plate "34ABC123" and the owner "11111111110". A
  // code with fewer parts leaves the later ones undefined.
  const [serial, plate, owner] = code.split('-');
  const { plateCityCode, plateNumber } = useTempTrafficStore.in(area).plateInfo;
  // Both must match exactly, the plate being city code and number joined without a space: "34" and
  // "ABC123" give "34ABC123".
  const isOwn = owner === buyer(area).tckn && plate === `${plateCityCode}${plateNumber}`;
  return isOwn ? serial : undefined;
}

/**
 * Settles when the button is pressed. Until then onRead stays pending, so repeated readings do not
 * stack up further alerts.
 */
const tellMismatch = () =>
  new Promise<void>((confirm) =>
    systemAlert('Hata', 'QR Kodu ile aynı plaka numarası ve TC Kimlik Numarası ile eşleşmiyor.', [
      { text: 'Tamam', onPress: confirm },
    ]),
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  cross: { margin: 12 },
  camera: { flex: 1, overflow: 'hidden' },
  hint: { paddingVertical: 20, paddingHorizontal: 24, color: 'white' },
  button: { marginBottom: 24 },
});
