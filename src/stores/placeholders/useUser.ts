/*
 * Keeps the address, the selected policy and the service requests of a sample customer. The start
 * state comes from a function, so each run of it makes new dates and arrays. Both actions put new
 * objects in place of the old ones instead of changing them.
 */
import { createStore } from '../createStore';

export interface ISamplePolicy {
  name: string;
  startDate: Date;
  endDate: Date;
  number: string;
  /** A plate or an address. */
  details: string;
  contactList: { name: string; surname: string }[];
  damageRecords?: { id: number; recordNo: string; price: number; status: boolean; date: Date }[];
}

export interface ISampleRequest {
  requestType: string;
  location: string;
  notes: string;
  address?: string;
}

interface SampleCustomer {
  address: { city: string; district: string; detailedAddress: string };
  selectedPolicy: ISamplePolicy;
  serviceRequests: ISampleRequest[];
}

/** A sample customer, for screens that are not tied to the back-end yet. */
export const useUser = createStore(
  'useUser',
  (): SampleCustomer => ({
    address: { city: '', district: '', detailedAddress: '' },
    selectedPolicy: {
      name: '',
      startDate: new Date(),
      endDate: new Date(),
      number: '',
      details: '',
      contactList: [],
    },
    serviceRequests: [],
  }),
  ({ get, set }) => ({
    // Appends to a copy, so whoever holds the old array sees no change in it. Equal requests are
    // kept twice.
    createServiceRequest: (request: ISampleRequest) =>
      set({ serviceRequests: [...get().serviceRequests, request] }),

    // Replaces the whole address: to correct the city alone, pass the other two parts again.
    setAddressInformation: (city: string, district: string, detailedAddress: string) =>
      set({ address: { city, district, detailedAddress } }),
  }),
);
