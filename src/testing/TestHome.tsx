import { NavigationContainer } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { navigationRef } from '../navigation';
import { AreaScreen } from '../navigation/areas';
import { goBackToHome, goBackToOpenRoute } from '../navigation/goBackToOpenRoute';
import { noteStep } from '../stores/areas';
import { TestStack } from './TestStack';

const { Navigator, Screen } = TestStack;

/**
 * For tests of what opens over the home screen. Each screen is an area with stores of its own, as in
 * the app: a test begins its own by `openArea`.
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
    screenLayout={(screen: ComponentProps<typeof AreaScreen>) => <AreaScreen {...screen} />}
  >
    <Screen name="Home">{() => null}</Screen>
    {children}
  </Navigator>
);
