/*
 * Plays a Lottie document in a browser with lottie-web, which is loaded only when there is
 * something to draw. One effect makes the player and puts it into state; the effects for speed,
 * playing and progress depend on that state, so they apply their settings again to each new
 * player.
 */
import type { AnimationItem } from 'lottie-web';
import { type ComponentRef, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import type * as phone from './animation';
import type { AnimationProps } from './animation.types';
import { useAnimationDocument } from './useAnimationDocument';

export const Animation: typeof phone.Animation = ({ progress, ...props }) =>
  progress ? <BoundPlayer {...props} progress={progress} /> : <Player {...props} />;

interface PlayerProps extends Omit<AnimationProps, 'progress'> {
  progress?: number;
  /** Without it the bound player would not follow its value. */
  ref?: Ref<ComponentRef<typeof View>>;
}

function Player({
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
  ref,
}: PlayerProps) {
  const document = useAnimationDocument(source, onFinish);
  const stage = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  // Reads the latest `onFinish` without being a dependency: a new callback on each render would
  // otherwise destroy and rebuild the player.
  const finished = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    if (!document) return;
    let isWanted = true;
    let made: AnimationItem | undefined;

    const make = async () => {
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      // The import may arrive after the cleanup has run. A player made then would never be
      // destroyed.
      if (!isWanted || !stage.current) return;
      made = lottie.loadAnimation({
        container: stage.current,
        // The player writes into the document that it is given.
        animationData: structuredClone(document),
        autoplay: false,
        loop,
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      made.addEventListener('complete', finished);
      setPlayer(made);
    };
    // A player that cannot be loaded counts as finished, unless the effect has been cleaned up
    // meanwhile.
    make().catch(() => isWanted && finished());

    return () => {
      isWanted = false;
      made?.destroy();
      setPlayer(undefined);
    };
  }, [document, loop, resizeMode]);

  useEffect(() => player?.setSpeed(speed), [player, speed]);

  useEffect(() => {
    if (!player || !autoPlay || !document) return;
    // `true` starts the segment at once instead of after the one that is playing.
    player.playSegments([firstFrame ?? document.ip, lastFrame ?? document.op], true);
  }, [player, autoPlay, document, firstFrame, lastFrame]);

  useEffect(() => {
    // `true` makes the first argument a frame, not a time: progress 0.5 of 120 frames stops at
    // frame 60.
    if (progress !== undefined) player?.goToAndStop(progress * player.totalFrames, true);
  }, [player, progress]);

  return (
    <View ref={ref} style={style}>
      <div ref={stage} aria-hidden style={{ width: '100%', height: '100%' }} />
    </View>
  );
}

/**
 * Turns the `Animated.Value` into the plain number that `Player` expects.
 */
const BoundPlayer = Animated.createAnimatedComponent(Player);
