import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import type { ViewInstance } from 'react-native';
import { pointOut } from '../platform/pointOut';

type Lead = () => void;

/** Asked by a press on a button that cannot be pressed yet: what does it wait for? */
function question(otherwise: Lead) {
  const faulty: Lead[] = [];
  const empty: Lead[] = [];
  return {
    answer: (lead: Lead, isFaulty: boolean) => (isFaulty ? faulty : empty).push(lead),
    // Where the page has no rules for its fields, an empty one is the likeliest.
    follow: () => (faulty[0] ?? empty[0] ?? otherwise)(),
  };
}

const Page = createContext({
  asked: undefined as ReturnType<typeof question> | undefined,
  ask: (otherwise: Lead) => otherwise(),
});

const stay = () => undefined;

/** How to bring a control into sight, where it may be out of it. */
export const Scroller = createContext<(control: ViewInstance) => void>(stay);

/**
 * Its dead button leads to the first thing that is missing. Pages and windows are such forms, and parts
 * of a page that have a button of their own.
 */
export function GuidedForm({ children }: PropsWithChildren) {
  const [asked, setAsked] = useState<ReturnType<typeof question>>();
  // The controls within have answered by now, in the order in which they stand on the page.
  useEffect(() => asked?.follow(), [asked]);
  return (
    <Page value={{ asked, ask: (otherwise) => setAsked(question(otherwise)) }}>
      {/* That of a page cannot scroll the windows over it. */}
      <Scroller value={stay}>{children}</Scroller>
    </Page>
  );
}

/** For a dead button: what it is given happens where no control of the page is missing. */
export const useQuestion = () => useContext(Page).ask;

interface Answer<Value> {
  value: Value;
  isFaulty: boolean;
  isEmpty: boolean;
  /** For who does not see the control. */
  text: string;
}

/** For a control that may keep the button of its page dead. It is asked for until its value changes. */
export function useAnswer<Value>({ value, isFaulty, isEmpty, text }: Answer<Value>) {
  const { asked } = useContext(Page);
  const bringIntoSight = useContext(Scroller);
  const control = useRef<ViewInstance>(null);
  const [askedFor, setAskedFor] = useState<{ value: Value }>();

  const answer = useEffectEvent(() => {
    if (!isFaulty && !isEmpty) return;
    asked?.answer(() => {
      setAskedFor({ value });
      if (!control.current) return;
      pointOut(text, control.current);
      bringIntoSight(control.current);
    }, isFaulty);
  });
  useEffect(() => {
    if (asked) answer();
  }, [asked]);

  return { control, isAskedFor: askedFor?.value === value && (isFaulty || isEmpty) };
}
