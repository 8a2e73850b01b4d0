import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, Linking, StyleSheet, View } from 'react-native';
import { Entrance } from '../../platform/entrance';
import { HtmlView } from '../../platform/htmlView';
import type { AnswerBlock } from '../../services/faqs';
import { answerPage } from './answerPage';

interface AnswerProps {
  answer?: AnswerBlock[];
  onShown: () => void;
}

const WAITING_HEIGHT = 50;

/** Unfolds under its question, and follows when a picture makes it higher. */
export function Answer({ answer, onShown }: AnswerProps) {
  const [pageHeight, setPageHeight] = useState<number>();
  const [height] = useState(() => new Animated.Value(0));
  const shown = useEffectEvent(onShown);

  useEffect(() => {
    const unfolding = Animated.timing(height, {
      toValue: pageHeight ?? WAITING_HEIGHT,
      duration: 200,
      useNativeDriver: false,
    });
    unfolding.start(({ finished }) => {
      if (finished && pageHeight) shown();
    });
    return () => unfolding.stop();
  }, [height, pageHeight]);

  return (
    <Animated.View style={[styles.answer, { height }]}>
      {!pageHeight && (
        <Entrance from={{}} delay={300} style={styles.waiting}>
          <ActivityIndicator />
        </Entrance>
      )}
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height > 1) setPageHeight(layout.height);
        }}
        style={styles.page}
      >
        <HtmlView html={answerPage(answer)} fitsContent onLink={follow} />
      </View>
    </Animated.View>
  );
}

/** Pages open in the browser, numbers in the phone's dialler. Other links could start anything. */
function follow(address: string) {
  if (/^(https?|tel|mailto):/i.test(address)) Linking.openURL(address).catch(() => {});
}

const styles = StyleSheet.create({
  answer: { overflow: 'hidden', marginHorizontal: 11 },
  waiting: { position: 'absolute', top: 0, left: 0, right: 0, paddingVertical: 10 },
  page: { paddingBottom: 16 },
});
