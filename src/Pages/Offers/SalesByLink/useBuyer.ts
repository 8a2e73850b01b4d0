import {
  CommonActions,
  type NavigationProp,
  type NavigationState,
  useNavigation,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { subscribe } from '../../../controllers/eventBus';
import { navigationRef } from '../../../navigation';
import type { OffersRoutes } from '../../../navigation/routes/offers';
import { sameSession } from '../../../services/client/lateAnswers';
import { type IContact, useAuth, useContact } from '../../../stores';

/**
 * Somebody who has signed in may buy for a relative. The payment goes by the contact store, so that holds
 * the buyer, but only as long as the sale is on the screen: everywhere else the customer finds himself.
 */
export function useBuyer() {
  const navigation = useNavigation<NavigationProp<OffersRoutes>>();
  const [places] = useState(placesInStore);
  useEffect(() => {
    const isSaleInFront = () => {
      const { routes, index } = navigation.getState();
      const isInOffers = navigation.getParent()?.isFocused() ?? true;
      const isOwnPage = routes[index]?.name === 'UserOffers' || places.isCustomer(buyerIn(routes));
      return isInOffers && !isOwnPage;
    };
    const stops = [
      // Both come before the next screen begins to load.
      navigation.addListener('beforeRemove', places.endSale),
      subscribe('page-opened', places.giveBack),
      navigationRef.addListener('state', () =>
        isSaleInFront() ? places.take() : places.giveBack(),
      ),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, places]);
  return (record: IContact) => {
    closeOtherProposals(navigation);
    places.setBuyer(record);
  };
}

/** Stacks go back to a page that is open. That of another proposal would end the sale on the way. */
const closeOtherProposals = (navigation: NavigationProp<OffersRoutes>) =>
  navigation.dispatch((state) => {
    const routes = state.routes.filter(
      ({ name }, position) => name === 'UserOffers' || position === state.index,
    );
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });

/** The TCKN that a proposal has been opened for. The customer may have turned to one of his own. */
function buyerIn(routes: NavigationState<OffersRoutes>['routes']) {
  const proposal = routes.findLast(({ name }) => name === 'Basket' || name === 'HeightAndWeight');
  return proposal?.params && 'userCredentials' in proposal.params
    ? proposal.params.userCredentials.tckn
    : undefined;
}

function placesInStore() {
  let buyer: IContact | undefined;
  /** Known here while the buyer has his place. */
  let customer: IContact | undefined;
  let isSameSession = () => true;
  let isOver = false;

  const take = () => {
    if (!buyer || customer || isOver) return;
    customer = useContact.getState();
    isSameSession = sameSession();
    useContact.getState().setContactDetails(buyer);
  };

  const giveBack = () => {
    // Who has signed out must not come back. A visitor is forgotten with his purchase.
    if (customer && useAuth.getState().isUserLoggedIn && isSameSession()) {
      buyer = useContact.getState();
      useContact.getState().setContactDetails(customer);
    }
    customer = undefined;
  };

  return {
    take,
    giveBack,
    isCustomer: (tckn?: string) => tckn === (customer ?? useContact.getState()).tckn,
    setBuyer(record: IContact) {
      giveBack();
      buyer = record;
      take();
    },
    endSale() {
      giveBack();
      isOver = true;
    },
  };
}
