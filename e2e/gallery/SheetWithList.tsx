/*
 * Shows a sheet with forty rows over a page whose text follows the sheet's place. One animated
 * value is handed to the sheet, and the page reads it twice: an interpolation sets the size of the
 * balance, and a listener copies it into state to be printed. A press on a row prints its name
 * beside that place.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { RadiusButton } from '../../src/Components/RadiusButton';
import { Text } from '../../src/Components/Text';
import { Sheet, SheetList, type SheetListMotion, type SheetMotion } from '../../src/platform/sheet';

const agencies = Array.from({ length: 40 }, (_, index) => `${index + 1}. Acente`);
/**
 * Serves both the style of a row and `getItemLayout`, which must agree for a scroll by index to
 * land right: index 39 starts at 39 * 56 = 2184.
 */
const ROW_HEIGHT = 56;

/** A sheet that cannot be closed. The page behind it follows its way. */
export function SheetWithList() {
  const sheet = useRef<SheetMotion>(null);
  const list = useRef<SheetListMotion>(null);
  const [position] = useState(() => new Animated.Value(-1));
  const [place, setPlace] = useState(-1);
  const [chosen, setChosen] = useState('');
  useEffect(() => {
    const listener = position.addListener(({ value }) => setPlace(value));
    return () => position.removeListener(listener);
  }, [position]);
  // Place 0 gives 80, 0.5 gives 55 and 1 gives 30. Nothing clamps the ends, so the starting value
  // of -1 gives 130.
  const fontSize = position.interpolate({ inputRange: [0, 1], outputRange: [80, 30] });
  return (
    <View style={{ flex: 1, alignItems: 'center' }}>
      <Animated.Text testID="balance" style={{ fontSize }}>
        850
      </Animated.Text>
      <Text testID="state">{`${place} ${chosen}`}</Text>
      <RadiusButton
        innerText="Son acente"
        disabled
        testID="showLast"
        onPress={() => {
          sheet.current?.snapTo(1);
          list.current?.scrollToIndex({ index: agencies.length - 1, viewOffset: 100 });
        }}
      />
      <Sheet
        ref={sheet}
        snapPoints={[250, '80%']}
        shade={[0, 0.4]}
        position={position}
        style={{ backgroundColor: '#fafafa' }}
      >
        <SheetList
          ref={list}
          data={agencies}
          keyExtractor={(agency) => agency}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
          renderItem={({ item }) => (
            <View style={{ height: ROW_HEIGHT, alignItems: 'center' }}>
              <RadiusButton innerText={item} disabled onPress={() => setChosen(item)} />
            </View>
          )}
        />
      </Sheet>
    </View>
  );
}
