import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { type ProductRecord, productOf } from '../products';
import { sameSession, unchanged } from '../services/client/lateAnswers';
import { useAgency, useAuth, useContact, useInsurance } from '../stores';

export interface OwnPurchase {
  /** What this way leads to. */
  products: ProductRecord[];
  /** What is to be insured, as the product's store holds it. Each purchase puts another record there. */
  subject: () => unknown;
}

interface Screen {
  navigation: {
    getState(): { index: number };
    dispatch(action: ReturnType<typeof StackActions.popToTop>): void;
  };
}

/**
 * A link, a notification or the menu can lead to another purchase over this one, and all purchases keep
 * what they are about in the same stores. Who comes back goes on with his own product, as himself. If
 * the other purchase was for another vehicle or home, or somebody else has signed in, he begins again.
 */
export function useOwnPurchase(purchase: OwnPurchase) {
  const [own] = useState(() => memoryOf(purchase));
  useEffect(() => own.watch(), [own]);

  return ({ navigation }: Screen) => {
    own.beginAgain = () => navigation.dispatch(StackActions.popToTop());
    return {
      blur: own.leave,
      focus: () => own.comeBack(navigation.getState().index === 0),
    };
  };
}

function memoryOf({ products, subject }: OwnPurchase) {
  let { product } = useInsurance.getState();
  let { selectedAgency } = useAgency.getState();
  let customer = useContact.getState();
  let isInFront = true;
  let isStillOwn = () => true;

  const isSoldHere = (extCode: number) => products.some((sold) => sold === productOf(extCode));

  const own = {
    beginAgain: () => {},

    /** What changes while it is in front, it changes itself, unless a link is about to cover it. */
    watch() {
      const stops = [
        useInsurance.subscribe((chosen) => {
          if (isInFront && isSoldHere(chosen.product.extCode)) product = chosen.product;
        }),
        useAgency.subscribe((chosen) => {
          if (isInFront) selectedAgency = chosen.selectedAgency;
        }),
        useContact.subscribe((contact) => {
          if (isInFront && contact.externalContactNumber) customer = contact;
        }),
        useAuth.subscribe((session, before) => {
          if (isInFront && before.isUserLoggedIn && !session.isUserLoggedIn) own.beginAgain();
        }),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },

    leave() {
      isInFront = false;
      const isSameSession = sameSession();
      const isSameSubject = unchanged(subject);
      isStillOwn = () => isSameSession() && isSameSubject();
    },

    comeBack(isFirstScreen: boolean) {
      isInFront = true;
      if (useInsurance.getState().product !== product) useInsurance.getState().setProduct(product);
      // The first screen asks who buys, and looks after that itself.
      if (isFirstScreen) return;
      if (!isStillOwn()) {
        own.beginAgain();
        return;
      }
      useAgency.setState({ selectedAgency });
      if (!useAuth.getState().isUserLoggedIn) useContact.setState(customer);
    },
  };
  return own;
}
