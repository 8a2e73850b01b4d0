import type { ComponentProps } from 'react';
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
  return (
    <Text {...props} typography={typography}>
      {text.split(BEFORE_GROUPS).map((part, position) =>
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
