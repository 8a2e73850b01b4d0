import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { sameSession, unchanged } from '../services/client/lateAnswers';
import {
  isPaying,
  useAgency,
  useAuth,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  usePayment,
  usePaymentProgress,
  usePolicies,
} from '../stores';
import { forgetWithCustomer } from '../stores/createStore';

export interface OwnPurchase {
  /** What is to be insured, as the product's store holds it. Each purchase puts another record there. */
  subject: () => unknown;
  /** Screens beside the first that need nothing of what the customer has chosen before them. */
  independent?: string[];
  /** Those of them that show what is the customer's already, such as a policy. */
  personal?: string[];
  /** The first screens of the purchases in a stack that holds several. */
  beginnings?: string[];
}

/**
 * A link, a notification or the menu can lead to another purchase over this one, and all purchases keep
 * what they are about in the same stores. Who comes back goes on with what he has chosen, as himself. If
 * the other purchase was for another vehicle or home, or somebody else has signed in, he begins again. So
 * does everybody whose session ends, with nothing left of what he typed.
 */
export function useOwnPurchase({ subject, ...marked }: OwnPurchase) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const [own] = useState(() => memoryOf(subject, stepsOf(navigation, key, marked)));
  useEffect(() => own.open(), [own]);
  return { blur: own.leave, focus: own.show };
}

type Steps = ReturnType<typeof stepsOf>;

/** The steps that the customer has taken in the purchase with the given key. */
function stepsOf(
  navigation: NavigationProp<ParamListBase>,
  purchase: string,
  { independent = [], personal = [], beginnings = [] }: Omit<OwnPurchase, 'subject'>,
) {
  const route = () => navigation.getState().routes.find(({ key }) => key === purchase);
  const stack = () => route()?.state;
  const isIn = (marked: string[], name?: string) => marked.some((other) => other === name);
  return {
    areInFront: navigation.isFocused,

    /** A record of its own for each time that a page is opened in it from elsewhere. */
    openedWith: () => route()?.params,

    areYetToCome() {
      const { index = 0, routes = [], routeNames = [] } = stack() ?? {};
      const name = routes[index]?.name;
      return name === routeNames[0] || isIn(independent, name) || isIn(beginnings, name);
    },

    /** Another purchase of the same stack has been opened over them. */
    areOver() {
      const { index = 0, routes = [] } = stack() ?? {};
      return index > 0 && isIn(beginnings, routes[index]?.name);
    },

    /** Nothing leads back to those before the page in front. */
    forgetEarlier() {
      const { key: target, index = 0, routes = [] } = stack() ?? {};
      const inFront = routes[index];
      if (!inFront || index === 0) return;
      const { name, key, params } = inFront;
      const restart = CommonActions.reset({ index: 0, routes: [{ name, key, params }] });
      navigation.dispatch({ ...restart, target });
    },

    /** Back to the first, which is as he left it or, after his session, as new. */
    beginAgain(isNew: boolean) {
      const { key: target, index = 0, routes = [], routeNames = [] } = stack() ?? {};
      const areas = navigation.getState();
      if (isNew && isIn(personal, routes[index]?.name) && areas.routes[0]?.key !== purchase) {
        // He was buying nothing here, so the whole stack closes.
        navigation.dispatch({ ...StackActions.pop(), source: purchase, target: areas.key });
        return;
      }
      const beginning = routes.find((route) => isIn(beginnings, route.name));
      const name = beginning?.name ?? routeNames[0];
      if (!name) {
        // It still shows what it was opened with, which may be any of its screens.
        const { name: area = '', key: source } = route() ?? {};
        navigation.dispatch({ ...StackActions.replace(area), source });
        return;
      }
      const { key, params } = (!isNew && routes.find((route) => route.name === name)) || {};
      const restart = CommonActions.reset({ index: 0, routes: [{ name, key, params }] });
      navigation.dispatch({ ...restart, target });
    },
  };
}

type Memory = ReturnType<typeof memoryOf>;

const openPurchases = new Set<Memory>();

function memoryOf(subject: OwnPurchase['subject'], steps: Steps) {
  let putBackChoice = rememberChoice();
  let putBackPayment = () => {};
  let customer = useContact.getState();
  let isStillOwn = () => true;
  let isBack = () => true;

  const own = {
    isInFront: true,
    /** The session in which a visitor has proven here who he is. */
    visit: -1,

    open() {
      const stops = [
        // A link that is about to cover it names nobody whose number is known already.
        useContact.subscribe((contact) => {
          if (own.isInFront && contact.externalContactNumber) customer = contact;
        }),
        useAuth.subscribe(({ sessionNumber }, before) => {
          if (own.isInFront && sessionNumber !== before.sessionNumber) own.visit = sessionNumber;
        }),
        forgetWithCustomer(() => steps.beginAgain(true)),
      ];
      openPurchases.add(own);
      return () => {
        for (const stop of stops) stop();
        openPurchases.delete(own);
        forgetVisitor();
      };
    },

    leave() {
      // Only a step ends, and the next one follows.
      if (steps.areInFront()) return;
      own.isInFront = false;
      const payment = usePayment.getState();
      putBackPayment = () => usePayment.setState(payment);
      const isSameSession = sameSession();
      const isSameSubject = unchanged(subject);
      isStillOwn = () => isSameSession() && isSameSubject();
      isBack = unchanged(steps.openedWith);
    },

    show() {
      const isNextStep = own.isInFront;
      own.isInFront = true;
      // The renewal of another policy, for instance, takes the place of an open purchase.
      const isReplaced = !isNextStep && steps.openedWith() && !isBack();
      if (isReplaced || steps.areOver()) steps.forgetEarlier();
      if (isNextStep || isReplaced) {
        putBackChoice = rememberChoice();
        return;
      }
      putBackChoice();
      putBackPayment();
      // The first screen asks who buys, and looks after that itself.
      if (steps.areYetToCome()) return;
      if (!isStillOwn()) steps.beginAgain(false);
      else if (!useAuth.getState().isUserLoggedIn) useContact.setState(customer);
    },
  };
  return own;
}

/**
 * Each step adds to the choice, which is remembered when the next one opens: a link makes another one
 * right before it covers the purchase.
 */
function rememberChoice() {
  const { product, insurance } = useInsurance.getState();
  const { selectedAgency } = useAgency.getState();
  const { insuranceType, processType } = useHousingAndDaskStore.getState();
  const { selectedPolicy, policyTransactionType } = usePolicies.getState();
  return () => {
    useInsurance.setState({ product, insurance });
    useAgency.setState({ selectedAgency });
    useHousingAndDaskStore.setState({ insuranceType, processType });
    usePolicies.setState({ selectedPolicy, policyTransactionType });
  };
}

/**
 * Nothing of a visitor stays behind when he leaves: neither his record nor, once his payment has ended,
 * the token that he has got for his code.
 */
function forgetVisitor() {
  const { isUserLoggedIn, authToken, sessionNumber, loggedoutFlow } = useAuth.getState();
  if (isUserLoggedIn) return;
  const others = [...openPurchases];
  if (!others.some(({ isInFront }) => isInFront)) useContact.getState().clearContactStore();
  if (!authToken || others.some(({ visit }) => visit === sessionNumber)) return;
  if (!isPaying()) {
    loggedoutFlow('', '');
    return;
  }
  const stop = usePaymentProgress.subscribe(() => {
    if (isPaying()) return;
    stop();
    forgetVisitor();
  });
}
