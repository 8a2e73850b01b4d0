/*
 * Shows the same tabbed block four times, with short, middle and long titles and with three tabs
 * instead of two.
 */
import { View } from 'react-native';
import { TabbedPages } from '../../src/Components/NewDynamicTabs/TabbedPages';
import { Text } from '../../src/Components/Text';

export function Tabs() {
  return (
    <>
      <Pages titles={['Peşin', '12 Taksit']} testID="short" />
      <Pages titles={['Açık Bildirimler', 'Kapalı Bildirimler']} testID="middle" />
      <Pages titles={['Yaklaşan Bildirimler', 'Geçmiş Bildirimler']} testID="long" />
      <Pages titles={['Açık', 'Bekleyen', 'Kapalı']} testID="three" />
    </>
  );
}

/**
 * The place of a title becomes its key, so 'Peşin' is 0 and '12 Taksit' is 1. The fixed height
 * gives the `flex: 1` pages a space to fill.
 */
const Pages = ({ titles, testID }: { titles: string[]; testID: string }) => (
  <View style={{ height: 150, marginTop: 20 }}>
    <TabbedPages
      tabs={titles.map((title, key) => ({ key, title }))}
      testID={testID}
      renderPage={({ title }) => (
        <View style={{ flex: 1, justifyContent: 'center', backgroundColor: '#f2f6fb' }}>
          <Text center>{title}</Text>
        </View>
      )}
    />
  </View>
);
