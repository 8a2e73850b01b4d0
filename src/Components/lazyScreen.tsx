import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { awaitRoute } from '../navigation/followRoute';
import { Entrance } from '../platform/entrance';
import { lazyComponent } from './lazyComponent';

interface ScreenToComeProps {
  route: { name: string };
}

/**
 * A screen, or the navigator of an area, whose code comes when it is first opened:
 *
 *   const Profile = lazyScreen(() => import('../Pages/Profile'));
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<{ default: (props: Props) => ReactNode }>,
) => lazyComponent<Props & ScreenToComeProps>(load, ScreenToCome);

function ScreenToCome({ route: { name } }: ScreenToComeProps) {
  useEffect(() => awaitRoute(name), [name]);
  return (
    <View style={styles.card}>
      <Entrance from={{}} delay={500}>
        <ActivityIndicator size="large" />
      </Entrance>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'center' },
});
