/*
 * Draws a pressable card in a row: an optional icon, title and description, then an arrow or
 * whatever the caller puts in its place. `isFilled` decides the colours together, a primary
 * background with white texts and arrow, so that they stay legible.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyles, useColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';
import { useIdentifier } from './useIdentifier';

interface MenuCardProps extends PropsWithChildren {
  /**
   * Passed to `useIdentifier`'s function, whose result is spread onto the pressable.
   */
  control: string;
  icon?: ReactNode;
  title: string;
  description?: string;
  onPress: () => void;
  /** Stands out from the other cards. */
  isFilled?: boolean;
  /** Of the arrow, where the page has a colour of its own. */
  color?: string;
  /**
   * Applied last, so it can override the card's own style and even the filled background.
   */
  style?: StyleProp<ViewStyle>;
}

/** Leads to a page. What it holds stands in the place of the arrow. */
export function MenuCard({
  control,
  icon,
  title,
  description,
  onPress,
  isFilled = false,
  color,
  style,
  children,
}: MenuCardProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  // Only null or undefined children bring the arrow. A condition that yields false leaves the
  // place empty, with neither content nor arrow. On a filled card the arrow is white, whatever
  // `color` says.
  return (
    <PressableOpacity
      {...identify(control)}
      onPress={onPress}
      style={[styles.card, isFilled && { backgroundColor: primary }, style]}
    >
      {icon}
      <View style={styles.texts}>
        <Text typography="h2" color={isFilled ? 'white' : 'darkGreyBlue'}>
          {title}
        </Text>
        {description && <Text color={isFilled ? 'white' : 'blueGrey'}>{description}</Text>}
      </View>
      {children ?? (
        <Icon
          name="Arrow-1-Right"
          size={20}
          color={isFilled ? 'white' : (color ?? primary)}
          strokeWidth={12}
        />
      )}
    </PressableOpacity>
  );
}

/**
 * `CommonStyles.card` is spread last and wins over the entries above it where they share a key.
 * `flex: 1` lets the texts take the free width, which keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: 14,
    paddingHorizontal: 18,
    ...CommonStyles.card,
  },
  texts: { flex: 1, gap: 2 },
});
