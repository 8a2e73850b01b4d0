import type { IPolicyAssetDetailsResponse } from '../services/vehicle';

/** A car of which the registries know all that a proposal needs. It has had no policy yet. */
export const knownCar = {
  vehicleDetails: { modelYear: 2021, motorNumber: 'M1', vinNumber: 'V1' },
  vehicleTechnicalDetails: {
    mainModel: { extCode: '13801', value: 'COROLLA' },
    mainVehicleType: { extCode: '01', value: 'OTOMOBİL' },
    make: { extCode: '138', value: 'TOYOTA' },
    model: { extCode: '1380101', value: '1.5 VISION' },
    vehicleType: { extCode: '1000017', value: 'HUSUSİ OTOMOBİL' },
    ownershipDocumentDate: '01-02-2020',
    transportationFlag: false,
  },
  vehicleRegistryDetails: { registrationDate: '22/11/2021' },
} satisfies IPolicyAssetDetailsResponse;
