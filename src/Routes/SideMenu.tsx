/*
 * Lays the home area and the menu out as a drawer with a single screen. With the drawer type
 * `back` the menu lies beneath, and the scene slides aside to uncover it. The menu's width follows
 * the window, and the grounds around the card let its shadow spill over their edges.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DrawerCard, DrawerMenu } from '../platform/drawer';
import { moveRowsWithoutFinger } from '../platform/rowsWithoutFinger';
import { GlobalShadows } from '../theme';
import { CustomDrawerContent } from './CustomDrawerContent';
import { HomeNavigator } from './HomeNavigator';

// Runs once, when this module is first loaded, not on each mount of the menu.
moveRowsWithoutFinger();

const Drawer = createDrawerNavigator<{ HomeNav: undefined }>();

/**
 * The least width of the menu, in layout points. A window 390 wide would give 195 by halving, so
 * 205 is used; one 430 wide gives 215.
 */
const WIDTH_OF_LONGEST_ROW = 205;

/** The app behind its start: the home area on a card, and the menu behind the card. */
export default function SideMenu() {
  const { width } = useWindowDimensions();
  return (
    <Drawer.Navigator
      drawerContent={(props) => (
        <DrawerMenu>
          <CustomDrawerContent {...props} />
        </DrawerMenu>
      )}
      screenOptions={{
        headerShown: false,
        drawerType: 'back',
        drawerStyle: { width: Math.max(width / 2, WIDTH_OF_LONGEST_ROW), overflow: 'visible' },
        overlayColor: 'transparent',
        overlayAccessibilityLabel: 'Kapat',
        sceneStyle: { overflow: 'visible' },
      }}
    >
      <Drawer.Screen name="HomeNav" component={ScreenWrapper} />
    </Drawer.Navigator>
  );
}

/** The card that moves aside for the menu. */
function ScreenWrapper() {
  // Without a dependency list this runs after each render of the wrapper, so a bar style set
  // elsewhere lasts until the next one.
  useEffect(() => StatusBar.setBarStyle('dark-content'));
  return (
    <View style={styles.ground}>
      <DrawerCard style={styles.card}>
        <HomeNavigator />
      </DrawerCard>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'white', overflow: 'visible' },
  card: { backgroundColor: 'white', ...GlobalShadows[10] },
});
