import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';
import { getPolicyAssetDetailsObject, isValidPolicyDetails } from './vehicleRecord';

const code = { extCode: '7', value: 'COROLLA' };
const technical = {
  mainModel: code,
  mainVehicleType: code,
  make: code,
  model: code,
  vehicleType: code,
  purposeOfUsage: null,
  ownershipDocumentDate: '01-02-2020',
  standingPassengers: false,
  transportationFlag: false,
  vehicleAmount: 900_000,
};
const vehicle = { modelYear: 2020, motorNumber: 'M1', vinNumber: 'V1' };

const answer = (change: IPolicyAssetDetailsResponse = {}): IPolicyAssetDetailsResponse => ({
  referencePolicy: null,
  vehicleDetails: vehicle,
  vehicleTechnicalDetails: technical,
  vehicleRegistryDetails: null,
  ...change,
});

test.each<[string, IPolicyAssetDetailsResponse, boolean]>([
  ['all but its use', {}, true],
  [
    'names without text',
    { vehicleTechnicalDetails: { ...technical, make: { extCode: '', value: '' } } },
    true,
  ],
  ['no model', { vehicleTechnicalDetails: { ...technical, model: null } }, false],
  ['no year', { vehicleDetails: { ...vehicle, modelYear: 0 } }, false],
  ['no engine number', { vehicleDetails: { ...vehicle, motorNumber: '' } }, false],
  ['no day of registration', { vehicleRegistryDetails: { registrationDate: '' } }, false],
  ['nothing', { vehicleDetails: null, vehicleTechnicalDetails: null }, false],
])('a vehicle of which the registries know %s', (_, change, isComplete) => {
  expect(isValidPolicyDetails(answer(change))).toBe(isComplete);
});

test('the registry tells the day of registration, and the last policy where there is none', () => {
  const vehicleRegistryDetails = { registrationDate: '22/11/2021' };
  expect(getPolicyAssetDetailsObject(answer({ vehicleRegistryDetails }))).toMatchObject({
    ownershipDocumentDate: '22/11/2021',
  });
  expect(getPolicyAssetDetailsObject(answer())).toMatchObject({
    ownershipDocumentDate: '01-02-2020',
    purposeOfUsage: { extCode: '', value: '' },
    modelYear: 2020,
  });
});
