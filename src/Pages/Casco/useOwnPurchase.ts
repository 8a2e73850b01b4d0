import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { unchanged } from '../../services/client/lateAnswers';
import { useTempCascoStore } from '../../stores';

interface Screen {
  navigation: { dispatch(action: ReturnType<typeof StackActions.popToTop>): void };
}

/**
 * The menu or a link can lead to another purchase over this one. From then on the vehicle of that one is
 * in the store: who comes back begins again, so that the two do not mix.
 */
export function useOwnPurchase() {
  const [own] = useState({ isInStore: (): boolean => true });
  return ({ navigation }: Screen) => ({
    blur() {
      own.isInStore = unchanged(() => useTempCascoStore.getState().processTypeInfo);
    },
    focus() {
      if (own.isInStore()) return;
      own.isInStore = () => true;
      navigation.dispatch(StackActions.popToTop());
    },
  });
}
