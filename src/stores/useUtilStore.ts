import { createStore } from './createStore';

/** Where a customer continues after signing in: a root route and the parameters that lead on. */
export interface IFromPage {
  root: string;
  flow: { screen?: string; params?: { screen: string; params?: object } };
  /** The code of what he is going to buy there. It is chosen on arrival: until then he may look at others. */
  purchase?: number;
  /** The segment of a link that is followed again instead: only his own data tell where it leads. */
  link?: string;
}

interface Entry {
  /** The customer came through the partner bank's app, and sees the bank's colours and logos. */
  fromTulvarBank: boolean;
  /** The customer has followed a link to the app. */
  app2appProcess: boolean;
  /** The app was opened by a phone insurance link, which lets him choose another agency. */
  fromLink: boolean;
  /** The sign-in was started from a link or a notification and leads on to `fromPage`. */
  isFromAnotherLink: boolean;
  fromPage: IFromPage;
}

/** How the customer entered the app, and where a sign-in takes him. */
export const useUtilStore = createStore(
  { name: 'useUtilStore', belongsTo: 'app' },
  (): Entry => ({
    fromTulvarBank: false,
    app2appProcess: false,
    fromLink: false,
    isFromAnotherLink: false,
    fromPage: { root: '', flow: {} },
  }),
  ({ set }) => ({
    setFromPage: ({ root, flow, purchase, link }: IFromPage) =>
      set({ fromPage: { root, flow, purchase, link } }),
  }),
);
