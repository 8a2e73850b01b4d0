import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Animated, Linking, Platform, StyleSheet, View } from 'react-native';
import { WebViewController } from '../../controllers/overlayControllers';
import { Entrance } from '../../platform/entrance';
import { HtmlView } from '../../platform/htmlView';
import type { AnswerBlock } from '../../services/faqs';
import { settings } from '../../settings';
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
  // Android would hand a link to the insurer's own pages back to this app, which knows few of them.
  if (Platform.OS === 'android' && isOwnPage(address)) new WebViewController().openWebView(address);
  else if (/^(https?|tel|mailto):/i.test(address)) Linking.openURL(address).catch(() => {});
}

const isOwnPage = (address: string) =>
  settings.linkHosts.some((host) => address.startsWith(`https://${host}/`));

const styles = StyleSheet.create({
  answer: { overflow: 'hidden', marginHorizontal: 11 },
  waiting: { position: 'absolute', top: 0, left: 0, right: 0, paddingVertical: 10 },
  // Has its whole height from the start: a phone would squeeze it into what is unfolded.
  page: { position: 'absolute', top: 0, left: 0, right: 0 },
});
