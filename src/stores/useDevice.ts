import { createStore } from './createStore';

interface Device {
  /** The public address, unknown until the first look-up has succeeded. */
  ipAddress: string | undefined;
}

export const useDevice = createStore(
  { name: 'useDevice', belongsTo: 'app' },
  (): Device => ({ ipAddress: undefined }),
  ({ set }) => ({
    setIpAdress: (ipAddress: string) => set({ ipAddress }),
  }),
);
