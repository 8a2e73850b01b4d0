import { useRef, useState } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewInstance,
  useWindowDimensions,
  View,
} from 'react-native';
import { NewDynamicTabs } from '../../src/Components/NewDynamicTabs';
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

function Pages({ titles, testID }: { titles: string[]; testID: string }) {
  const width = useWindowDimensions().width - 48;
  const [scrollX] = useState(() => new Animated.Value(0));
  const pager = useRef<ScrollViewInstance>(null);
  return (
    <View style={{ width, height: 150, marginTop: 20, marginHorizontal: 24 }}>
      <NewDynamicTabs
        data={titles.map((title, key) => ({ key, title }))}
        scrollX={scrollX}
        onItemPress={(index) => pager.current?.scrollTo({ x: index * width })}
        testID={testID}
      />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })}
      >
        {titles.map((title) => (
          <View
            key={title}
            style={{ width, height: 150, justifyContent: 'center', backgroundColor: '#f2f6fb' }}
          >
            <Text center>{title}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
