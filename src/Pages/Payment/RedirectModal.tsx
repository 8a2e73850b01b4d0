/*
 * Tells the customer that the page of his bank comes next, counts down from five and then calls
 * onEnd. The count lives in Notice, which is mounted only while the window is visible, so each
 * opening starts a new count and closing early drops the old one.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCountdown } from '../../Components/OtpDetails/useCountdown';
import { Picture } from '../../Components/Picture';
import { Text } from '../../Components/Text';
import { OverlayWindow } from '../../platform/overlayWindow';

interface RedirectModalProps {
  visible: boolean;
  onEnd: () => void;
}

/** Prepares the customer for the page of his bank. */
export const RedirectModal = ({ visible, onEnd }: RedirectModalProps) => (
  <OverlayWindow isOpen={visible} staysInFront label="Bilgilendirme">
    {visible && <Notice onEnd={onEnd} />}
  </OverlayWindow>
);

function Notice({ onEnd }: Pick<RedirectModalProps, 'onEnd'>) {
  const { secondsLeft } = useCountdown(5);
  const isOver = secondsLeft === 0;
  // The parent may pass a new function at each render. The effect event calls the latest one
  // without making the effect run again.
  const end = useEffectEvent(onEnd);
  // Depends on isOver and not on secondsLeft, so that it acts when the count reaches 0 and does
  // not run at each second.
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);
  return (
    <View style={styles.page}>
      <Picture group="dialogs" name="receipt" style={styles.picture} />
      <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
        Bilgilendirme
      </Text>
      <Text typography="text16" color="blueGrey" center style={styles.message}>
        Poliçe ödemesi için banka sayfasına yönlendirileceksiniz.
      </Text>
      <Text role="timer" color="primary" center style={styles.seconds}>
        {secondsLeft}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: '#fff',
  },
  picture: { marginBottom: 24 },
  message: { marginTop: 12 },
  seconds: { marginTop: 64, fontFamily: 'NunitoSans-Bold', fontSize: 64 },
});
