import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const PICTURE_HEIGHT = 128;
const MARGIN = 16;

/** The room that a page has left over its button. A picture only fills it: it pushes nothing away. */
export function SpareRoom({ children }: PropsWithChildren) {
  const [height, setHeight] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.room}>
      {height >= PICTURE_HEIGHT + MARGIN && children}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'flex-end' },
});
