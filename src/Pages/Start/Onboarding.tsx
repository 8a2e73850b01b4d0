/*
 * Shows slides in a paging carousel above an animation that follows the slide shown. A finger
 * reaches the state through followFinger and a button through moveTo; both end in show, and the
 * effect then plays the scene for the new index and direction. The target ref tells the two
 * sources apart, so that a scroll started by a button isn't taken for a swipe. Skipping, or going
 * on from the last slide, stores that the onboarding is done and replaces the root.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useIdentifier } from '../../Components/useIdentifier';
import { replaceRoot } from '../../navigation';
import { Animation } from '../../platform/animation';
import { ONBOARDING_KEY, storage } from '../../stores';
import { type Direction, playScene } from './scenes';

/**
 * The position of a slide picks its scene in playScene, so a slide added or moved here needs the
 * same change there; without a scene the animation stands still. The header is also the React key
 * and must be unique.
 */
const slides = [
  {
    header: 'Online Poliçe İşlemleri',
    description:
      'Velmira Sigorta portalı üzerinden poliçenizin tüm detaylarını görüntüleyip, yenileme, kapsam değişiklikleri gibi işlemleri gerçekleştirebilirsiniz.',
  },
  {
    header: 'Kaza Yardım',
    description:
      'Hasar kaydınızı hemen oluşturun, cebinizden takip edin ve eksperinizle görüntülü konuşun.',
  },
  {
    header: 'Hasar Bildirimi',
    description:
      'Velmira Sigorta ile anlaşmalı, üstün hizmet belgeli oto servislere kolayca ulaşın. Aracınızın tüm işlemlerini online takip edin.',
  },
];
const LAST = slides.length - 1;
/**
 * Compared with the window height: at 699 the animation is smaller and sits higher, at 700 it
 * keeps its full size.
 */
const SHORT_SCREEN = 700;

/** What the app can do for a customer, in three slides that he sees once. */
export function Onboarding() {
  const identify = useIdentifier();
  const { width, height } = useWindowDimensions();
  // Index and direction change together in one object, so each change of slide starts one scene
  // with the direction that belongs to it.
  const [shown, setShown] = useState<{ index: number; direction: Direction }>({
    index: 0,
    direction: 'next',
  });
  // Created once by the initializer and kept across renders, because the running scene and the
  // Animation must work on the same value.
  const [progress] = useState(() => new Animated.Value(0));
  const carousel = useRef<ComponentRef<typeof ScrollView>>(null);
  /** The slide that a button moves the carousel to. On the way there its own events don't count. */
  const target = useRef<number>(undefined);

  // playScene returns the function that stops it, and React calls that before the next scene
  // starts and on unmounting. Without it two scenes would drive the same progress at once.
  useEffect(() => playScene(progress, shown.index, shown.direction), [progress, shown]);

  // The direction comes from the slide still shown: from 1 to 2 is "next", from 1 to 0 is "back".
  const show = (index: number) =>
    setShown({ index, direction: index >= shown.index ? 'next' : 'back' });

  // The target is set before scrolling, so that the scroll events find it. With a width of 400,
  // index 2 scrolls to 800. show runs at once, so the buttons and the scene don't wait for the
  // carousel to arrive.
  const moveTo = (index: number) => {
    target.current = index;
    carousel.current?.scrollTo({ x: index * width });
    show(index);
  };

  const followFinger = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounding changes the slide at the halfway point: with a width of 400, an offset of 190 gives
    // 0 and an offset of 210 gives 1.
    const index = Math.round(nativeEvent.contentOffset.x / width);
    if (target.current === undefined) {
      // Scroll events keep coming during a swipe. Calling show for an unchanged index would set a
      // new object and start the scene again each time.
      if (index !== shown.index) show(index);
    } else if (index === target.current) {
      // The carousel has come within half a slide of its target, so the remaining events round to
      // the slide already shown, and the finger may lead again.
      target.current = undefined;
    }
  };

  // The flag is what Splash reads at the next start to skip these slides, so it is stored before
  // the screen is replaced.
  const finish = () => {
    storage.set(ONBOARDING_KEY, true);
    replaceRoot('SideMenu');
  };

  return (
    <SafeAreaView style={styles.page}>
      <Animation
        source={() => import('../../assets/animations/onboarding.json')}
        progress={progress}
        style={[styles.animation, height < SHORT_SCREEN && styles.smallAnimation]}
      />
      <ScrollView
        ref={carousel}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followFinger}
        onTouchStart={() => {
          // A touch can halt a scroll that a button began. If the target stayed set, followFinger
          // would ignore the swipe until the carousel happened to reach that slide.
          target.current = undefined;
        }}
        style={styles.carousel}
      >
        {slides.map(({ header, description }) => (
          <View
            key={header}
            style={[styles.slide, { width, paddingTop: height, paddingBottom: height * 0.16 }]}
          >
            <Text typography="h1Small" color="powerfulBlue" center role="heading">
              {header}
            </Text>
            <Text typography="h2semiBold" color="paleGrey" center style={styles.description}>
              {description}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {shown.index > 0 && (
          <View style={styles.cell}>
            <PressableOpacity
              {...identify('back')}
              hitSlop={15}
              style={styles.back}
              onPress={() => moveTo(shown.index - 1)}
            >
              <Picture group="onboarding" name="backButton" style={styles.backArrow} />
              <Text typography="h4" color="primary">
                Geri
              </Text>
            </PressableOpacity>
          </View>
        )}
        {shown.index < LAST && (
          <View style={[styles.cell, shown.index > 0 && styles.middle]}>
            <PressableOpacity {...identify('skip')} hitSlop={15} onPress={finish}>
              <Picture group="onboarding" name="skipButton" aria-label="Atla" />
            </PressableOpacity>
          </View>
        )}
        <View style={[styles.cell, styles.last]}>
          <PressableOpacity
            {...identify('next')}
            hitSlop={15}
            onPress={() => (shown.index < LAST ? moveTo(shown.index + 1) : finish())}
          >
            <Picture group="onboarding" name="nextButton" aria-label="İleri" />
          </PressableOpacity>
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  animation: {
    position: 'absolute',
    top: '15%',
    width: '100%',
    height: '50%',
    transform: [{ scale: 1.2 }],
  },
  // Leaves room for the longest text.
  smallAnimation: { top: '7%', transform: [{ scale: 1 }] },
  // As high as its longest text, so that all of them begin at the same height. It reaches up over the
  // whole screen, where a finger may turn the slides, too.
  carousel: { position: 'absolute', bottom: 0, width: '100%' },
  slide: { alignItems: 'center' },
  description: { width: '80%', marginTop: 10 },
  buttons: {
    position: 'absolute',
    bottom: 15,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: 20,
    paddingTop: 0,
  },
  cell: { flex: 1, alignItems: 'flex-start' },
  middle: { alignItems: 'center' },
  last: { alignItems: 'flex-end' },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  backArrow: { transform: [{ rotate: '180deg' }] },
});
