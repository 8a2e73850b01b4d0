import { useEffect, useEffectEvent, useState } from 'react';
import { getVehicleMakeDetails } from '../../services/vehicle';
import type { IExtCodeRef } from '../../stores';
import {
  type Answers,
  choose,
  isChosen,
  type Level,
  levels,
  possibilities,
  type VehicleChoice,
  type VehicleOffer,
} from './catalogue';

/** The vehicle as the customer has chosen it so far, for `<VehicleFields />`. */
export function useVehicleChoice(
  offer: VehicleOffer,
  start: () => VehicleChoice,
  locksKnown = false,
) {
  const [chosen, setChosen] = useState(start);
  const [locked] = useState(() =>
    locksKnown ? levels.filter((level) => isChosen(chosen[level])) : [],
  );
  const [answers, setAnswers] = useState<Answers>({});
  const [failedKey, setFailedKey] = useState<string>();
  const [isTouched, setIsTouched] = useState(false);
  const { choice, lists, question } = possibilities(chosen, answers, offer);
  const isComplete = levels.every((level) => isChosen(choice[level]));
  /** Who only confirms what is known of his vehicle needs no lists. */
  const areListsWanted = isTouched || !isComplete;
  const askedKey = areListsWanted && question?.key !== failedKey ? question?.key : undefined;

  const ask = useEffectEvent(async () => {
    if (!question) return;
    const { key, request } = question;
    try {
      const list = await getVehicleMakeDetails(request);
      setAnswers((before) => ({ ...before, [key]: list }));
    } catch {
      // The customer has been told why. His next press on a field asks again.
      setFailedKey(key);
    }
  });
  useEffect(() => {
    if (askedKey) ask();
  }, [askedKey]);

  const askForLists = () => {
    setIsTouched(true);
    setFailedKey(undefined);
  };
  return {
    choice,
    lists,
    /** What is certain already. */
    locked,
    isComplete,
    isLoading: askedKey !== undefined,
    askForLists,
    choose: (level: Level, item: IExtCodeRef) => {
      setChosen(choose(choice, level, item, locked));
      askForLists();
    },
  };
}
