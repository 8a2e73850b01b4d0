import { settings } from '../settings';
import type { ProductRecord } from './record';

/** Tells what the earthquake insurance covers. */
export const daskCoversPage = `${settings.sites.daskPool}/tr/teminat-ve-kapsami`;

/** The compulsory earthquake insurance. */
export const dask: ProductRecord = {
  name: 'DASK',
  value: 'ZORUNLU DEPREM SİGORTASI',
  description: 'Deprem durumunda evinizin zarar görmesi durumuna karşı güvence sağlar.',
  extCode: 800,
  group: 'RESIDENCE',
  picture: require('../assets/imgs/products/dask.png'),
  policyTypes: { repriced: [], withDebtPayment: [800] },
  openOffers: 'housing',
  purchase: { screen: 'DaskNavigator' },
  link: { word: 'dask' },
  notification: 'dask-sales',
  debtLink: { word: 'dask', policyTypes: [800] },
  insuranceType: 'DASK',
  attribution: 'buyDask',
  renewal: { policyTypes: [800], title: 'DASK, YENİLEME', picture: 'residenceRenewal' },
  priceLine: 'DASK',
  informationForm: daskCoversPage,
};
