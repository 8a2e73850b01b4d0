/*
 * Checks how the price of a home is asked for and kept, from the sums over the covers to the
 * choice of an agency. The screens run on a faked network and share one housing store, so the
 * tests set up a home there, press through a screen and then look at the requests, the store and
 * the page in front. The recurring rule is that a price belongs to the home it was asked for: a
 * change makes it stale, and a refusal leaves things as they were.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import type { HousingRoutes } from '../../navigation/routes/housing';
import {
  type IHousingQuote,
  noPolicy,
  useAgency,
  useHousingAndDaskStore,
  useHousingStore,
  usePolicies,
  useSelectedPolicy,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { sampleOffer } from '../../testing/sampleAnswers';
import { CalculateBonus } from './CalculateBonus';
import { Guarantees } from './Guarantees';
import { ProcessChannelNew } from './ProcessChannel';
import { HousingAdditionalGuarentees } from './unopened/HousingAdditionalGuarentees';

// A plain view is enough, since the test fires 'change' on it by hand.
jest.mock('../../platform/slider', () => ({ Slider: jest.requireActual('react-native').View }));

const CREATE = '/house/create-proposal';
const UPDATE = '/proposal/updateProposal';
const RULES = '/policy/getAgentRules';

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
const pageInFront = () => navigationRef.getCurrentRoute()?.name;
/**
 * Looks into the store at each call, so an expectation sees the state after the last step and not
 * one kept from before.
 */
const purchase = () => useHousingStore.in(noArea);
const home = () => purchase().residanceCalculatePremium;

/**
 * The two paths answer in different shapes: a creation wraps its offer in data and writes
 * grossPremiumTl, while an update is flat and writes grossPremiumTL.
 */
const created = {
  data: { ...sampleOffer, proposalNumber: 'P1', grossPremiumTl: 2400.5 },
};
const updated = (revisionNumber: number, grossPremiumTL = 2600) => ({
  proposalNumber: 'P1',
  revisionNumber,
  paymentCacheId: 'K2',
  grossPremium: grossPremiumTL,
  grossPremiumTL,
});
/**
 * Makes a new response at each call, because the body of a response can be read just once.
 */
const refused = () => Response.json({ exceptionMsg: 'Hata' }, { status: 400 });

const open = (name: keyof HousingRoutes, params?: object) =>
  openScreens(
    { CalculateBonus, Guarantees, HousingAdditionalGuarentees, ProcessChannelNew },
    {
      routes: [{ name: 'AddressInfo' }, { name, params }],
      leadsTo: ['AddressInfo', 'RenewalPolicyInfo'],
    },
  );

const changeHome = (change: Partial<IHousingQuote>) => purchase().setInQuote(change);

beforeEach(() => {
  // Clearing comes first, or it would take away the home that is entered below. With no proposal
  // left, the next price is a creation.
  purchase().clearHousing();
  useHousingAndDaskStore.in(noArea).setProcessType('buy');
  changeHome({
    uavtCode: '1000000001',
    policyInsured: 'HASHOUSE',
    minBuildingSumInsured: 1_000_000,
    buildingSumInsured: 1_450_000,
    maxBuildingSumInsured: 2_500_000,
    minGoodSumInsured: 100_000,
    goodSumInsured: 350_000,
    maxGoodSumInsured: 900_000,
  });
});

test('the first price makes a proposal, and the next ones change it as it stands by then', async () => {
  const sent = fakeNetwork({ [CREATE]: created, [UPDATE]: updated(4) });
  await open('CalculateBonus');
  await press('Primi Hesapla');
  // The arrays must also be equally long, so this proves that exactly one request was sent.
  expect(sent).toMatchObject([{ path: CREATE, body: { uavtCode: '1000000001' } }]);
  expect(screen.getByText('2400.5 ₺')).toBeOnTheScreen();

  await user.press(screen.getByRole('checkbox'));
  // The new sum lies between the 1,000,000 and 2,500,000 of the setup. Moving it makes the price
  // of 2400.5 stale, so the page asks for a new one and 'Devam' leads nowhere.
  await fireEvent(screen.getByTestId(/buildingSumSlider/), 'change', 1_500_000);
  expect(screen.getByText(/prim hesaplama işlemi tekrarlanmalıdır/)).toBeOnTheScreen();
  await press('Devam');
  expect(pageInFront()).toBe('CalculateBonus');
  expect(screen.getByText('Lütfen priminizi hesaplayınız.')).toBeOnTheScreen();

  // The payment screen and the choice of an agency price it under a revision of their own.
  await act(async () => purchase().setRevisionNumberForRenewal('3'));
  await press('Primi Hesapla');
  // The revision has to come from the store at the moment of the press; one remembered from the
  // first answer would not be '3'.
  expect(sent[1]).toMatchObject({
    path: UPDATE,
    body: {
      proposalNumber: 'P1',
      revisionNumber: '3',
      vdkAssetFire: { buildingSumInsured: 1_500_000 },
    },
  });
  await press('Devam');
  expect(pageInFront()).toBe('Guarantees');
});

