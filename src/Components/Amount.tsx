import type { ComponentProps } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { typographies } from '../theme';
import { Text } from './Text';

interface AmountProps extends Omit<ComponentProps<typeof Text>, 'children'> {
  /** "1250000 ₺" */
  text: string;
}

/** The digits that groups of three follow. */
const BEFORE_GROUPS = /(\d)(?=(?:\d{3})+(?!\d))/;

/** Sets thousands apart by thin gaps, which are only drawn: the text stays as it is. */
export function Amount({ text, typography = 'text', ...props }: AmountProps) {
  const { fontSize } = { ...typographies[typography], ...StyleSheet.flatten(props.style) };
  return (
    <Text
      // In a page that the browser has translated, only a new text shows the new amount.
      key={text}
      {...props}
      {...inOnePiece(text)}
      typography={typography}
    >
      {withGaps(text, fontSize * GAP)}
    </Text>
  );
}

/** As a share of the font size. */
export const GAP = 0.2;

/** For a text that draws itself otherwise. */
export const withGaps = (text: string, gap: number | Animated.AnimatedInterpolation<number>) =>
  text.split(BEFORE_GROUPS).map((part, position) =>
    position % 2 === 0 ? (
      part
    ) : (
      <Animated.Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
        key={position}
        allowFontScaling={false}
        style={{ letterSpacing: gap }}
      >
        {part}
      </Animated.Text>
    ),
  );

/** A browser would have each part read by itself, unless they make a picture. */
export const inOnePiece = (text: string) =>
  Platform.OS === 'web' &&
  BEFORE_GROUPS.test(text) &&
  ({ role: 'img', 'aria-label': text, 'aria-roledescription': 'metin' } as const);
