import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { navigationRef } from '../navigation';
import { goBackToHome, goBackToOpenRoute } from '../navigation/goBackToOpenRoute';
import { RoadScreen } from '../navigation/roads';
import { noteStep } from '../stores/roads';
import { TestStack } from './TestStack';

const { Navigator, Screen } = TestStack;

/**
 * For tests of what opens over the home screen. Each screen is a road with stores of its own, as in the
 * app: a test begins its own by `openRoad`.
 */
export const TestHome = ({ children }: PropsWithChildren) => (
  <NavigationContainer ref={navigationRef} onStateChange={noteStep}>
    <Navigator UNSTABLE_router={goBackToOpenRoute}>
      <Screen name="SideMenu">
        {() => (
          <Navigator>
            <Screen name="HomeNav">{() => <HomeArea>{children}</HomeArea>}</Screen>
          </Navigator>
        )}
      </Screen>
      <Screen name="AuthFlow">{() => null}</Screen>
    </Navigator>
  </NavigationContainer>
);

const HomeArea = ({ children }: PropsWithChildren) => (
  <Navigator
    UNSTABLE_router={goBackToHome}
    screenLayout={(screen: ComponentProps<typeof RoadScreen>) => <RoadScreen {...screen} />}
  >
    <Screen name="Home">{() => null}</Screen>
    {children}
  </Navigator>
);
