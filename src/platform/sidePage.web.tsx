import { View, type ViewInstance } from 'react-native';
import type * as phone from './sidePage';

export const SidePage: typeof phone.SidePage = ({ isOnShow, width, children }) => (
  <View
    ref={(view: (ViewInstance & HTMLElement) | null) => {
      if (view) view.inert = !isOnShow;
    }}
    // A list in it scrolls only within a height of its own.
    style={{ width, flex: 1 }}
  >
    {children}
  </View>
);
