import BottomSheet, { type BottomSheetBackdropProps, BottomSheetView } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useRef, useState } from 'react';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Picture } from '../../../Components/Picture';
import { RadiusButton } from '../../../Components/RadiusButton';
import { useIdentifier } from '../../../Components/useIdentifier';

export interface HomeSheetProps extends PropsWithChildren {
  picture: 'mileage' | 'carRenewal';
  action: string;
  onAction: () => void;
  onClose: () => void;
}

/** A sheet that comes up over the home screen and leaves the screen behind it usable. */
export default function HomeSheet({
  picture,
  action,
  onAction,
  onClose,
  children,
}: HomeSheetProps) {
  const identify = useIdentifier();
  const sheet = useRef<BottomSheet>(null);
  const [heights] = useState(sheetHeights);
  const close = () => sheet.current?.close();
  return (
    <BottomSheet
      ref={sheet}
      snapPoints={heights}
      enableDynamicSizing={false}
      enablePanDownToClose
      accessible={false}
      onClose={onClose}
      backdropComponent={Backdrop}
      backgroundStyle={styles.ground}
      handleIndicatorStyle={styles.handle}
    >
      <BottomSheetView style={styles.content}>
        <Picture group="specialForMe" name={picture} style={styles.picture} />
        <View style={styles.texts}>{children}</View>
        <View style={styles.buttons}>
          <RadiusButton
            {...identify('continueButton')}
            innerText={action}
            disabled
            width={280}
            onPress={() => {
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
            backGroundColor="transparent"
            borderColor="#8f8f8f"
            color="#8f8f8f"
            onPress={close}
          />
        </View>
      </BottomSheetView>
    </BottomSheet>
  );
}

/** Where the sheet comes to rest, and how far it can be pulled up. */
function sheetHeights() {
  const { width, height } = Dimensions.get('window');
  const isSmallIphone = Platform.OS === 'ios' && height < 844 && width < 390;
  return [height * (isSmallIphone ? 0.8 : 0.6), height * 0.9];
}

/** Dims the screen, and lets every touch through to it. */
function Backdrop({ animatedIndex, style }: BottomSheetBackdropProps) {
  const shade = useAnimatedStyle(
    () => ({ opacity: interpolate(animatedIndex.value, [-1, 0], [0, 0.1], 'clamp') }),
    [animatedIndex],
  );
  return <Animated.View pointerEvents="none" style={[style, styles.shade, shade]} />;
}

const styles = StyleSheet.create({
  ground: {
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundImage: 'linear-gradient(#d9eeff, #ffffff 60%)',
  },
  shade: { backgroundColor: 'black' },
  handle: { width: 50, height: 3, backgroundColor: '#a9acc3' },
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24 },
  picture: { width: 170, height: 108 },
  texts: { gap: 2 },
  buttons: { gap: 8 },
});
