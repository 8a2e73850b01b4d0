/*
 * Takes a home through proposal, change and renewal by way of the routes. describe builds a home
 * whose insured sums come from the back-end itself, and changeHome sends it again in the shape of
 * an update. The order of the changes matters, because an update has to name the latest revision,
 * which is found in the answer to the one before.
 */
import { ask, post, signIn } from './testClient.ts';

beforeEach(() => jest.spyOn(process.stdout, 'write').mockReturnValue(true));

const credentials = { tckn: '11111111110', phoneNumber: '5301111111' };

/** A flat without an earthquake insurance. */
const FLAT = '0607007268';

/**
 * Signs in first, because the proposal needs the contact number of a customer. The sums are asked
 * for the same 90 square metres that storeyArea states.
 */
async function describe() {
  const { externalContactNumber } = await signIn(credentials);
  const sums = (await ask('GET', '/house/get-estimated-gross-price/90')).body.data;
  return {
    externalContactNumber,
    uavtCode: FLAT,
    address: 'Bahçelievler Mah.',
    agencyCode: '10040',
    policyStartDate: '01-06-2030',
    storeyArea: 90,
    buildingSumInsured: sums.buildingSumInsured,
    goodSumInsured: sums.goodSumInsured,
    buildingConstructionYear: '2010',
    policyInsured: 'HASHOUSE',
    houseUsaged: false,
    thereAreHomeAccidentsAndOthers: false,
    thereAreLiftAndOthers: false,
  };
}

/** Asks for another price of the same proposal, as the app does. */
async function changeHome(
  { proposalNumber, revisionNumber }: { proposalNumber: string; revisionNumber: string },
  { storeyArea, externalContactNumber, ...home }: Awaited<ReturnType<typeof describe>>,
) {
  // An update is nested differently from a new proposal: the agency code moves to policyHeader,
  // the two flags stay at the top, and the rest goes into vdkAssetFire, where storeyArea is called
  // grossBuildingArea.
  const { thereAreHomeAccidentsAndOthers, thereAreLiftAndOthers, agencyCode, ...vdkAssetFire } =
    home;
  return ask('PUT', '/proposal/updateProposal', {
    vdkAssetFire: { ...vdkAssetFire, grossBuildingArea: storeyArea },
    externalContactNumber,
    numOfInstallment: '1',
    paymentCacheId: '',
    policyHeader: { agencyCode },
    proposalNumber,
    revisionNumber,
    thereAreHomeAccidentsAndOthers,
    thereAreLiftAndOthers,
  });
}

test('the price follows the home, and only the latest revision can be changed', async () => {
  const home = await describe();
  const first = (await post('/house/create-proposal', home)).body.data;
  expect(first).toMatchObject({ revisionNumber: '1', daskRequired: true });

  const asTenant = await changeHome(first, { ...home, policyInsured: 'RENTER' });
  expect(asTenant.body.proposalNumber).toBe(first.proposalNumber);
  expect(asTenant.body.grossPremiumTL).toBeLessThan(first.grossPremiumTl);
  expect(asTenant.body.daskPolicyStatus).toBe(false);

  // The first answer still carries revision 1, which the change to a tenant has outdated. The
  // tenant's answer has the newer revision, and going back to HASHOUSE with it restores the first
  // price, so the price depends on the home and not on the number of changes.
  expect((await changeHome(first, home)).status).toBe(400);
  expect((await changeHome(asTenant.body, home)).body.grossPremiumTL).toBe(first.grossPremiumTl);
});

test('a home without an address code that the register knows has no price', async () => {
  // The other fields are those of a home that gets a price, so the status 400 comes from the code.
  const home = { ...(await describe()), uavtCode: '9999999999' };
  expect((await post('/house/create-proposal', home)).status).toBe(400);
});

// The last column is the pattern for daskRenewalInfo: policy number, renewal 0, endorsement 00 and
// "false", joined by slashes, or nothing if no earthquake insurance is due.
test.each([
  ['a policy', credentials, '732', /^\d+\/0\/00\/false$/],
  ['a modular policy', { tckn: '22222222220', phoneNumber: '5302222222' }, '722', /^$/],
])(
  '%s that is due is renewed by one proposal, with its earthquake insurance if that is due, too',
  async (_, customer, product, dask) => {
    const { bearer } = await signIn(customer);
    const { body } = await post('/policy/getActivePolicies', { nationalId: customer.tckn }, bearer);
    const { policyNumber } = body.activePoliciesMap.RESIDENCE.find(
      ({ policyType }: { policyType: { extCode: string } }) => policyType.extCode === product,
    );
    const lookUp = (number: string) =>
      post(
        '/house/get-policy-info',
        {
          policyNumber: number,
          renewalNumber: '',
          endorsementNumber: '',
          revisionNumber: '',
          proposalNumber: '',
          tckn: customer.tckn,
          searchType: 'RENEWAL',
        },
        bearer,
      );
    const { proposalNumber, daskRenewalInfo } = (await lookUp(policyNumber)).body;
    expect(daskRenewalInfo).toMatch(dask);
    expect(proposalNumber).toBeTruthy();
    // Looking up the same policy again must return the proposal that exists, not make a second
    // one.
    expect((await lookUp(policyNumber)).body.proposalNumber).toBe(proposalNumber);
    expect((await lookUp('123')).status).toBe(400);
  },
);
