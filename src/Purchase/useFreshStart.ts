import {
  CommonActions,
  getFocusedRouteNameFromRoute,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useFocusEffect,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { signedInTckn } from '../services/sessionStart';
import { isPaying, useAuth, useLookedUp, usePaymentProgress } from '../stores';
import { purchases, useArea } from '../stores/areas';
import { forgetWithCustomer } from '../stores/createStore';

interface PurchaseScreenNames {
  /** Where a purchase can begin. The first screen of the stack is the first of them. */
  beginnings: string[];
  /** Screens that show what is the customer's already, such as a policy. */
  personal?: string[];
}

/**
 * A purchase ends with the session in which it was made: it begins again then, empty. Nothing of a visitor
 * stays behind when he leaves it.
 */
export function useFreshStart({ beginnings, personal = [] }: PurchaseScreenNames) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const area = useArea();
  const leaver = useRef('');
  /** The stack has no state as long as it shows what it was opened with. */
  const purchase = () => navigation.getState().routes.find((route) => route.key === key);
  const isAtOneOf = (screens: string[]) =>
    screens.includes(getFocusedRouteNameFromRoute(purchase() ?? {}) ?? beginnings[0] ?? '');

  const beginAgain = useEffectEvent(() => {
    const areas = navigation.getState();
    const taken = purchase()?.state?.routes.map((route) => route.name) ?? [];
    const name = [...taken, ...beginnings].find((step) => beginnings.includes(step));
    if (!name) return;
    const isForNobody = personal.includes(name) && !useAuth.getState().isUserLoggedIn;
    if ((isAtOneOf(personal) || isForNobody) && areas.routes[0]?.key !== key) {
      // There is nothing to buy here, so the whole stack closes.
      navigation.dispatch({ ...StackActions.pop(), source: key, target: areas.key });
      return;
    }
    const routes = areas.routes.map((area) =>
      area.key === key ? { key, name: area.name, state: { routes: [{ name }] } } : area,
    );
    navigation.dispatch({ ...CommonActions.reset({ ...areas, routes }), target: areas.key });
  });

  const comeBack = useEffectEvent(() => {
    const isOnTheWay = purchase()?.state?.index && !isAtOneOf(beginnings);
    const lookedUp = useLookedUp.in(area).person?.tckn;
    // Somebody has signed in elsewhere, or has proven there who he is. It may have been he himself.
    if (isOnTheWay && ![leaver.current, lookedUp].includes(signedInTckn())) beginAgain();
  });

  useFocusEffect(
    useCallback(() => {
      comeBack();
      return () => {
        leaver.current = signedInTckn();
      };
    }, []),
  );
  useEffect(() => {
    const stop = forgetWithCustomer(() => beginAgain());
    leavers.add(leaver);
    purchases.add(area);
    return () => {
      stop();
      purchases.delete(area);
      leavers.delete(leaver);
      forgetVisitor();
    };
  }, [area]);
}

/** For each open purchase the TCKN of whoever left it last, if he had proven who he is. */
const leavers = new Set<{ current: string }>();

/**
 * Drops the token that a visitor has got for his code, once no open purchase needs it any more. Not while
 * a payment is under way: its end could not be asked about.
 */
function forgetVisitor() {
  const { isUserLoggedIn, authToken, loggedoutFlow } = useAuth.getState();
  const isNeeded = [...leavers].some(({ current }) => current === signedInTckn());
  if (isUserLoggedIn || !authToken || isNeeded) return;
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
