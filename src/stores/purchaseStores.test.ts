/*
 * Checks that the actions of four purchase stores change what they should and leave the rest
 * alone. Every test works on the stores of noArea, and each takes a different store, so none sees
 * what another has written. What in(noArea) returns is read again after the actions, since the
 * object taken before them may still show the old values.
 */
import { noArea } from './areas';
import { useTempCascoStore } from './useTempCascoStore';
import { useTempPetStore } from './useTempPetStore';
import { useTempPhoneStore } from './useTempPhoneStore';
import { type ITravelProposal, useTempTravelStore } from './useTempTravelStore';

// The first call sets all the fields; the two setters after it must merge into them. City 34
// becomes 06 and VLM1 becomes VLM2, while the licence code and number stay.
test('a corrected plate leaves the rest of what identifies the vehicle', () => {
  const { setProcessTypeInfo, setCityCode, setPlate } = useTempCascoStore.in(noArea);
  const registration = { licenseCode: 'AB', licenseNumber: '123456' };
  setProcessTypeInfo({ processType: 'Plakam Var', cityCode: '34', plate: 'VLM1', ...registration });
  setCityCode('06');
  setPlate('VLM2');

  expect(useTempCascoStore.in(noArea).processTypeInfo).toEqual({
    processType: 'Plakam Var',
    cityCode: '06',
    plate: 'VLM2',
    ...registration,
  });
});

test('a sign-out empties the pet, but not the proposal made for it', () => {
  const store = useTempPetStore.in(noArea);
  store.setPetCard(true);
  store.setPetDetails({ ...store.petDetails, petName: 'Boncuk' });
  store.setProposalNumber('4411');
  store.setProcessType('RENEWAL_POLICY');
  store.clearPetObject();

  expect(useTempPetStore.in(noArea)).toMatchObject({
    hasPetCard: false,
    petDetails: { petName: '' },
    proposalNumber: '4411',
    processType: 'RENEWAL_POLICY',
  });
});

// The same agency goes into both fields, so the result shows that clearing treats them
// differently: dorvanAgency stays, currentAgency is emptied.
test("a sign-out empties the phone, but not the customer's agency and plan", () => {
  const store = useTempPhoneStore.in(noArea);
  const agency = { extCode: '10555', value: 'Deniz Sigorta' };
  store.setDorvanAgency(agency);
  store.setCurrentAgency(agency);
  store.setSelectedPlan(12);
  store.clearPhoneObject();

  expect(useTempPhoneStore.in(noArea)).toMatchObject({
    dorvanAgency: agency,
    currentAgency: { extCode: '' },
    selectedPlan: 12,
  });
});

test('each travel instalment carries the premium of its own package as its total', () => {
  // The total starts as the text 'null', not as null, and grossPremium is 10 in every offer, so a
  // total taken from the wrong field would show.
  const offer = (grossPremiumTl: number, instalments: string[]): ITravelProposal => ({
    proposalNumber: '1',
    revisionNumber: '00',
    grossPremium: 10,
    grossPremiumTl,
    paymentCacheId: 'cache',
    covers: [],
    availableInstallments: instalments.map((detailValue) => ({
      detailValue,
      value: detailValue,
      extCode: '2000389',
      mainDescriptionExtCode: 'null',
    })),
  });
  useTempTravelStore
    .in(noArea)
    .setProposals([offer(250.75, ['1', '2']), offer(980, ['1']), offer(5, [])]);

  const totals = useTempTravelStore
    .in(noArea)
    .proposals.map((proposal) =>
      proposal.availableInstallments.map((option) => option.mainDescriptionExtCode),
    );
  // Numbers become plain text: 250.75 goes to both instalments of the first offer, 980 gets no
  // decimals, and an offer without instalments keeps its empty list.
  expect(totals).toEqual([['250.75', '250.75'], ['980'], []]);
});
