/*
 * Lays out the picture, texts and two buttons that the home screen's sheets have in common and
 * hands them to the platform's Sheet. Both buttons close the sheet through its ref, and the caller
 * learns of the closing from Sheet by onClose, not from the buttons. The main button also runs the
 * caller's action.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { useIdentifier } from '../../../Components/useIdentifier';
import { SHEET_BAR_HEIGHT, Sheet, type SheetMotion } from '../../../platform/sheet';

interface HomeSheetProps extends PropsWithChildren {
  picture: 'mileage' | 'carRenewal';
  action: string;
  onAction: () => void;
  onClose: () => void;
  /** How dark it makes the screen. */
  shade: number;
}

/** A sheet that comes up over the home screen and leaves the screen behind it usable. */
export function HomeSheet({ picture, action, onAction, onClose, shade, children }: HomeSheetProps) {
  const identify = useIdentifier();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetMotion>(null);
  // The function is passed, not called, so the heights are worked out on the first render and stay
  // the same for the life of the sheet.
  const [[low, high]] = useState(sheetHeights);
  // Once the sheet is gone the ref is null, so the delayed second call does nothing then.
  const close = () => sheet.current?.close();
  // The content is as high as the lower resting place less the bar, so the buttons can be reached
  // without pulling the sheet up.
  return (
    <Sheet
      ref={sheet}
      snapPoints={[low, high]}
      onClose={onClose}
      shade={[shade, shade]}
      style={styles.ground}
    >
      <View style={[styles.content, { height: low - SHEET_BAR_HEIGHT, paddingBottom: bottom }]}>
        <Picture group="specialForMe" name={picture} style={styles.picture} />
        <View style={styles.texts}>{children}</View>
        <View style={styles.buttons}>
          <RadiusButton
            {...identify('continueButton')}
            innerText={action}
            disabled
            width={280}
            onPress={() => {
              // The closing starts before the action, which may open another page.
              close();
              onAction();
              // The page that opens may have stopped the sheet on its way down.
              setTimeout(close, 1000);
            }}
          />
          <RadiusButton
            {...identify('later')}
            innerText="Daha Sonra"
            disabled
            width={280}
            isOutlined
            color="#8f8f8f"
            onPress={close}
          />
        </View>
      </View>
    </Sheet>
  );
}

/** Where the sheet comes to rest, and how far it can be pulled up. */
function sheetHeights(): [low: number, high: number] {
  const { width, height } = Dimensions.get('window');
  // Small iPhones need a larger share for the same content. A window of 375 by 667 gives about 534
  // and 600, one of 390 by 844 gives about 506 and 760.
  const isSmallIphone = Platform.OS === 'ios' && height < 844 && width < 390;
  return [height * (isSmallIphone ? 0.8 : 0.6), height * 0.9];
}

const styles = StyleSheet.create({
  ground: { backgroundImage: 'linear-gradient(#d9eeff, #ffffff 60%)' },
  content: { alignItems: 'center', justifyContent: 'space-evenly', paddingHorizontal: 24 },
  picture: { width: 170, height: 108 },
  texts: { gap: 2 },
  buttons: { gap: 8 },
});
