import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import type { TextInputProps, ViewInstance } from 'react-native';
import { hasDesktopKeyboard } from '../platform/keyboard';
import { pointOut } from '../platform/pointOut';

type Lead = () => void;

/**
 * A press on a button that cannot be pressed yet asks the controls of its page which of them it waits for.
 * Each that may be one says how to lead to it, in the order of the page.
 */
interface Question {
  faulty: Lead[];
  empty: Lead[];
  /** What happens where there is none. */
  otherwise: Lead;
}

/** The Enter key asks the buttons of its page which of them it presses. */
interface EnterPress {
  main: Lead[];
  outlined: Lead[];
}

interface FormContextValue {
  question?: Question;
  ask: (otherwise: Lead) => void;
  enterPress?: EnterPress;
  pressEnter: () => void;
}

const FormContext = createContext<FormContextValue>({
  ask: (otherwise) => otherwise(),
  pressEnter: () => {},
});

/** How to bring a control into sight, where it may be out of it. */
export const Scroller = createContext<((control: ViewInstance) => void) | undefined>(undefined);

/**
 * Its dead button leads to the first thing that is missing. Pages and windows are such forms, and parts
 * of a page that have a button of their own.
 */
export function GuidedForm({ children }: PropsWithChildren) {
  const [question, setQuestion] = useState<Question>();
  // React runs the effects of the controls within before this one: all of them have answered.
  useEffect(() => {
    if (!question) return;
    // Where the page has no rules for its fields, an empty one is the likeliest.
    const [lead = question.otherwise] = [...question.faulty, ...question.empty];
    lead();
  }, [question]);
  const ask = (otherwise: Lead) => setQuestion({ faulty: [], empty: [], otherwise });

  const [enterPress, setEnterPress] = useState<EnterPress>();
  useEffect(() => {
    if (!enterPress) return;
    // The last one leads on. Others belong to what stands above it.
    const press = enterPress.main.at(-1) ?? enterPress.outlined.at(-1);
    press?.();
  }, [enterPress]);
  const pressEnter = () => setEnterPress({ main: [], outlined: [] });

  return (
    <FormContext value={{ question, ask, enterPress, pressEnter }}>
      {/* That of a page cannot scroll the windows over it. */}
      <Scroller value={undefined}>{children}</Scroller>
    </FormContext>
  );
}

/** For a dead button: what it is given happens where no control of the page is missing. */
export const useQuestion = () => useContext(FormContext).ask;

/** For a field of one line. On a phone's keyboard the same key only puts that away. */
export function useEnterKey(): Pick<TextInputProps, 'blurOnSubmit' | 'onSubmitEditing'> {
  const { pressEnter } = useContext(FormContext);
  return hasDesktopKeyboard() ? { blurOnSubmit: false, onSubmitEditing: pressEnter } : {};
}

/** For a button that the Enter key may press. */
export function useEnterPress(press: Lead, isOutlined: boolean) {
  const { enterPress } = useContext(FormContext);
  const answer = useEffectEvent(({ main, outlined }: EnterPress) =>
    (isOutlined ? outlined : main).push(press),
  );
  useEffect(() => {
    if (enterPress) answer(enterPress);
  }, [enterPress]);
}

interface Answer {
  value: string | boolean;
  isFaulty: boolean;
  isEmpty: boolean;
  /** For who does not see the control. */
  text: string;
}

/** For a control that may keep the button of its page dead. It is asked for until its value changes. */
export function useAnswer({ value, isFaulty, isEmpty, text }: Answer) {
  const { question } = useContext(FormContext);
  const bringIntoSight = useContext(Scroller);
  const control = useRef<ViewInstance>(null);
  const [askedFor, setAskedFor] = useState<Answer['value']>();

  const lead = () => {
    setAskedFor(value);
    if (!control.current) return;
    pointOut(text, control.current);
    bringIntoSight?.(control.current);
  };
  const answer = useEffectEvent(({ faulty, empty }: Question) => {
    if (isFaulty) faulty.push(lead);
    else if (isEmpty) empty.push(lead);
  });
  useEffect(() => {
    if (question) answer(question);
  }, [question]);

  return { control, isAskedFor: askedFor === value && (isFaulty || isEmpty) };
}
