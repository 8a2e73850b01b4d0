import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { Platform } from 'react-native';
import { useInsurance, usePageStore } from '../stores';

export interface Identifier {
  testID: string;
  accessibilityLabel: string;
}

const identifier = (name: string): Identifier => ({ testID: name, accessibilityLabel: name });

/** The parts of a shared control are named after it, where it has a name. */
export const partOf = (
  { testID, accessibilityLabel }: Partial<Identifier>,
  part: string,
): Partial<Identifier> => ({
  testID: testID && testID + part,
  accessibilityLabel: accessibilityLabel && accessibilityLabel + part,
});

/** For what is no control but holds some. A browser would read its name out on the way to them. */
export const region = (identifier?: Partial<Identifier>) =>
  Platform.OS === 'web' ? { testID: identifier?.testID } : identifier;

/** The route on screen. Screens that lie below keep their own name, so that no two controls share one. */
function usePageName() {
  const { pageName } = usePageStore();
  const navigation = useContext(NavigationContext);
  const [name, setName] = useState(pageName);
  const isOnScreen = navigation?.isFocused() ?? true;
  if (isOnScreen && name !== pageName) setName(pageName);
  return name;
}

/** Names the controls of a screen: `<RadiusButton {...identify('continue')} />` */
export function useIdentifier() {
  const pageName = usePageName();
  return (control: string) => identifier(`${pageName}:${control}`);
}

/**
 * Names the controls of a purchase's screen. The names end in the product's code, and in a position where
 * several controls share one.
 */
export function useProductIdentifier() {
  const pageName = usePageName();
  const { extCode } = useInsurance().product;
  return (control: string, position?: number) =>
    identifier([`${pageName}:${control}`, extCode, position].filter(isGiven).join('/'));
}

const isGiven = (part: unknown) => part !== undefined;
