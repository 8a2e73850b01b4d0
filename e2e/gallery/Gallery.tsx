/*
 * Chooses one of the gallery's pages by the path of the address and renders it inside the safe
 * area provider.
 */
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '../../src/Components/Text';
import { Cards } from './Cards';
import { Controls } from './Controls';
import { NumberChange } from './NumberChange';
import { Overlays } from './Overlays';
import { Picker } from './Picker';
import { SheetWithList } from './SheetWithList';
import { Tabs } from './Tabs';

/** Pages that show the shared controls by themselves. The address names the page. */
const pages: Record<string, ComponentType> = {
  cards: Cards,
  controls: Controls,
  numberChange: NumberChange,
  overlays: Overlays,
  picker: Picker,
  sheet: SheetWithList,
  tabs: Tabs,
};

export function Gallery() {
  // The path without its slash is the key: "/controls" gives Controls. A path with no entry lists
  // the names instead.
  const Page = pages[window.location.pathname.slice(1)];
  return (
    <SafeAreaProvider>
      {Page ? <Page /> : <Text>{Object.keys(pages).join(', ')}</Text>}
    </SafeAreaProvider>
  );
}
