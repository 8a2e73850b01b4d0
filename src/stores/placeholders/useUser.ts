import { createStore } from '../createStore';

export interface ISamplePolicy {
  name: string;
  startDate: Date;
  endDate: Date;
  number: string;
  /** A plate or an address. */
  details: string;
  contactList: { name: string; surname: string }[];
  productCode: string;
  productType: string;
}

export interface IDetailedSamplePolicy extends ISamplePolicy {
  agencyCode: string;
  agencyName: string;
  damageRecords?: { id: number; recordNo: string; price: number; status: boolean; date: Date }[];
}

export interface IServiceRequest {
  requestType: string;
  location: string;
  notes: string;
  address?: string;
}

interface Membership {
  id: number;
  value: string;
}

interface PolicyGroup {
  policyArr: ISamplePolicy[];
  /** Which products of the group the customer has. */
  policyTypes: Record<string, boolean>;
}

interface SampleCustomer {
  profilePicture: { imgSource: { uri?: string }; takenWithCam: boolean };
  contactInformation: {
    email: string;
    tel: string;
    address: { city: string; district: string; detailedAddress: string };
  };
  personalInformation: {
    dateOfBirth: Date | null;
    placeOfBirth: string;
    occupationalGroup: string;
    occupation: string;
  };
  permissions: boolean;
  activeMemberships: Membership[];
  availableMemberships: Membership[];
  policies: Record<string, PolicyGroup>;
  selectedPolicy: IDetailedSamplePolicy;
  serviceRequests: IServiceRequest[];
}

const noPolicies = (): Record<string, PolicyGroup> => ({
  vehicle: { policyArr: [], policyTypes: { kasko: false, traffic: false, greenCard: false } },
  housing: { policyArr: [], policyTypes: { house: false, dask: false } },
  medical: { policyArr: [], policyTypes: { personal: false, corporate: false } },
  mobile: { policyArr: [], policyTypes: { screen: false, general: false } },
  travel: { policyArr: [], policyTypes: { abroad: false, flight: false } },
  other: { policyArr: [], policyTypes: { tempone: false, temptwo: false } },
});

const memberships = (...programmes: string[]): Membership[] =>
  programmes.map((programme, index) => ({ id: index + 1, value: `Üyelik - ${programme}` }));

let sampleMemberships = {
  active: memberships('Mavi Yelken', 'Çınaraltı'),
  available: memberships('Gezgin Kulübü', 'Yeşil Vadi', 'Kitap Dostları', 'Usta Eller', 'Poyraz'),
};

const seconds = (count: number) => new Promise((resolve) => setTimeout(resolve, count * 1000));

/** A sample customer, for screens that are not tied to the back-end yet. */
export const useUser = createStore(
  'useUser',
  (): SampleCustomer => ({
    profilePicture: { imgSource: {}, takenWithCam: false },
    contactInformation: {
      email: '',
      tel: '',
      address: { city: '', district: '', detailedAddress: '' },
    },
    personalInformation: {
      dateOfBirth: null,
      placeOfBirth: '',
      occupationalGroup: '',
      occupation: '',
    },
    permissions: false,
    activeMemberships: [],
    availableMemberships: [],
    policies: noPolicies(),
    selectedPolicy: {
      name: '',
      startDate: new Date(),
      endDate: new Date(),
      number: '',
      details: '',
      contactList: [],
      productCode: '',
      productType: '',
      agencyCode: '',
      agencyName: '',
    },
    serviceRequests: [],
  }),
  ({ get, set }) => ({
    createServiceRequest: (request: IServiceRequest) =>
      set({ serviceRequests: [...get().serviceRequests, request] }),

    setAddressInformation: (city: string, district: string, detailedAddress: string) =>
      set({
        contactInformation: {
          ...get().contactInformation,
          address: { city, district, detailedAddress },
        },
      }),

    setContactInformation: (email: string, tel: string) =>
      set({ contactInformation: { ...get().contactInformation, email, tel } }),

    setProfilePicture: (imgSource: { uri?: string }, takenWithCam: boolean) =>
      set({ profilePicture: { imgSource, takenWithCam } }),

    setPersonalInformation: (
      dateOfBirth: Date | null,
      placeOfBirth: string,
      occupationalGroup: string,
      occupation: string,
    ) =>
      set({
        personalInformation: { dateOfBirth, placeOfBirth, occupationalGroup, occupation },
      }),

    setMemberships: (activeMemberships: Membership[], availableMemberships: Membership[]) => {
      sampleMemberships = { active: activeMemberships, available: availableMemberships };
      set({ activeMemberships, availableMemberships });
    },

    setPermissions: async (permissions: boolean) => {
      await seconds(1);
      set({ permissions: !permissions });
      return !permissions;
    },

    fetchActiveMemberships: async () => {
      await seconds(1);
      set({ activeMemberships: sampleMemberships.active });
      return sampleMemberships.active;
    },

    fetchAvailableMemberships: async () => {
      await seconds(1);
      set({ availableMemberships: sampleMemberships.available });
      return sampleMemberships.available;
    },

    fetchPolicy: async (policyNumber: string) => {
      const { detailedUserPolicies } = await import('./samples');
      await seconds(1);
      const selectedPolicy = detailedUserPolicies.find(({ number }) => number === policyNumber);
      if (selectedPolicy) set({ selectedPolicy });
      return selectedPolicy;
    },

    fetchPolicies: async () => {
      const { userPolicies } = await import('./samples');
      await seconds(2);
      const policies: SampleCustomer['policies'] = {
        ...noPolicies(),
        pet: { policyArr: [], policyTypes: {} },
      };
      for (const policy of userPolicies) {
        const group = policies[policy.productCode];
        if (!group) continue;
        group.policyArr.push(policy);
        group.policyTypes[policy.productType] = true;
      }
      set({ policies });
      return policies;
    },
  }),
);
