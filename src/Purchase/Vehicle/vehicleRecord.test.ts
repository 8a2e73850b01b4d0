/*
 * Checks when the registries' answer is complete enough for a proposal, and how it becomes the
 * purchase's vehicle record. Both depend on the same choice of registration date, so the cases
 * vary one part of a known car at a time.
 */
import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';
import { knownCar } from '../../testing/knownCar';
import { getPolicyAssetDetailsObject, isValidPolicyDetails } from './vehicleRecord';

const technical = knownCar.vehicleTechnicalDetails;
const vehicle = { ...knownCar.vehicleDetails, modelYear: 2020 };

/**
 * The change replaces whole top-level parts and is not merged into them, so a case must spread the
 * technical or vehicle details it wants to keep.
 */
const answer = (
  change: Partial<IPolicyAssetDetailsResponse> = {},
): IPolicyAssetDetailsResponse => ({
  vehicleDetails: vehicle,
  vehicleTechnicalDetails: technical,
  ...change,
});

// A reference counts as known when the object is there, even with empty texts. An empty registry
// date makes the vehicle incomplete, although the technical details have a date.
test.each<[string, Partial<IPolicyAssetDetailsResponse>, boolean]>([
  ['all but its use', {}, true],
  [
    'names without text',
    { vehicleTechnicalDetails: { ...technical, make: { extCode: '', value: '' } } },
    true,
  ],
  ['no model', { vehicleTechnicalDetails: { ...technical, model: undefined } }, false],
  ['no year', { vehicleDetails: { ...vehicle, modelYear: 0 } }, false],
  ['no engine number', { vehicleDetails: { ...vehicle, motorNumber: '' } }, false],
  ['no day of registration', { vehicleRegistryDetails: { registrationDate: '' } }, false],
])('a vehicle of which the registries know %s', (_, change, isComplete) => {
  expect(isValidPolicyDetails(answer(change))).toBe(isComplete);
});

test('the registry tells the day of registration, and the last policy where there is none', () => {
  const vehicleRegistryDetails = { registrationDate: '22-11-2021' };
  expect(getPolicyAssetDetailsObject(answer({ vehicleRegistryDetails }))).toMatchObject({
    ownershipDocumentDate: '22-11-2021',
  });
  // Without registry details the date comes from the technical details of the known car.
  expect(getPolicyAssetDetailsObject(answer())).toMatchObject({
    ownershipDocumentDate: '01-02-2020',
    purposeOfUsage: { extCode: '', value: '' },
    modelYear: 2020,
  });
});
