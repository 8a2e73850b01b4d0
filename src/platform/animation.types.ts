import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the Lottie format. */
export interface AnimationDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: object[];
  layers: object[];
}

export interface AnimationProps {
  /** The document, or what fetches it: `() => import('../assets/animations/success.json')`. */
  source: AnimationDocument | (() => Promise<{ default: AnimationDocument }>);
  /** Starts by itself. */
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** The part of the document to play, in frames. Otherwise all of it. */
  firstFrame?: number;
  lastFrame?: number;
  /** From 0 to 1: shows this moment of an animation that doesn't play by itself. */
  progress?: Animated.Value;
  /** Fits the whole drawing into the view, or fills the view with it. */
  resizeMode?: 'contain' | 'cover';
  /** After the last frame, and also when the animation cannot be shown: what waits for it goes on. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}
