import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** For tests of several screens: a stack without gestures, which need a phone. */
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
