import { View } from 'react-native';
import { Pager } from './pager';
import type * as phone from './sidePages';

/** Only the customer turns these: a browser also scrolls to what is pressed while a screen slides in. */
export const SidePages: typeof phone.SidePages = ({ width, ...pages }) => (
  <View style={{ flexGrow: 1, flexShrink: 1, alignSelf: 'center', width }}>
    <Pager {...pages} isWithinPage />
  </View>
);
