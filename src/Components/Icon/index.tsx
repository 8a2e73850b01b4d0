import type { ComponentProps } from 'react';
import iconSet from '../../assets/icons/selection.json';
import { IconMoon } from './IconMoon';

/** A line icon of the app's set, such as "Cross". Draws nothing for a name that the set lacks. */
export function Icon(props: Omit<ComponentProps<typeof IconMoon>, 'iconSet'>) {
  return <IconMoon iconSet={iconSet} {...props} />;
}
