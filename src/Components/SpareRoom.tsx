import { type PropsWithChildren, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

const MARGIN = 16;

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The room that a page has left over its button. A picture shows where it fits, and pushes nothing away. */
export function SpareRoom({ children }: PropsWithChildren) {
  const [room, setRoom] = useState(0);
  const [wanted, setWanted] = useState(0);
  const fits = wanted > 0 && room >= wanted + MARGIN;
  return (
    <View onLayout={(event) => setRoom(heightOf(event))} style={styles.room}>
      <View onLayout={(event) => setWanted(heightOf(event))} style={!fits && styles.hidden}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  hidden: { opacity: 0 },
});
