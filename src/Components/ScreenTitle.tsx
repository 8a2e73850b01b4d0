import type { ComponentProps } from 'react';
import { useScreenTitle } from '../platform/screenTitle';
import { Text } from './Text';

interface ScreenTitleProps extends Omit<ComponentProps<typeof Text>, 'role' | 'ref'> {
  children: string;
}

/** Says what a screen is, to those who hear it, too. */
export const ScreenTitle = (props: ScreenTitleProps) => (
  <Text {...props} ref={useScreenTitle(props.children)} role="heading" />
);
