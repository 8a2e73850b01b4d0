/*
 * Reports a finished conversion in a window laid over the page. With a code, it names the platform
 * and offers the code for copying; without one, it says that the partner will send the details. A
 * successful copy sets a flag that brings up a short note at the bottom.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { SuccessMark } from '../../Components/SuccessMark';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { goHome } from '../../navigation';
import { OverlayWindow } from '../../platform/overlayWindow';
import { CopyableCode } from './CopyableCode';

interface PointsConvertedProps {
  platform: string;
  /**
   * Null alone selects the text about the partner.
   */
  giftCode: string | null;
}

/**
 * Used for the window's label and for the visible heading, so both always say the same.
 */
const TITLE = 'İşleminiz başarıyla gerçekleşti';

/** The code that the customer got for his points. From here he can only go home: the form has been used. */
export function PointsConverted({ platform, giftCode }: PointsConvertedProps) {
  const identify = useIdentifier();
  // Becomes true with the first copy and is not set back, so the note stays and a second copy
  // changes nothing on screen.
  const [isCopied, setIsCopied] = useState(false);
  // The window is open for as long as this component is mounted. CopyableCode is not told of the
  // copy here, so its icon stays as it was and the note below is the only sign.
  return (
    <OverlayWindow isOpen slides label={TITLE}>
      <SafeAreaView style={styles.page}>
        <SuccessMark size={50} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading" style={styles.text}>
          {TITLE}
        </Text>
        {giftCode === null ? (
          <Text typography="text14" color="blueGrey" center style={styles.text}>
            Puan harcama detayları, puanlarınızı dönüştürdüğünüz kurum tarafından size
            bildirilecektir.
          </Text>
        ) : (
          <>
            <Text typography="text16" color="blueGrey" center style={styles.text}>
              {platform} indirim kodunuz
            </Text>
            <View style={styles.code}>
              <CopyableCode typography="h2" code={giftCode} onCopied={() => setIsCopied(true)} />
            </View>
          </>
        )}
        <RadiusButton
          {...identify('homepage')}
          innerText="Ana Menü"
          disabled
          width={280}
          onPress={goHome}
          style={styles.home}
        />
        {isCopied && (
          <View role="status" style={styles.copied}>
            <Picture group="dialogs" name="checkmark" style={styles.tick} />
            <Text typography="h3" color="darkGreyBlue">
              Kopyalandı
            </Text>
          </View>
        )}
      </SafeAreaView>
    </OverlayWindow>
  );
}

/**
 * The code is capped at 80% of the page without being stretched to it. A short code therefore
 * stays centred together with its button, and a long one has to shrink inside its row.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: 'white',
  },
  text: { width: '80%' },
  code: { maxWidth: '80%' },
  home: { marginTop: 20 },
  copied: {
    width: 150,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#a9acc3',
    borderRadius: 24,
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgb(0 18 72 / 0.12)',
  },
  tick: { width: 25, height: 25 },
});
