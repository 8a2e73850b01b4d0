import type { ParamListBase, RouteConfigComponent, RouteProp } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useState } from 'react';
import { appStack } from '../Components/appStack';
import { HeaderWithBackTitle } from '../Components/Headers/HeaderWithBackTitle';
import {
  HeaderWithProgressArray,
  HeaderWithProgressArrayExtended,
} from '../Components/Headers/HeaderWithProgressArray';
import { useFreshStart } from './useFreshStart';

interface PurchaseScreen<Routes extends ParamListBase, Name extends keyof Routes> {
  /** Two purchases may share it, and differ in where it can lead. */
  component: NonNullable<RouteConfigComponent<Routes, Name>['component']>;
  /** What its header says. A screen without a title has no header. */
  title?: string | ((route: RouteProp<Routes, Name>) => string);
  /** How far the customer has come: a position among the steps. */
  step?: number;
  /** For a screen on another way than the stack's. */
  steps?: string[];
  /** Where its back arrow leads, if not to the screen before. */
  backTo?: keyof ReactNavigation.RootParamList;
  /** It shows what is the customer's already, and closes when his session ends. */
  isPersonal?: boolean;
  /** A purchase can begin here, beside the first screen. */
  isBeginning?: boolean;
}

/** The first screen opens first. */
export type PurchaseScreens<Routes extends ParamListBase> = {
  [Name in keyof Routes & string]: PurchaseScreen<Routes, Name>;
};

interface PurchaseStackProps<Routes extends ParamListBase> {
  /** What the headers call the steps of the way. */
  steps?: string[];
  screens: PurchaseScreens<Routes>;
  /** Whether a finger that comes in from the side leads back. */
  canBeSwiped?: boolean;
}

/**
 * The way to a policy, from a table of its screens:
 *
 *   const screens: PurchaseScreens<GreenCardRoutes> = {
 *     GreenCardFlow: { component: GreenCard, title: 'Yeşil Kart Sigortası', step: 0 },
 *     Payment: { component: Payment, title: 'Ödeme İşlemi', step: 1 },
 *   };
 *
 * It begins anew with each session: see `useFreshStart`.
 */
export function PurchaseStack<Routes extends ParamListBase>({
  steps = [],
  screens,
  canBeSwiped = true,
}: PurchaseStackProps<Routes>) {
  const [Stack] = useState(() => createStackNavigator<Routes>());
  const names: (keyof Routes & string)[] = Object.keys(screens);
  useFreshStart({
    personal: names.filter((name) => screens[name].isPersonal),
    beginnings: names.filter((name, position) => position === 0 || screens[name].isBeginning),
  });

  const screenOf = <Name extends keyof Routes & string>(name: Name) => {
    const { component, title, ...header } = screens[name];
    return (
      <Stack.Screen
        key={name}
        name={name}
        component={component}
        options={({ route }) =>
          headerOf({ steps, ...header, title: typeof title === 'function' ? title(route) : title })
        }
      />
    );
  };
  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{ ...appStack.screenOptions, gestureEnabled: canBeSwiped }}
    >
      {names.map(screenOf)}
    </Stack.Navigator>
  );
}

interface Header extends Pick<PurchaseScreen<ParamListBase, string>, 'step' | 'backTo'> {
  title?: string;
  steps: string[];
}

function headerOf({ title, step, steps, backTo }: Header): StackNavigationOptions {
  if (title === undefined) return {};
  if (step === undefined) return HeaderWithBackTitle(title);
  return backTo
    ? HeaderWithProgressArrayExtended(title, step, steps, backTo)
    : HeaderWithProgressArray(title, step, steps);
}
