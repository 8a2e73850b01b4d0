import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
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
  const letterSpacing = typographies[typography].fontSize / 5;
  const parts = text.split(BEFORE_GROUPS);
  return (
    <Text
      // In a page that the browser has translated, only a new text shows the new amount.
      key={text}
      {...props}
      {...(parts.length > 1 && inOnePiece(text))}
      typography={typography}
    >
      {parts.map((part, position) =>
        position % 2 === 0 ? (
          part
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
          <Text key={position} typography={typography} style={{ letterSpacing }}>
            {part}
          </Text>
        ),
      )}
    </Text>
  );
}

/** A browser would have each part read by itself, unless they make a picture. */
const inOnePiece = (text: string) =>
  Platform.OS === 'web' &&
  ({ role: 'img', 'aria-label': text, 'aria-roledescription': 'metin' } as const);
