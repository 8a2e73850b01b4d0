import { createStore } from './createStore';
import type { IInstallmentOption } from './installment';

/** The address that belongs to a national address code. */
export interface IUavtAddressDetail {
  cityNameText: string;
  cityCode: string;
  districtNameText: string;
  districtCode: string;
  villageNameText: string;
  villageCode: string;
  quarterNameText: string;
  quarterCode: string;
  streetNameText: string;
  streetCode: string;
  outerDoorNum: string;
  buildingCode: string;
  innerDoorNum: string;
  siteAndApartmentName: string;
  townshipNameText: string;
}

interface HousingOrDaskChoice {
  insuranceType: '' | 'Housing' | 'DASK';
  /** "none" while the customer has not yet said whether he buys or renews. */
  processType: 'buy' | 'renewal' | 'none';
  /** The address found, with the code that it was found by. */
  uavtAddressDetail: (IUavtAddressDetail & { addressNum: string }) | null;
  /** How the earthquake insurance can be paid: it has no proposal that would carry these. */
  installmentValuesExceptProposal: IInstallmentOption[];
}

/** What the pages shared by housing and earthquake insurance work for. */
export const useHousingAndDaskStore = createStore(
  'useHousingAndDaskStore',
  (): HousingOrDaskChoice => ({
    insuranceType: '',
    processType: 'buy',
    uavtAddressDetail: null,
    installmentValuesExceptProposal: [],
  }),
  ({ reset }) => ({
    clearHousingDask: () =>
      reset('insuranceType', 'processType', 'installmentValuesExceptProposal'),
  }),
);
