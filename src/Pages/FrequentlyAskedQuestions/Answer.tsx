/*
 * Shows an answer as a web page inside a box whose height is animated. The box first opens to a
 * small height with a spinner, and once the page has reported its layout it moves on to the real
 * height. `pageHeight` connects the two: the layout sets it, and the effect animates towards it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { openAddress } from '../../controllers/openAddress';
import { Entrance } from '../../platform/entrance';
import { HtmlView } from '../../platform/htmlView';
import { Spinner } from '../../platform/spinner';
import type { AnswerBlock } from '../../services/faqs';
import { answerPage } from './answerPage';

interface AnswerProps {
  answer: AnswerBlock[];
  onShown: () => void;
}

const WAITING_HEIGHT = 50;

/** Unfolds under its question, and follows when a picture makes it higher. */
export function Answer({ answer, onShown }: AnswerProps) {
  const [pageHeight, setPageHeight] = useState<number>();
  const [height] = useState(() => new Animated.Value(0));
  // Calls the latest `onShown` without making it a dependency; otherwise a new callback from the
  // parent would restart the animation.
  const shown = useEffectEvent(onShown);

  useEffect(() => {
    // Height is a layout property, which the native driver cannot animate.
    const unfolding = Animated.timing(height, {
      toValue: pageHeight ?? WAITING_HEIGHT,
      duration: 200,
      useNativeDriver: false,
    });
    // The waiting height does not count as shown. If a page of 320 is measured while the box is
    // still opening to 50, that animation is stopped with `finished` false, and `onShown` follows
    // when 320 is reached. It is called again after a later growth.
    unfolding.start(({ finished }) => {
      if (finished && pageHeight) shown();
    });
    return () => unfolding.stop();
  }, [height, pageHeight]);

  return (
    <Animated.View style={[styles.answer, { height }]}>
      {!pageHeight && (
        <Entrance from={{}} delay={300} style={styles.waiting}>
          <Spinner />
        </Entrance>
      )}
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // A height of 0 or 1 is ignored, so the spinner stays until there is something to show.
          if (layout.height > 1) setPageHeight(layout.height);
        }}
        style={styles.page}
      >
        <HtmlView html={answerPage(answer)} fitsContent onLink={openAddress} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  answer: { overflow: 'hidden', marginHorizontal: 11 },
  waiting: { position: 'absolute', top: 0, left: 0, right: 0, paddingVertical: 10 },
  // Has its whole height from the start: a phone would squeeze it into what is unfolded.
  page: { position: 'absolute', top: 0, left: 0, right: 0 },
});
