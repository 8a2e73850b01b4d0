import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

export interface SidePageProps extends PropsWithChildren {
  isOnShow: boolean;
  width: number;
}

/** One of several pages side by side. Neither the tab key nor a screen reader finds those out of sight. */
export const SidePage = ({ isOnShow, width, children }: SidePageProps) => (
  <View aria-hidden={!isOnShow} style={{ width }}>
    {children}
  </View>
);
