import { NavigationContainer } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { navigationRef } from '../navigation';
import { TestStack } from './TestStack';

interface Way {
  /** What the first screen is opened with. */
  params?: object;
  /** Other pages that can be reached. Nobody looks at them. */
  leadsTo?: string[];
  /** The routes that are open already, the front one last. Otherwise it is the first screen. */
  routes?: { name: string; params?: object }[];
}

/**
 * Opens screens for a test:
 *
 *   await openScreens({ CarInfo, Summary }, { leadsTo: ['Payment'] });
 */
export const openScreens = (
  screens: Record<string, ComponentProps<typeof TestStack.Screen>['component']>,
  { params, leadsTo = [], routes }: Way = {},
) =>
  render(
    <NavigationContainer ref={navigationRef} initialState={routes && { routes }}>
      <TestStack.Navigator>
        {Object.entries(screens).map(([name, component], position) => (
          <TestStack.Screen
            key={name}
            name={name}
            component={component}
            initialParams={position === 0 ? params : undefined}
          />
        ))}
        {leadsTo.map((name) => (
          <TestStack.Screen key={name} name={name} component={Elsewhere} />
        ))}
      </TestStack.Navigator>
    </NavigationContainer>,
  );

const Elsewhere = () => null;
