/*
 * Listens on the event bus for `is:toast` and lays the texts of a `show` event over the top of the
 * window for 5000 ms. Texts and visibility are separate state: the event fills the first and
 * switches on the second, and the timer touches only the second.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { subscribe } from '../../controllers/eventBus';
import { Entrance } from '../../platform/entrance';
import { GlobalShadows } from '../../theme';
import { Text } from '../Text';

const SHOWN_FOR = 5000;

/** A short notice at the top of its window. Windows that open over the app hold one of their own. */
export function ToastComponent() {
  const [visible, setVisible] = useState(false);
  const [{ title, message }, setTexts] = useState({ title: '', message: '' });
  const { top } = useSafeAreaInsets();

  useEffect(
    () =>
      subscribe('is:toast', (event) => {
        if (event.type !== 'show') return;
        setTexts(event);
        setVisible(true);
        setTimeout(() => setVisible(false), SHOWN_FOR);
      }),
    [],
  );

  if (!visible) return null;
  // The inset comes on top of the margin of 8: with an inset of 47 the card stands 55 from the
  // top.
  return (
    <Entrance from={{ translateY: -100 }} style={[styles.place, { top: top + 8 }]}>
      <View role="alert" style={styles.card}>
        <Text typography="h3" color="navyBlue">
          {title}
        </Text>
        <Text color="blueGrey">{message}</Text>
      </View>
    </Entrance>
  );
}

/**
 * `pointerEvents: 'none'` lets touches through to what lies under the notice, so a button there
 * still works while it shows.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 8,
    right: 8,
    zIndex: 1,
    pointerEvents: 'none',
    backgroundColor: '#fff',
    borderRadius: 6,
    borderLeftWidth: 5,
    borderLeftColor: '#00a680',
    ...GlobalShadows[5],
  },
  card: { gap: 2, paddingVertical: 12, paddingHorizontal: 16 },
});
