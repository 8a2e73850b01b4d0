import { useLayoutEffect, useRef } from 'react';
import type { HostInstance, ScrollViewInstance } from 'react-native';

const edgesOf = (element: HostInstance) => element.getBoundingClientRect();

const scrollBy = (list: ScrollViewInstance, distance: number, animated: boolean) =>
  list.scrollTo({ y: list.scrollTop + distance, animated });

/** Keeps the question in sight that the customer has pressed, while answers open and close. */
export function useSteadyList(openQuestion: unknown) {
  const list = useRef<ScrollViewInstance>(null);
  const pressed = useRef<{ question: HostInstance; top: number }>(undefined);

  // An answer that closes above the pressed question would pull this away from under the finger.
  useLayoutEffect(() => {
    if (!openQuestion || !list.current || !pressed.current) return;
    const { question, top } = pressed.current;
    const shift = edgesOf(question).top - top;
    if (shift !== 0) scrollBy(list.current, shift, false);
  }, [openQuestion]);

  return {
    list,

    press: (question: HostInstance) => {
      pressed.current = { question, top: edgesOf(question).top };
    },

    /** Shows the end of the answer, or as much as leaves its question on the screen. */
    showAnswer: () => {
      if (!list.current || !pressed.current) return;
      const shown = edgesOf(list.current);
      const question = edgesOf(pressed.current.question);
      const hidden = Math.min(question.bottom - shown.bottom, question.top - shown.top);
      if (hidden > 0) scrollBy(list.current, hidden, true);
    },
  };
}
