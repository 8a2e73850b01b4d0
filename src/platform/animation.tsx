/*
 * Plays a Lottie document with the native player. `useAnimationDocument` supplies the document,
 * and until it is there an empty view of the same style stands in its place.
 */
import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { Animated, View } from 'react-native';
import type { AnimationProps } from './animation.types';
import { useAnimationDocument } from './useAnimationDocument';

const Player = Animated.createAnimatedComponent(LottieView);

/** Plays a vector animation. */
export function Animation({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  firstFrame,
  lastFrame,
  progress,
  resizeMode = 'contain',
  onFinish,
  style,
}: AnimationProps) {
  const document = useAnimationDocument(source, onFinish);
  const player = useRef<LottieView>(null);

  useEffect(() => {
    // The player is mounted only once there is a document, so the start waits for it. Changed
    // frame bounds start it again.
    if (autoPlay && document) player.current?.play(firstFrame, lastFrame);
  }, [autoPlay, document, firstFrame, lastFrame]);

  if (!document) return <View style={style} />;
  return (
    <Player
      ref={player}
      source={document}
      loop={loop}
      speed={speed}
      progress={progress}
      resizeMode={resizeMode}
      renderMode="HARDWARE"
      onAnimationFinish={(isCancelled) => {
        // A run that was cut short has not reached its end and must not set off what waits for it.
        if (!isCancelled) onFinish?.();
      }}
      onAnimationFailure={onFinish}
      style={style}
    />
  );
}
