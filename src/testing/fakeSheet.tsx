import type { PropsWithChildren } from 'react';

/**
 * A sheet that shows nothing but its content, for tests:
 * `jest.mock('…/sheet', () => jest.requireActual('…/fakeSheet'))`
 */
export const Sheet = ({ children }: PropsWithChildren) => children;

export { FlatList as SheetList } from 'react-native';
