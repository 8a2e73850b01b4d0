import { useContext } from 'react';
import { createStore as create, type StoreApi, useStore } from 'zustand';
import { inspected } from './inspected';
import { besideRoads, type Road, RoadContext, roadInFront } from './roads';
import { storePerRoad } from './storePerRoad';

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

type State<Fields, Actions> = Fields & Omit<Setters<Fields>, keyof Actions> & Actions;

/** A hook for screens. Other code asks `getState`: it gets that of the road which the customer is on. */
export interface Store<State> extends Omit<StoreApi<State>, 'setState'> {
  (): State;
  setState: (change: Partial<State> | ((state: State) => Partial<State>)) => void;
}

interface StoreOptions<Fields> {
  /** What the development inspector calls it. */
  name?: string;
  /** Whose it is, if not the road's: the app's outlives the customer who signs out. */
  belongsTo?: 'app' | 'customer';
  /** These fields outlive him, too. */
  outlivesCustomer?: (keyof Fields & string)[];
  /** Whether a field of a road's store says the same on all roads of which this is true. */
  isCommon?: (field: keyof Fields, own: Fields, common: Fields) => boolean;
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
 * Each road has the store for itself and begins with an empty one, and a sign-out resets them all, unless
 * it says otherwise:
 *
 *   createStore({ name: 'usePageStore', belongsTo: 'app' }, …)
 */
export function createStore<Fields extends object, Actions extends object = object>(
  nameOrOptions: string | StoreOptions<NoInfer<Fields>>,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): Store<State<Fields, Actions>> {
  const {
    name,
    belongsTo,
    outlivesCustomer,
    isCommon = () => false,
  }: StoreOptions<Fields> = typeof nameOrOptions === 'string'
    ? { name: nameOrOptions }
    : nameOrOptions;

  type Own = State<Fields, Actions>;
  const makeStore = () =>
    create<Own>(
      inspected((merge, get) => {
        const set = (change: Partial<Fields>) => merge(change as Partial<Own>);
        const reset = (...fields: (keyof Fields)[]) => {
          const start = initial();
          const named = Object.fromEntries(fields.map((field) => [field, start[field]]));
          set(fields.length > 0 ? (named as Partial<Fields>) : start);
        };
        const setters = fields.map((field) => [
          `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
          (value: unknown) => set({ [field]: value } as Partial<Fields>),
        ]);
        // The compiler cannot follow names that are put together at run time.
        return {
          ...initial(),
          ...Object.fromEntries(setters),
          ...actions?.({ get, set, reset }),
        } as Own;
      }, name),
    );

  // The compiler knows the names of a record's members only as texts.
  const fields = Object.keys(initial()) as (keyof Fields & string)[];
  const stores = storePerRoad(makeStore, (own, common) =>
    fields.filter((field) => isCommon(field, own, common)),
  );
  const storeOf = (road: Road) => stores.of(belongsTo ? besideRoads : road);
  const storeInFront = () => storeOf(roadInFront());

  if (belongsTo !== 'app') {
    const lasting = new Set<string>(outlivesCustomer);
    forgetWithCustomer(() =>
      stores.replace(() => {
        const start = Object.entries(initial()).filter(([field]) => !lasting.has(field));
        return Object.fromEntries(start) as Partial<Own>;
      }),
    );
  }

  return Object.assign(() => useStore(storeOf(useContext(RoadContext))), {
    getState: () => storeInFront().getState(),
    getInitialState: () => storeInFront().getInitialState(),
    setState: (change: Partial<Own> | ((state: Own) => Partial<Own>)) =>
      storeInFront().setState(change),
    subscribe: (listener: (state: Own, before: Own) => void) => storeInFront().subscribe(listener),
  });
}
