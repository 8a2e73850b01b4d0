import { Platform, StyleSheet } from 'react-native';

/** The browser takes it for how far a shadow reaches, a phone for half of that. */
const REACH = Platform.OS === 'web' ? 2 : 1;

const shadow = (elevation: number, drop: number, shadowOpacity: number, radius: number) => ({
  shadowColor: '#000',
  shadowOffset: { width: 0, height: drop },
  shadowOpacity,
  shadowRadius: radius * REACH,
  elevation,
});

/** By level: 5 lifts a card, 10 the whole screen. */
export const GlobalShadows = {
  5: shadow(5, 2, 0.25, 3.84),
  10: shadow(10, 5, 0.34, 6.27),
  15: shadow(15, 7, 0.43, 9.51),
  20: shadow(20, 10, 0.51, 13.16),
};

const blueShadow = { ...shadow(8, 2, 0.25, 3.84), shadowColor: 'rgb(14,83,230)' };

export const CommonStyles = StyleSheet.create({
  /** Of cards and some buttons. */
  shadow: blueShadow,
  /** What lies on a page like a sheet of paper. */
  card: { borderRadius: 12, backgroundColor: 'white', ...blueShadow },
  /** What can be chosen. */
  choice: { borderWidth: 2, borderColor: '#e4e6ee', borderRadius: 12 },
  /** As wide as its list, which would cut off the ring that shows the keyboard's focus. */
  wholeRow: { outlineOffset: -2 },
  /** The foot of a page, with its continue button. */
  buttonContainer: { alignItems: 'center', top: Platform.OS === 'ios' ? '2%' : '1%' },
  hr: { height: 1, width: '100%', backgroundColor: 'grey', opacity: 0.2 },
  container: { height: '100%', backgroundColor: '#fff' },
  subContainer: { flexGrow: 1, padding: 24, paddingBottom: 100 },
});
