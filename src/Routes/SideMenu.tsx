import { createDrawerNavigator, useDrawerProgress } from '@react-navigation/drawer';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { GlobalShadows } from '../theme';
import { CustomDrawerContent } from './CustomDrawerContent';
import { HomeNavigator } from './HomeNavigator';

const Drawer = createDrawerNavigator<{ HomeNav: undefined }>();

const WIDTH_OF_LONGEST_ROW = 200;

/** The app behind its start: the home area on a card, and the menu behind the card. */
export default function SideMenu() {
  const { width } = useWindowDimensions();
  return (
    <Drawer.Navigator
      drawerContent={(props) => <CustomDrawerContent {...props} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'back',
        drawerStyle: { width: Math.max(width / 2, WIDTH_OF_LONGEST_ROW), overflow: 'visible' },
        overlayColor: 'transparent',
        sceneStyle: { overflow: 'visible' },
      }}
    >
      <Drawer.Screen name="HomeNav" component={ScreenWrapper} />
    </Drawer.Navigator>
  );
}

/** The card shrinks while the menu opens, and its corners turn round. */
function ScreenWrapper() {
  const progress = useDrawerProgress();
  const card = useAnimatedStyle(() => ({
    borderRadius: 30 * progress.value ** 2,
    transform: [{ scale: interpolate(progress.value, [0, 0.5], [1, 0.85], 'clamp') }],
  }));
  const content = useAnimatedStyle(() => ({ borderRadius: 30 * progress.value }));
  return (
    <View style={styles.ground}>
      <Animated.View style={[styles.card, card]}>
        <Animated.View style={[styles.clip, content]}>
          <HomeNavigator />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'white', overflow: 'visible' },
  card: { flex: 1, backgroundColor: 'white', ...GlobalShadows[10] },
  clip: { flex: 1, backgroundColor: 'white', overflow: 'hidden' },
});
