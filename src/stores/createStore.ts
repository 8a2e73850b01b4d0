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

interface StoreOptions<Fields> {
  /** The store or, of a store that is the customer's otherwise, these fields. */
  outlivesCustomer: true | (keyof Fields & string)[];
  /** What the development inspector calls it. */
  name?: string;
}

/** How each store forgets a customer, and then whatever else knows him. */
const forgetIn = new Set<() => void>();

/** Puts back every store but for what outlives a customer. */
export function forgetCustomer() {
  for (const forget of [...forgetIn]) forget();
}

/** For what has to begin anew when the stores do. Returns what ends that. */
export function forgetWithCustomer(forget: () => void) {
  forgetIn.add(forget);
  return () => {
    forgetIn.delete(forget);
  };
}

/**
 * A state store: its fields, a setter for each of them, and the actions that do more.
 *
 * `initial` is called anew for each reset, so that no two purchases share a list or record. A field
 * that starts absent stands in it as `undefined`: only then does it get its setter.
 *
 * A sign-out resets it, unless it says otherwise:
 *
 *   createStore({ name: 'usePageStore', outlivesCustomer: true }, …)
 */
export function createStore<Fields extends object, Actions extends object = object>(
  nameOrOptions: string | StoreOptions<NoInfer<Fields>>,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): Store<Fields, Actions> {
  type State = Fields & Omit<Setters<Fields>, keyof Actions> & Actions;
  const { name, outlivesCustomer } =
    typeof nameOrOptions === 'string'
      ? { name: nameOrOptions, outlivesCustomer: [] }
      : nameOrOptions;

  const store = create<State>(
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

  if (outlivesCustomer !== true) {
    const lasting = new Set<string>(outlivesCustomer);
    forgetWithCustomer(() => {
      const start = Object.entries(initial()).filter(([field]) => !lasting.has(field));
      store.setState(Object.fromEntries(start) as Partial<State>);
    });
  }
  return store;
}
