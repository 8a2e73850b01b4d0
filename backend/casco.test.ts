/*
 * Checks the casco price by its direction, not its amount: one thing changes in a fixed request,
 * and the premium has to rise or fall. The score test uses the same request, where a wrong code
 * must leave the price alone and the right one must lower it. A confirmed score stays with the
 * customer, so each test takes its base price anew.
 */
import { can, mehmet } from './data/customers.ts';
import { today } from './data/dates.ts';
import { post } from './testClient.ts';

beforeEach(() => jest.spyOn(process.stdout, 'write').mockReturnValue(true));

const references = {
  makeVORef: '138',
  mainVehicleTypeVORef: '01',
  vehicleTypeVORef: '1000017',
  mainModelVORef: '13801',
  modelVORef: '1380101',
};

/**
 * Sends a complete request for a three-year-old car. The change is spread last so that it replaces
 * the default: { packageType: 5 } overrides the 2.
 */
async function priceWith(change: object): Promise<number> {
  const { body } = await post('/vehicle/casco/createProposal', {
    ...references,
    externalContactNumber: mehmet.record.externalContactNumber,
    purposeofUsageVORef: '1000001',
    modelYear: today().year() - 3,
    motorNumber: 'M1',
    vinNumber: 'V1',
    ownershipDocumentDate: '04-05-2023',
    plateCityCode: '34',
    plateNumber: 'YK',
    transportationFlag: false,
    standingPassanger: false,
    vehicleAmount: 1_000_000,
    packageType: 2,
    glassDamageCoverAdded: false,
    increasedFinancalResponsibilityCoverAdded: false,
    ...change,
  });
  return body.grossPremiumTl;
}

const noClaims = {
  agencyCode: '',
  currentBm: '6',
  previousBm: '5',
  delaySurcharge: '0',
  percentageOfSurcharge: '-30',
  policyEndDate: '01-01-2027',
  policyNumber: 'P1',
  renewalNumber: '0',
  subAgencyCode: '',
  insuranceCompanyCode: '045',
};

test.each([
  ['the value', { vehicleAmount: 1_100_000 }, 1],
  ['the age', { modelYear: today().year() - 8 }, 1],
  ['glass', { glassDamageCoverAdded: true }, 1],
  ['liability', { increasedFinancalResponsibilityCoverAdded: true }, 1],
  ['the package', { packageType: 5 }, -1],
  ['an old policy', { referencePolicy: noClaims }, -1],
])('%s of a car shows in the price', async (_, change, direction) => {
  const price = await priceWith({});
  // A difference of 250 becomes 1 and one of -250 becomes -1. A price that doesn't move gives 0
  // and fails as well.
  expect(Math.sign((await priceWith(change)) - price)).toBe(direction);
});

/**
 * This request spells the usage field purposeOfUsageVORef, the proposal above purposeofUsageVORef.
 */
const askBureau = (customer: typeof can, code: object) =>
  post('/vehicle/getKKBFindeksScore', {
    ...references,
    externalContactNumber: customer.record.externalContactNumber,
    purposeOfUsageVORef: '1000001',
    policyTypeExtCode: '701',
    productType: '1000032',
    ...code,
  });

test('a score that was confirmed by its code makes the casco cheaper', async () => {
  // Mode 1 opens a query and returns its requestId, which mode 3 confirms with a code.
  const { requestId } = (await askBureau(mehmet, { mode: 1 })).body;
  const price = await priceWith({});
  const wrong = await askBureau(mehmet, { mode: 3, requestId, pinVerify: '111111' });
  expect(wrong.body.exceptionCode).toBe('GD61349038');
  expect(await priceWith({})).toBe(price);

  // The same requestId is used again, so a wrong code must not close the query.
  await askBureau(mehmet, { mode: 3, requestId, pinVerify: '123456' });
  expect(await priceWith({})).toBeLessThan(price);
});

test('the credit bureau sends no code to a phone that was never verified', async () => {
  // An empty body means that no requestId was given out, so there is nothing to confirm.
  expect((await askBureau(can, { mode: 1 })).body).toEqual({});
});
