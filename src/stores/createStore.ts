import { create, type StoreApi, type UseBoundStore } from 'zustand';
import { inspected } from './inspected';

/** `setPlate` for a field `plate`, and so on for each field. */
type Setters<Fields> = {
  [Field in keyof Fields & string as `set${Capitalize<Field>}`]-?: (value: Fields[Field]) => void;
};

interface Tools<Fields> {
  get: () => Fields;
  /** Replaces the given fields and leaves the others. */
  set: (change: Partial<Fields>) => void;
  /** Puts the named fields back to their initial values, all fields when none is named. */
  reset: (...fields: (keyof Fields)[]) => void;
}

export type Store<Fields, Actions> = UseBoundStore<
  StoreApi<Fields & Omit<Setters<Fields>, keyof Actions> & Actions>
>;

/**
 * A state store: its fields, a setter for each of them, and the actions that do more.
 *
 * `initial` is called anew for each reset, so that no two purchases share a list or record. A field
 * that starts absent stands in it as `undefined`: only then does it get its setter.
 */
export function createStore<Fields extends object, Actions extends object = object>(
  name: string | undefined,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): Store<Fields, Actions> {
  type State = Fields & Omit<Setters<Fields>, keyof Actions> & Actions;

  return create<State>(
    inspected((merge, get) => {
      const set = (change: Partial<Fields>) => merge(change as Partial<State>);
      const reset = (...fields: (keyof Fields)[]) => {
        const start = initial();
        const named = Object.fromEntries(fields.map((field) => [field, start[field]]));
        set(fields.length > 0 ? (named as Partial<Fields>) : start);
      };
      const setters = Object.keys(initial()).map((field) => [
        `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
        (value: unknown) => set({ [field]: value } as Partial<Fields>),
      ]);
      // The compiler cannot follow names that are put together at run time.
      return {
        ...initial(),
        ...Object.fromEntries(setters),
        ...actions?.({ get, set, reset }),
      } as State;
    }, name),
  );
}
