/*
 * Dresses FramedInput as a search box and leaves the text, and the filtering by it, to the caller.
 * Props before the spread are defaults that a caller may replace; frameStyle is merged, with the
 * caller's part winning.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useColors } from '../theme';
import { FramedInput } from './FramedInput';
import { Icon } from './Icon';

/**
 * The icon and the inner text style are fixed here, so callers cannot pass them.
 */
type SearchFieldProps = Omit<ComponentProps<typeof FramedInput>, 'icon' | 'style'>;

/** Narrows down the list below it while the customer types. */
export function SearchField({ frameStyle, ...props }: SearchFieldProps) {
  const { lightGreyBlue } = useColors();
  return (
    <FramedInput
      role="searchbox"
      icon={<Icon name="Search" size={20} color={lightGreyBlue} />}
      placeholder="Ara"
      autoCorrect={false}
      returnKeyType="search"
      // The list is there already.
      onSubmitEditing={() => {}}
      {...props}
      frameStyle={[styles.frame, frameStyle]}
      style={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  frame: { paddingLeft: 12 },
  text: { paddingLeft: 8 },
});
