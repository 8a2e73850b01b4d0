import {
  createNavigatorFactory,
  type ParamListBase,
  type RouteProp,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ComponentProps, ReactNode } from 'react';
import {
  // biome-ignore lint/style/noRestrictedImports: nobody looks at it
  Text,
  View,
} from 'react-native';

/** For several screens: a stack without gestures, which need a phone. */
export const TestStack = createNavigatorFactory((props: { children: ReactNode }) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={index < state.index && { display: 'none' }}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </NavigationContent>
  );
})();

type Screen = ComponentProps<typeof TestStack.Screen>['component'];

/** A `TestStack` of these screens. Areas can hold other such stacks, as those of the app do. */
export const stackOf = (screens: Record<string, Screen>) => () => (
  <TestStack.Navigator>
    {Object.entries(screens).map(([name, component]) => (
      <TestStack.Screen key={name} name={name} component={component} />
    ))}
  </TestStack.Navigator>
);

/** Stands in for a screen, and tells where the customer has come, and with what. */
export const Destination = ({ route: { name, params } }: { route: RouteProp<ParamListBase> }) => (
  <Text>{JSON.stringify([name, params])}</Text>
);
