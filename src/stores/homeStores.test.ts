/*
 * Checks the stores behind a home purchase: how answers from the forms become the fields of a
 * quote, and what each clearing action puts back or keeps. The stores are used outside any screen,
 * through `in(noArea)`, and hold their state from one test to the next.
 */
import { noArea } from './areas';
import { useDaskStore } from './useDaskStore';
import { useHousingAndDaskStore } from './useHousingAndDaskStore';
import { useHousingStore } from './useHousingStore';

/**
 * Reads the state anew on each call, since a setter puts a new state in place of the old.
 */
const quote = () => useHousingStore.in(noArea).residanceCalculatePremium;

beforeEach(() => useHousingStore.in(noArea).clearHousing());

// The insured role comes as a position or as the code itself: 0, 1 and 2 become HASHOUSE, RENTER
// and RENTINGMYHOUSE. Usage 1 gives true, but for the mortgage it is 0 that gives true.
test.each([
  { insured: 0, usage: 0, mortgage: 0, quoted: ['HASHOUSE', false, true] },
  { insured: 1, usage: 0, mortgage: 1, quoted: ['RENTER', false, false] },
  { insured: 2, usage: 1, mortgage: 1, quoted: ['RENTINGMYHOUSE', true, false] },
  { insured: 'RENTER', usage: 1, mortgage: 0, quoted: ['RENTER', true, true] },
  { insured: 'RENTINGMYHOUSE', usage: 0, mortgage: 1, quoted: ['RENTINGMYHOUSE', false, false] },
])('answers $insured, $usage, $mortgage about the home', ({ insured, usage, mortgage, quoted }) => {
  useHousingStore.in(noArea).setHouseInformationForHousing(insured, usage, mortgage);

  const { policyInsured, houseUsaged, mortgageFlag } = quote();
  expect([policyInsured, houseUsaged, mortgageFlag]).toEqual(quoted);
});

test.each([
  ['Yeni Konut poliçesi yapmak istiyorum', 'POLICY'],
  ['Konut poliçemi yenilemek istiyorum', 'RENEWAL'],
])('"%s" looks for a %s and keeps the policy named before', (answer, searchType) => {
  const { setRenewalPolicyHousing, setGeneralInformationForHousing } = useHousingStore.in(noArea);
  // Set first, to show that the general answers add to `policyInfo` without dropping the number.
  setRenewalPolicyHousing('778899');
  // The area arrives as the text shown, '120 m²', and is stored as the number 120.
  setGeneralInformationForHousing('120 m²', true, '5001', '10000000146', answer);

  expect(quote()).toMatchObject({
    storeyArea: 120,
    marketingAuth: true,
    externalContactNumber: '5001',
    policyInfo: { policyNumber: '778899', tckn: '10000000146', searchType },
  });
});

test('a new housing purchase starts without what an old policy or proposal brought', () => {
  const store = useHousingStore.in(noArea);
  store.setAddress('Lale Sokak 5');
  // This field is not in the initial premium, so it goes only if the clearing replaces the whole
  // record.
  store.setResidanceCalculatePremium({ ...quote(), bondedExternalContactNumber: '77' });
  store.setProposalResponse({ ...store.proposal, proposalNumber: 'P1' });
  store.setDaskRequired(true);
  store.clearHousing();

  // Read again, because `store` is still the state from before the changes.
  const { proposal, daskRequired } = useHousingStore.in(noArea);
  expect(quote().address).toBe('');
  expect(quote()).not.toHaveProperty('bondedExternalContactNumber');
  expect(proposal.proposalNumber).toBe('');
  expect(daskRequired).toBe(false);
});

test('a cleared earthquake application keeps the priced premium and the role of the holder', () => {
  const store = useDaskStore.in(noArea);
  store.setUavtCode('1234567890');
  store.setConstrationFloor('4');
  store.setInsurantRoleText('Malik');
  store.setPaymentCacheId('cache-1');
  store.clearDask();

  expect(useDaskStore.in(noArea)).toMatchObject({
    uavtCode: '',
    constractionFloor: '',
    insurantRoleText: 'Malik',
    paymentCacheId: 'cache-1',
  });
});

test('a cleared choice of product keeps the address that was found', () => {
  const store = useHousingAndDaskStore.in(noArea);
  // Only two fields of an address, which the `any` from `JSON.parse` allows.
  const address = JSON.parse('{"cityNameText":"İzmir","addressNum":"1234567890"}');
  store.setUavtAddressDetail(address);
  store.setInsuranceType('DASK');
  store.setProcessType('renewal');
  store.clearHousingDask();

  // The process type goes back to 'buy', its initial value, and not to an empty text.
  expect(useHousingAndDaskStore.in(noArea)).toMatchObject({
    insuranceType: '',
    processType: 'buy',
    uavtAddressDetail: address,
  });
});
