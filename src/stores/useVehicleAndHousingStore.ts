import { createStore } from './createStore';

export interface IPickedPhoto {
  uri: string;
  fileName?: string | null;
  type?: string;
}

interface DamageReport {
  /** The title of the chosen demand, such as "ÇEKİCİ TALEBİ". */
  demandType: string;
  damagePictures: IPickedPhoto[];
  damageDate: string;
  damageTime: string;
  expertiseDate: string;
  expertiseTime: string;
  disasterType: string;
  /** True for a service notification, false for a damage notice. */
  isMip: boolean;
  isReceipt: boolean;
  receiptPicture: { assets: IPickedPhoto[] } | '';
  receiptDate: string;
  receiptNo: number;
  /** Amounts are in Turkish lira. */
  receiptAmount: number;
  /** What the customer claims when he has no receipt. */
  demandAmount: number;
  selectedAutoService: { name: string; address: string; phone: string } | '';
}

/** The vehicle or housing damage being reported. */
export const useVehicleAndHousingStore = createStore(
  'useVehicleAndHousingStore',
  (): DamageReport => ({
    demandType: '',
    damagePictures: [],
    damageDate: '',
    damageTime: '',
    expertiseDate: '',
    expertiseTime: '',
    disasterType: '',
    isMip: false,
    isReceipt: false,
    receiptPicture: '',
    receiptDate: '',
    receiptNo: 0,
    receiptAmount: 0,
    demandAmount: 0,
    selectedAutoService: '',
  }),
);
