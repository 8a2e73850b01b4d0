import type { StoreApi } from 'zustand';
import { openRoads, type Road } from './roads';

/** The fields that say the same on all roads, as long as this one agrees with them. */
export type InCommon<Fields> = (own: Fields, common: Fields) => readonly (keyof Fields)[];

/** A store for each road. What they have in common reaches all that are open, and those that come. */
export function storePerRoad<State extends object>(
  make: () => StoreApi<State>,
  inCommon: InCommon<State>,
) {
  const stores = new WeakMap<Road, StoreApi<State>>();
  let common: State | undefined;

  const beginWithCommon = (store: StoreApi<State>) => {
    common ??= store.getState();
    store.setState(pick(common, inCommon(common, common)));
    store.subscribe(share);
  };

  const share = (own: State) => {
    const before = common ?? own;
    const news = inCommon(own, before).filter((field) => own[field] !== before[field]);
    if (news.length === 0) return;
    common = { ...before, ...pick(own, news) };
    for (const store of openStores()) {
      const agreed = inCommon(store.getState(), before);
      store.setState(
        pick(
          own,
          news.filter((field) => agreed.includes(field)),
        ),
      );
    }
  };

  const openStores = () => [...openRoads].flatMap((road) => stores.get(road) ?? []);

  return {
    of(road: Road) {
      const known = stores.get(road);
      if (known) return known;
      const store = make();
      stores.set(road, store);
      beginWithCommon(store);
      return store;
    },

    /** Puts something in the place of what all roads know, whatever they have in common. */
    replace(start: () => Partial<State>) {
      if (common) common = { ...common, ...start() };
      for (const store of openStores()) store.setState(start());
    },
  };
}

function pick<State extends object>(state: State, fields: readonly (keyof State)[]) {
  const picked: Partial<State> = {};
  for (const field of fields) picked[field] = state[field];
  return picked;
}
