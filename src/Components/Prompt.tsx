import type { ComponentProps } from 'react';
import { Text } from './Text';

type PromptProps = Omit<ComponentProps<typeof Text>, 'typography' | 'color'>;

/** Says above the fields or choices of a page what the customer is asked for. */
export const Prompt = (props: PromptProps) => (
  <Text {...props} typography="h2semiBold" color="darkGreyBlue" />
);
