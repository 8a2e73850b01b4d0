/*
 * Compares the bodies that the request builders make with plain objects written out by hand. The
 * expected bodies are layered: the references are shared, the vehicle adds to them, and the
 * proposals add to the vehicle, while the score starts from the references again. The builders
 * read the temporary store and the contact, so both are filled before each case.
 */
import { useContact, useTempCascoStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { emptyPolicyAssetDetails, emptyReferencePolicy } from '../../stores/vehicle';
import { coverRequest, noClaimsRecord, proposalRequest, scoreRequest } from './cascoRequests';

/**
 * The date is written with slashes here and expected with dashes in the requests: 04/05/2023
 * becomes 04-05-2023.
 */
const corolla = {
  ...emptyPolicyAssetDetails(),
  make: { extCode: '138', value: 'TOYOTA' },
  mainVehicleType: { extCode: '01', value: 'OTOMOBİL' },
  vehicleType: { extCode: '1000017', value: 'HUSUSİ OTOMOBİL' },
  mainModel: { extCode: '13801', value: 'COROLLA' },
  model: { extCode: '1380101', value: '1.5 VISION' },
  modelYear: 2023,
  motorNumber: 'M1',
  vinNumber: 'V1',
  ownershipDocumentDate: '04/05/2023',
};
const rented = { ...corolla, purposeOfUsage: { extCode: '1000002', value: 'KİRALIK' } };
/**
 * The null has to survive: the record is sent back as it was received, not rebuilt from known
 * fields.
 */
const asItCame = { policyNumber: 'P1', currentBm: 6, previousBm: null };
/**
 * The policy number must not be empty, or noClaimsRecord answers an empty object.
 */
const oldPolicy = { ...emptyReferencePolicy(), policyNumber: 'P1', asItCame };

const references = {
  externalContactNumber: '5001',
  makeVORef: '138',
  mainVehicleTypeVORef: '01',
  vehicleTypeVORef: '1000017',
  mainModelVORef: '13801',
  modelVORef: '1380101',
};
const vehicle = {
  ...references,
  purposeofUsageVORef: '1000001',
  modelYear: 2023,
  motorNumber: 'M1',
  vinNumber: 'V1',
  ownershipDocumentDate: '04-05-2023',
  plateCityCode: '34',
  plateNumber: 'YK',
  transportationFlag: false,
};
const proposals = {
  ...vehicle,
  packageType: 0,
  vehicleAmount: 900_000,
  standingPassanger: false,
  glassDamageCoverAdded: false,
  increasedFinancalResponsibilityCoverAdded: false,
};
/**
 * The purpose is spelled with a capital "Of" here and with a small one in the vehicle.
 */
const score = {
  ...references,
  purposeOfUsageVORef: '1000001',
  policyTypeExtCode: '701',
  productType: '1000032',
  mode: 1,
};

// Clearing comes first, so that the values set after it stay and no old policy is left from
// another case.
beforeEach(() => {
  useContact.setState({ externalContactNumber: '5001' });
  const store = useTempCascoStore.in(noArea);
  store.clearCascoObject();
  store.setVehicleAmount(900_000);
  store.setCityCode('34');
  store.setPlate('YK');
});

/** With the insurer's own spelling of each name. */
test.each([
  [
    'proposals',
    () => proposalRequest(noArea, corolla, { packageType: 0, ...noClaimsRecord(noArea) }),
    proposals,
  ],
  [
    'a package with glass',
    () => proposalRequest(noArea, corolla, { packageType: 2, glassDamageCoverAdded: true }),
    { ...proposals, packageType: 2, glassDamageCoverAdded: true },
  ],
  [
    'proposals for a rented car',
    () => proposalRequest(noArea, rented, { packageType: 0 }),
    { ...proposals, purposeofUsageVORef: '1000002' },
  ],
  [
    'the covers',
    () => coverRequest(noArea, corolla, '746'),
    { ...vehicle, standingPassengers: false, policyType: '746' },
  ],
  ['a code of the credit bureau', () => scoreRequest(noArea, corolla), score],
  [
    'the score',
    () => scoreRequest(noArea, rented, { requestId: 'R1', pinVerify: '123456' }),
    { ...score, purposeOfUsageVORef: '1000002', mode: 3, requestId: 'R1', pinVerify: '123456' },
  ],
])('asks for %s', (_, request, body) => {
  // The table holds functions because it is built before beforeEach has filled the stores. The
  // round trip through JSON drops undefined keys, which toStrictEqual would otherwise count as a
  // difference.
  expect(JSON.parse(JSON.stringify(request()))).toStrictEqual(body);
});

test('a no-claims record goes back to the insurer whole', () => {
  useTempCascoStore.in(noArea).setOldCascoReference(oldPolicy);
  expect(noClaimsRecord(noArea)).toEqual({ referencePolicy: asItCame });
});
