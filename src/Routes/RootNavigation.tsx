import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { lazy } from 'react';
import { navigationRef, routeNameRef } from '../controllers/navigation';
import { logScreenView } from '../platform/analytics';
import { withoutFailing } from '../platform/withoutFailing';
import { usePageStore } from '../stores';
import { AppStartNavigator } from './AppStartNavigator';
import { appStack } from './appStack';
import { ComingSoon } from './comingAreas';
import { loadSideMenu } from './loadSideMenu';
import type { RootRoutes } from './routes';

const SideMenu = lazy(loadSideMenu);

const Stack = createStackNavigator<RootRoutes>();

export function RootNavigation() {
  const setPageName = usePageStore((store) => store.setPageName);
  const currentRoute = () => navigationRef.getCurrentRoute()?.name;

  const followRoute = () => {
    const name = currentRoute();
    if (name && name !== routeNameRef.current) {
      withoutFailing(() => logScreenView(name));
      setPageName(name);
    }
    routeNameRef.current = name;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      onReady={() => {
        routeNameRef.current = currentRoute();
      }}
      onStateChange={followRoute}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        {...appStack}
        screenOptions={{
          ...TransitionPresets.ModalSlideFromBottomIOS,
          presentation: 'modal',
          headerShown: false,
          gestureEnabled: true,
          cardStyle: { backgroundColor: 'white' },
        }}
      >
        <Stack.Screen name="AppStart" component={AppStartNavigator} />
        <Stack.Screen name="SideMenu" component={SideMenu} options={{ animation: 'none' }} />
        <Stack.Screen name="AuthFlow" component={ComingSoon} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
