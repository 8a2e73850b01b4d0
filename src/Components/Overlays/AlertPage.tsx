/*
 * Shows an alert over the whole screen: a cross, an animation, the title and message, and the
 * logos at the foot. The event decides the content and the animation, while the util store decides
 * the background and whether a second logo appears. The page keeps no state of its own, so it goes
 * away only when its parent stops rendering it, which the cross asks for through `close`. While it
 * is mounted it also holds the status bar in light style.
 */
import { useEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IAlertEvent } from '../../controllers/eventBus';
import { Animation } from '../../platform/animation';
import { Entrance } from '../../platform/entrance';
import { useUtilStore } from '../../stores';
import { GlobalFonts, tulvarBankColor } from '../../theme';
import { Picture } from '../Picture';
import { Text } from '../Text';
import { useProductIdentifier } from '../useIdentifier';
import type { CardEvent } from './AlertCard';
import { CloseButton } from './CloseButton';
import { failureAnimation } from './failureAnimation';

/**
 * A function, so the JSON is loaded only once it is called; failures never need it.
 */
const successAnimation = () => import('../../assets/animations/success.json');

/** The height of the row with the cross. */
const TOP = 47;

interface AlertPageProps {
  /**
   * The types that a card displays are excluded here, so the compiler rejects them.
   */
  event: Exclude<IAlertEvent, CardEvent>;
  close: () => void;
}

/** A message that fills the screen. A "blocker" leaves no way on. */
export function AlertPage({ event: { type, title, message }, close }: AlertPageProps) {
  const identify = useProductIdentifier();
  const { fromTulvarBank } = useUtilStore();
  // The content starts a fifth of the way down the screen. With a height of 800 and a top inset of
  // 40, the scroll padding is 160 - 40 - 47 = 73, and inset, cross row and padding add up to 160
  // again.
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // The empty dependency list ties the bar to mounting and unmounting. One event replacing another
  // on a mounted page leaves it light.
  useEffect(() => {
    StatusBar.setBarStyle('light-content', true);
    return () => StatusBar.setBarStyle('dark-content', true);
  }, []);
  // Both entrances have the type in their key, so an event of another type mounts them anew, while
  // one of the same type only changes the texts.
  return (
    <View
      style={[
        styles.page,
        { paddingTop: insets.top, paddingBottom: insets.bottom + 24 },
        fromTulvarBank && { backgroundColor: tulvarBankColor },
      ]}
    >
      <View style={styles.top}>
        {type !== 'blocker' && (
          <CloseButton {...identify('alertDialogCloseButton')} color="white" onPress={close} />
        )}
      </View>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingTop: height / 5 - insets.top - TOP }]}
      >
        <Entrance key={type} from={{ scale: 0.9 }} delay={500}>
          {type === 'success' ? (
            <Animation source={successAnimation} autoPlay style={styles.success} />
          ) : (
            <Animation source={failureAnimation} autoPlay loop style={styles.failure} />
          )}
        </Entrance>
        <Entrance
          key={`${type} text`}
          from={{ translateY: 16 }}
          delay={type === 'success' ? 900 : 0}
          style={styles.text}
        >
          <Text role="heading" color="white" center style={styles.title}>
            {title}
          </Text>
          <Text color="white" center style={styles.message}>
            {message}
          </Text>
        </Entrance>
      </ScrollView>
      <View style={styles.logos}>
        {fromTulvarBank && (
          <>
            <Picture group="dialogs" name="tulvarBankLogoWhite" style={styles.logo} />
            <View style={styles.rule} />
          </>
        )}
        <Picture group="dialogs" name="logoWhite" style={styles.logo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#259AFF' },
  top: { height: TOP, paddingTop: 12, paddingHorizontal: 16 },
  scroll: { flex: 1 },
  content: { alignItems: 'center', paddingBottom: 24, paddingHorizontal: 32 },
  success: { width: 90, height: 90 },
  failure: { width: 65, height: 65 },
  text: { gap: 12, marginTop: 16 },
  title: { ...GlobalFonts.bold, fontSize: 20 },
  message: { ...GlobalFonts.semiBold, fontSize: 16 },
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingTop: 16,
  },
  logo: { width: 120, height: 40 },
  rule: { width: 1, height: 32, backgroundColor: 'white' },
});