// The sums follow from who lives there: a tenant insures no building, and an owner who lets the
// home insures no contents. The const assertion keeps the kinds as literals, which the type of the
// quote asks for.
test.each([
  ['HASHOUSE', true, true],
  ['RENTER', false, true],
  ['RENTINGMYHOUSE', true, false],
] as const)('%s: building %s, contents %s', async (policyInsured, hasBuilding, hasContents) => {
  changeHome({ policyInsured });
  await open('CalculateBonus');
  // queryByText gives null for an absent text where getByText would throw, so both outcomes can be
  // compared.
  expect(screen.queryByText('Bina bedelinizi seçiniz') !== null).toBe(hasBuilding);
  expect(screen.queryByText('Eşya bedelinizi seçiniz') !== null).toBe(hasContents);
});

describe('a price that comes when the customer has gone on to another home', () => {
  // Asks for a price and holds the answer back, so that a test can change the home in between. The
  // function it returns delivers the answer and lets the screen settle.
  const priceSlowly = async (path: string, answer: object) => {
    let send = (_: object) => {};
    // The promise runs its callback at once, so send is the real one before the button is pressed.
    fakeNetwork({ [path]: new Promise((resolve) => (send = resolve)) });
    await open('CalculateBonus');
    await press('Primi Hesapla');
    return () => act(async () => send(answer));
  };

  test('does not make the old proposal that of the new home', async () => {
    const answer = await priceSlowly(CREATE, created);
    // Another address code makes it another home while the price of the first is still on its way.
    await act(async () => changeHome({ uavtCode: '2000000002' }));
    await answer();
    // The late answer must show up neither in the store nor on the screen.
    expect(purchase().proposalNumberForRenewal).toBe('');
    expect(purchase().proposal.proposalNumber).toBe('');
    expect(screen.getByText('- ₺')).toBeOnTheScreen();
  });

  test('still tells under which revision the next one is to be asked for', async () => {
    // With a proposal number in the store the price goes out as an update.
    useHousingStore.setIn(noArea, {
      proposalNumberForRenewal: '17',
      revisionNumberForRenewal: '1',
    });
    // The insurer does not always write a number in the same way.
    const answer = await priceSlowly(UPDATE, { ...updated(2), proposalNumber: 17 });
    await act(async () => changeHome({ houseUsaged: true }));
    await answer();
    // Just the revision is taken over, for without it the next update would name an outdated one.
    // The offer itself stays empty, as it was made for the home before the change. To get here,
    // the number 17 has to count as the text '17'.
    expect(purchase().revisionNumberForRenewal).toBe(2);
    expect(purchase().proposal.proposalNumber).toBe('');
  });
});

test('an earthquake insurance that is to be renewed comes first, whatever the answer says', async () => {
  changeHome({ daskRenewalInfo: '77/1/0/false' });
  fakeNetwork({ [CREATE]: created });
  await open('CalculateBonus');
  await press('Primi Hesapla');
  expect(purchase().daskRequired).toBe(true);
});

