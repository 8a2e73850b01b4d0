import { createStore } from './createStore';

/** How a damaged phone is picked up: by courier in Istanbul, by cargo from anywhere else. */
export const useDamagePhoneStore = createStore(
  'useDamagePhoneStore',
  () => ({
    email: '',
    secondPhoneNumber: '',
    address: '',
    city: '',
    county: '',
    date: '',
    time: '',
    outOfIstanbul: false,
  }),
  ({ set }) => ({
    setAdress: (address: string) => set({ address }),
  }),
);
