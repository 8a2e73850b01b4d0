import { Header, HeaderShownContext } from '@react-navigation/elements';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { awaitRoute } from '../navigation/followRoute';
import { HeaderWithBackTitle } from './Headers/HeaderWithBackTitle';
import { lazyComponent } from './lazyComponent';

interface ScreenToComeProps {
  route: { name: string };
  navigation: { canGoBack: () => boolean };
}

/**
 * A screen, or the navigator of an area, whose code comes when it is first opened:
 *
 *   const Profile = lazyScreen(() => import('../Pages/Profile'));
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: (props: Props) => ReactNode }>,
) => lazyComponent<Props & ScreenToComeProps>(load, ScreenToCome);

/** Grey bars, and above them the way back. An area would bring its own header. */
function ScreenToCome({ route: { name }, navigation }: ScreenToComeProps) {
  const hasHeader = useContext(HeaderShownContext);
  useEffect(() => awaitRoute(name), [name]);
  return (
    <View style={styles.screen}>
      {!hasHeader && navigation.canGoBack() && <Header {...HeaderWithBackTitle('')} title="" />}
      <View role="progressbar" aria-label="Yükleniyor" style={styles.bars}>
        {BARS.map((width) => (
          <View key={width} style={[styles.bar, { width }]} />
        ))}
      </View>
    </View>
  );
}

const BARS = ['45%', '92%', '100%', '70%', '96%', '88%', '55%'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  bars: { gap: 20, padding: 24 },
  bar: { height: 16, borderRadius: 8, backgroundColor: '#f3f6fa' },
});
