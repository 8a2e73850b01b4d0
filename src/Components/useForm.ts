import { useState } from 'react';
import { createStore, useStore } from 'zustand';

/** What is wrong with a field, seen with the others: its message, or false. */
export type Rules<Values> = {
  [Field in keyof Values]?: (values: Values) => string | false;
};

/** For a field that is empty and has nothing to say about it. */
export const MISSING = ' ';

type TextField<Values> = {
  [Field in keyof Values]: Values[Field] extends string ? Field : never;
}[keyof Values];

export interface Form<Values> {
  values: Values;
  isValid: boolean;
  /** Replaces the given fields and leaves the others. */
  set(change: Partial<Values>): void;
  /** The values as they are now, for what goes on after an answer has been waited for. */
  now(): Values;
  fault(field: keyof Values): string | undefined;
  /** `<TextInputHoveringLabel label="Plaka" {...form.field('plate')} />` */
  field(name: TextField<Values>): {
    value: string;
    onChangeText: (text: string) => void;
    error: string | undefined;
  };
}

/** What the customer enters on a screen, and whether he may go on with it. */
export function useForm<Values extends object>(
  rules: Rules<Values>,
  start: () => Values,
): Form<Values> {
  const [store] = useState(() => createStore(start));
  const values = useStore(store);
  const fault = (field: keyof Values) => rules[field]?.(values) || undefined;
  return {
    values,
    isValid: Object.keys(rules).every((field) => !fault(field as keyof Values)),
    set: (change) => store.setState(change),
    now: store.getState,
    fault,
    field: (name) => ({
      value: values[name] as string,
      // The compiler cannot follow a record with one computed name.
      onChangeText: (text) => store.setState({ [name]: text } as Partial<Values>),
      error: fault(name),
    }),
  };
}