describe('from the covers', () => {
  // The expected agency is the first six digits of this number: '1101130001' becomes '110113'.
  const renewed = { ...noPolicy(), policyNumber: '55', agentNumber: '1101130001' };

  // The home renews policy 55 in all rows; the number is that of the opened policy. In the first
  // row the two agree, in the second the agency must be found among the active policies, and in
  // the third there is nowhere to take it from.
  test.each([
    ['the policy that is renewed', '55', [], '110113'],
    ['the same, when it is not the one that was opened', '56', [renewed], '110113'],
    ['no other policy', '56', [], undefined],
  ])('a renewal asks for the rules with the agency of %s', async (_, number, inForce, agency) => {
    usePolicies.getState().setActivePolicies({ RESIDENCE: inForce });
    useHousingAndDaskStore.in(noArea).setProcessType('renewal');
    changeHome({ policyInfo: { ...home().policyInfo, policyNumber: '55' } });
    useSelectedPolicy.in(noArea).setPolicy({ ...renewed, policyNumber: number });
    const sent = fakeNetwork({ [RULES]: { showAgentScreen: false } });
    await open('Guarantees');
    await press('Devam');
    await waitFor(() => expect(pageInFront()).toBe('RenewalPolicyInfo'));
    // toEqual treats undefined like an absent key, so the last row expects a request without an
    // agency.
    expect(sent[0]?.body).toEqual({
      policyTypeExtCode: '0',
      proposalType: 'RENEWAL',
      tckn: '',
      policyAgentCode: agency,
    });
  });

  test.each([
    ['that allow no choice', { showAgentScreen: false }],
    ['that do not come', refused()],
  ])('rules %s lead to the offer of the app itself', async (_, answer) => {
    fakeNetwork({ [RULES]: answer });
    await open('Guarantees');
    await press('Devam');
    await waitFor(() => expect(pageInFront()).toBe('RenewalPolicyInfo'));
    // The chosen agency and the one in the quote are kept in different stores and have to agree.
    expect(useAgency.in(noArea).selectedAgency.agencyNumber).toBe('10040');
    expect(home().agencyCode).toBe('10040');
  });
});

test('only another agency than the last has the home priced anew', async () => {
  // An existing proposal, so a new price would be an update and not a creation.
  useHousingStore.setIn(noArea, { proposalNumberForRenewal: 'P1', revisionNumberForRenewal: '1' });
  // Kept in a variable because the answer is exchanged halfway through the test.
  const backEnd: Record<string, unknown> = { [UPDATE]: refused() };
  const sent = fakeNetwork(backEnd);
  await open('ProcessChannelNew', {
    agentRules: {
      showAgentScreen: true,
      agentSelectionOptions: ['internet', 'current-agent'],
      agentCode: 'internet',
      existingAgents: { 110113: 'Moda Sigorta' },
    },
  });
  await press('Devam');
  // Staying with the agency that is already chosen goes on without a request.
  expect([pageInFront(), sent]).toEqual(['RenewalPolicyInfo', []]);

  await act(async () => navigationRef.goBack());
  await press('Mevcut Acente');
  await press('Devam');
  // The refused price keeps the customer on the page, and the quote keeps its former agency, so
  // the same press can be tried again.
  expect(pageInFront()).toBe('ProcessChannelNew');
  expect(home().agencyCode).toBe('10040');

  backEnd[UPDATE] = updated(2);
  await press('Devam');
  expect(pageInFront()).toBe('RenewalPolicyInfo');
  // The request already names the new agency, while the quote takes it over once the price has
  // come.
  expect(sent.at(-1)?.body).toMatchObject({ policyHeader: { agencyCode: '110113' } });
  expect(home().agencyCode).toBe('110113');
});

test('the boxes of added covers show what the price holds', async () => {
  const backEnd: Record<string, unknown> = { [CREATE]: refused() };
  const sent = fakeNetwork(backEnd);
  // The first cover is for things that the owner of an empty home does not have there.
  changeHome({ policyInsured: 'RENTINGMYHOUSE' });
  await open('HousingAdditionalGuarentees');
  // Finding it by role requires that there is exactly one checkbox, which also proves that the
  // first cover is hidden for this home.
  const equipment = screen.getByRole('checkbox');
  await user.press(equipment);
  // The price was refused, so it does not hold the cover and the box must not claim that it does.
  expect(equipment).not.toBeChecked();

  backEnd[CREATE] = created;
  await user.press(equipment);
  expect(equipment).toBeChecked();
  // The second request, since the refused one is also in the list. It is a creation again, as the
  // refusal left no proposal behind.
  expect(sent[1]?.body).toMatchObject({
    thereAreHomeAccidentsAndOthers: false,
    thereAreLiftAndOthers: true,
  });
});
