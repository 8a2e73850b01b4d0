import { type ComponentProps, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Gradients } from './Gradients';

/** How far the fades reach into what scrolls. */
const REACH = 30;

/** What scrolls fades into the white page at an edge beyond which it goes on. */
export function FadingScrollView({
  style,
  onScroll,
  onLayout,
  onContentSizeChange,
  ...props
}: ComponentProps<typeof ScrollView>) {
  const [above, setAbove] = useState(0);
  const [below, setBelow] = useState(0);
  const place = useRef({ offset: 0, height: 0, content: 0 });

  const move = (change: Partial<typeof place.current>) => {
    const { offset, height, content } = Object.assign(place.current, change);
    setAbove(within(offset));
    setBelow(within(content - height - offset));
  };

  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        scrollEventThrottle={16}
        {...props}
        // Android draws the fades itself, and keeps the focused field clear of them,
        fadingEdgeLength={{ start: above, end: below }}
        // which a browser does when told so.
        style={Platform.OS === 'web' && clearOfFades}
        onScroll={(event) => {
          move({ offset: event.nativeEvent.contentOffset.y });
          onScroll?.(event);
        }}
        onLayout={(event) => {
          move({ height: event.nativeEvent.layout.height });
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          move({ content: height });
          onContentSizeChange?.(width, height);
        }}
      />
      {Platform.OS !== 'android' && (
        <>
          <Gradients top height={above} />
          <Gradients bottom height={below} />
        </>
      )}
    </View>
  );
}

/** A fade that is no longer than what it hides comes and goes without a jump. */
const within = (distance: number) => Math.max(0, Math.min(REACH, distance));

const clearOfFades = { flexGrow: 1, scrollPaddingBlock: REACH };

const styles = StyleSheet.create({ frame: { flexGrow: 1, flexShrink: 1 } });
