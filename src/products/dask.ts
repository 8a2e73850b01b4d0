import { settings } from '../settings';
import type { ProductRecord } from './record';

/** Tells what the earthquake insurance covers. */
export const daskCoversPage = `${settings.sites.daskPool}/tr/teminat-ve-kapsami`;

/** The compulsory earthquake insurance. */
export const dask: ProductRecord = {
  extCode: 800,
  policyTypes: { withDebtPayment: [800] },
  purchase: { screen: 'DaskNavigator' },
  insuranceType: 'DASK',
  attribution: 'buyDask',
  renewal: { policyTypes: [800], title: 'DASK, YENİLEME', picture: 'residenceRenewal' },
  priceLine: 'DASK',
  informationForm: daskCoversPage,
};
