import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { RadiusButton } from './RadiusButton';

/** The room under it. Pages that end in something else keep as much. */
export const FOOT = 40;

interface FootButtonProps extends Omit<ComponentProps<typeof RadiusButton>, 'style'> {
  /** It stays where it is while the page scrolls above it. */
  isFixed?: boolean;
}

/** The main button of a page. It lies at the same height on all that are no longer than the screen. */
export const FootButton = ({ isFixed = false, ...props }: FootButtonProps) => (
  <RadiusButton {...props} style={[styles.foot, isFixed && styles.fixed]} />
);

const styles = StyleSheet.create({
  foot: { marginTop: 'auto', paddingTop: 28, paddingBottom: FOOT },
  fixed: { paddingTop: 8 },
});
