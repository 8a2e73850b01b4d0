import { createStore as create, type StoreApi, useStore } from 'zustand';
import { type Area, noArea, openAreas, useArea } from './areas';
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

type State<Fields, Actions> = Fields & Omit<Setters<Fields>, keyof Actions> & Actions;

type Change<State> = Partial<State> | ((state: State) => Partial<State>);

/** A store that the whole app shares. */
export interface Store<State> extends Omit<StoreApi<State>, 'setState'> {
  /** For screens. */
  (): State;
  setState: (change: Change<State>) => void;
}

/** A store that each area over the home screen has for itself. */
export interface AreaStore<State> {
  /** For what a screen shows: that of its own area. */
  (): State;
  /** For all other code, and for what a press reads: as it is by now. */
  in: (area: Area) => State;
  setIn: (area: Area, change: Change<State>) => void;
  getInitialState: () => State;
}

interface StoreOptions<Fields> {
  /** What the development inspector calls it. */
  name: string;
  /** These fields outlive the customer who signs out. */
  outlivesCustomer?: (keyof Fields & string)[];
}

interface CommonStoreOptions<Fields> extends StoreOptions<Fields> {
  /** The app's outlives the customer who signs out. */
  belongsTo: 'app' | 'customer';
}

/** How each store forgets a customer, and then whatever else knows him. */
const forgetting = new Set<() => void>();

/** Puts back every store but for what outlives a customer. */
export function forgetCustomer() {
  for (const forget of [...forgetting]) forget();
}

/** For what has to begin anew when the stores do. Returns what ends that. */
export function forgetWithCustomer(forget: () => void) {
  forgetting.add(forget);
  return () => {
    forgetting.delete(forget);
  };
}

/**
 * A state store: its fields, a setter for each of them, and the actions that do more.
 *
 * `initial` is called anew for each reset, so that no two purchases share a list or record. A field
 * that starts absent stands in it as `undefined`: only then does it get its setter.
 *
 * Each area has the store for itself and begins with an empty one, unless it belongs to all of them:
 *
 *   createStore({ name: 'usePageStore', belongsTo: 'app' }, …)
 */
export function createStore<Fields extends object, Actions extends object = object>(
  options: CommonStoreOptions<NoInfer<Fields>>,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): Store<State<Fields, Actions>>;
export function createStore<Fields extends object, Actions extends object = object>(
  nameOrOptions: string | StoreOptions<NoInfer<Fields>>,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): AreaStore<State<Fields, Actions>>;
export function createStore<Fields extends object, Actions extends object = object>(
  nameOrOptions: string | StoreOptions<Fields> | CommonStoreOptions<Fields>,
  initial: () => Fields,
  actions?: (tools: Tools<Fields>) => Actions,
): Store<State<Fields, Actions>> | AreaStore<State<Fields, Actions>> {
  const options = typeof nameOrOptions === 'string' ? { name: nameOrOptions } : nameOrOptions;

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
        const start = initial();
        const setters = Object.keys(start).map((field) => [
          `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
          (value: unknown) => set({ [field]: value } as Partial<Fields>),
        ]);
        // The compiler cannot follow names that are put together at run time.
        return {
          ...start,
          ...Object.fromEntries(setters),
          ...actions?.({ get, set, reset }),
        } as Own;
      }, options.name),
    );

  const lasting = new Set<string>(options.outlivesCustomer);
  const forgetIn = (store?: StoreApi<Own>) => {
    const start = Object.entries(initial()).filter(([field]) => !lasting.has(field));
    store?.setState(Object.fromEntries(start) as Partial<Own>);
  };

  if ('belongsTo' in options) {
    const store = makeStore();
    if (options.belongsTo === 'customer') forgetWithCustomer(() => forgetIn(store));
    return Object.assign(() => useStore(store), store);
  }

  const stores = new WeakMap<Area, StoreApi<Own>>();
  const storeOf = (area: Area) => {
    const store = stores.get(area) ?? makeStore();
    stores.set(area, store);
    return store;
  };
  forgetWithCustomer(() => {
    for (const area of openAreas) forgetIn(stores.get(area));
  });
  return Object.assign(() => useStore(storeOf(useArea())), {
    in: (area: Area) => storeOf(area).getState(),
    setIn: (area: Area, change: Change<Own>) => storeOf(area).setState(change),
    getInitialState: () => storeOf(noArea).getInitialState(),
  });
}
