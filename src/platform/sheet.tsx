import BottomSheet from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, useContext, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { SheetBar, SheetGround, type SheetProps } from './sheetParts';

/** A list in a sheet. A finger scrolls it once the sheet stands at its highest. */
export {
  BottomSheetFlatList as SheetList,
  type BottomSheetFlatListMethods as SheetListMotion,
} from '@gorhom/bottom-sheet';
export { SHEET_BAR_HEIGHT, type SheetMotion } from './sheetParts';

/** Comes up from the foot of what it lies in, and is moved by a finger on its handle or content. */
export function Sheet({
  ref,
  snapPoints,
  onClose,
  position,
  shade = snapPoints.map(() => 0),
  handle = <SheetBar />,
  style,
  children,
}: SheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const place = useSharedValue(-1);

  useImperativeHandle(
    ref,
    () => ({
      snapTo: (snapPoint) => sheet.current?.snapToIndex(snapPoint),
      close: () => sheet.current?.close(),
    }),
    [],
  );

  const isFollowed = position !== undefined;
  const tell = (now: number) => position?.setValue(now);
  useAnimatedReaction(
    () => place.get(),
    (now) => {
      if (isFollowed) scheduleOnRN(tell, now);
    },
  );
  const darkness = useAnimatedStyle(() => ({
    opacity: interpolate(place.get(), [-1, ...shade.keys()], [0, ...shade], 'clamp'),
  }));

  return (
    <>
      <Animated.View pointerEvents="none" style={[styles.shade, darkness]} />
      <Handle value={handle}>
        <BottomSheet
          ref={sheet}
          snapPoints={snapPoints}
          enableDynamicSizing={false}
          enablePanDownToClose={onClose !== undefined}
          accessible={false}
          animatedIndex={place}
          onClose={onClose}
          handleComponent={SheetTop}
          backgroundComponent={SheetGround}
          backgroundStyle={style}
        >
          {children}
        </BottomSheet>
      </Handle>
    </>
  );
}

/** The library wants a component, and would draw another one from its beginning. */
const Handle = createContext<ReactNode>(null);
const SheetTop = () => useContext(Handle);

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});
