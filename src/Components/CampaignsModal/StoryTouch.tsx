/*
 * Lies over a story and turns touches into gestures. The start of a touch is kept in a ref, and on
 * release storyGesture compares it with the end. Each grant reports onHold(true), and the release
 * or termination that follows reports onHold(false). The two tap zones reach the same onGesture
 * without passing through storyGesture.
 */
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressableOpacity } from '../PressableOpacity';
import { useIdentifier } from '../useIdentifier';
import { type FirstTouch, type StoryGesture, storyGesture, ZONE } from './storyGesture';

interface StoryTouchProps {
  /** A finger lies on the story, or has left it. */
  onHold: (isHeld: boolean) => void;
  onGesture: (gesture: StoryGesture) => void;
}

/** Takes the touches on a story. */
export function StoryTouch({ onHold, onGesture }: StoryTouchProps) {
  const window = useWindowDimensions();
  // In a ref, because onHold may make the parent render between the start and the end of a touch,
  // and writing the start should not cause a render itself.
  const start = useRef<FirstTouch>(undefined);

  return (
    <View
      // A browser takes a touch away whose first press moves the focus elsewhere.
      tabIndex={-1}
      onStartShouldSetResponder={() => true}
      onResponderGrant={({ nativeEvent }) => {
        // The event gives two positions: tap zones are judged by the place on the story, and the
        // length of a movement by the place on the page.
        const { pageX, pageY, timestamp, locationX: x, locationY: y } = nativeEvent;
        start.current = { pageX, pageY, timestamp, x, y };
        onHold(true);
      }}
      onResponderRelease={({ nativeEvent }) => {
        // The hold ends before the gesture is told, and also when the touch meant nothing, as
        // after a long rest.
        onHold(false);
        const gesture = start.current && storyGesture(start.current, nativeEvent, window);
        if (gesture) onGesture(gesture);
      }}
      onResponderTerminate={() => onHold(false)}
      style={StyleSheet.absoluteFill}
    >
      <TapZone
        name="previousStory"
        label="Önceki"
        side="left"
        onPress={() => onGesture('previous')}
      />
      <TapZone name="nextStory" label="Sonraki" side="right" onPress={() => onGesture('next')} />
    </View>
  );
}

interface TapZoneProps {
  name: string;
  label: string;
  /**
   * Also the name of the style property that is set to 0, which pins the zone to that edge.
   */
  side: 'left' | 'right';
  onPress: () => void;
}

/** For screen readers and keyboards. A finger's taps pass through it. */
function TapZone({ name, label, side, onPress }: TapZoneProps) {
  const identify = useIdentifier();
  return (
    <PressableOpacity {...identify(name)} onPress={onPress} style={[styles.zone, { [side]: 0 }]}>
      <View role="img" aria-label={label} />
    </PressableOpacity>
  );
}

/**
 * Both this style and storyGesture read ZONE, so the zones for keyboards cover the same share of
 * the width, and start at the same height, as those for fingers.
 */
const styles = StyleSheet.create({
  zone: {
    position: 'absolute',
    top: ZONE.top,
    bottom: 0,
    width: `${100 * ZONE.width}%`,
    pointerEvents: 'none',
  },
});
