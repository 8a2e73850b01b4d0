/*
 * Plays whole purchases and renewals through the real navigators, from the first question to the
 * payment, on a faked network. What counts is the list of pricing and ordering requests:
 * requests() keeps them in the order they were sent, so a comparison also catches one too many or
 * one out of turn. The codes in the answers differ from step to step (KH, KU, KD, KR, KM), which
 * shows from which answer an order took its paymentCacheId. The stores and the answers object are
 * shared by the tests, and beforeEach prepares them anew or adds to them.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { yearFromToday } from '../../dayjs';
import { buy } from '../../journeys/purchases';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { MODULAR_HOUSING, products } from '../../products';
import { useAuth, useContact, usePolicies } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { policyOf, sums } from '../../testing/homes';
import { openScreens } from '../../testing/openScreens';
import { atOnce, paidAtOnce, pass, payAsBuyer, paymentAnswers } from '../../testing/payAsBuyer';
import { sampleDaskRenewal } from '../../testing/sampleAnswers';
import { signInBuyer } from '../../testing/signInBuyer';
import { stackOf } from '../../testing/TestStack';
import DaskNavigator from './DaskNavigator';
import HousingNavigator from './HousingNavigator';

// Jest lifts these calls above the imports, so the navigators below are already built on the test
// stack. A factory may not use imported names for the same reason, hence requireActual inside it.
jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
jest.mock('../../platform/slider', () => ({ Slider: jest.requireActual('react-native').View }));
jest.mock('../../services/pushRegistration');

const HomeInsuranceDetailsNavigator = stackOf({
  // Draws nothing, so it adds no text that the searches below could find by mistake.
  Offer: () => null,
  HousingNavigator,
  DaskNavigator,
});
const HomeNav = stackOf({ Home: () => null, HomeInsuranceDetailsNavigator });

const DASK_PREMIUM = '/daskoperation/daskCalculatePremium';
const HOME = '/house/create-proposal';
const UPDATE = '/proposal/updateProposal';
const MODULAR = '/proposal/updateProposalModularBsmv';
const ORDER = '/payment/createOrder';

/**
 * With a single choice in a list, a code in a request can be traced to the text that was pressed:
 * 'BETONARME' must arrive as constructionType '4'.
 */
const one = (description: string, externalCode: string) => [{ description, externalCode }];
const buildingChoices = {
  InsurerRoles: one('MALİK', '01'),
  BuildingConstructionUsageType: one('MESKEN', '5'),
  BuildingType: one('BETONARME', '4'),
  BuildingYears: one('2007 - 2019', '3'),
  BuildingFloorSize: one('1 - 3 ARASI', '2'),
  BuildingStatus: one('HASARSIZ', '1'),
};
/**
 * Keyed by path. The object is changed in place, so an answer that one test adds is still there
 * for the tests after it.
 */
const answers: Record<string, unknown> = {
  '/address/getBanks': { data: { 613: 'Çınar Bank' } },
  '/address/getFinance': { data: { 711: 'Yuvam Finans' } },
  '/address/getBanksBranch': { data: { 61346: 'Alsancak' } },
  '/proposal/hasAlreadyProposal': { hasAlreadyProposal: false },
  '/house/get-estimated-gross-price/90': { data: sums },
  '/daskoperation/get-building-information': { data: buildingChoices },
  '/policy/getAgentRules': { showAgentScreen: false },
  '/address/getUavtAddressCodeDetail': { data: { cityNameText: 'İzmir' } },
  [HOME]: {
    data: {
      proposalNumber: 'P732',
      revisionNumber: '1',
      paymentCacheId: 'KH',
      grossPremiumTl: 2400,
      availableInstallments: atOnce(2400),
      daskRequired: true,
    },
  },
  [UPDATE]: {
    proposalNumber: 'P732',
    revisionNumber: '2',
    paymentCacheId: 'KU',
    grossPremiumTL: 2400,
    availableInstallments: atOnce(2400),
  },
  [MODULAR]: {
    proposalNumber: 'P722',
    revisionNumber: 3,
    paymentCacheId: 'KM',
    grossPremium: 4985,
    grossPremiumTL: 4985,
    availableInstallments: atOnce(4985),
  },
  [DASK_PREMIUM]: { data: { grossPremiumTl: 1080, conversationId: 'KD' } },
};

/**
 * Taken from the clock, so the choice does not drop out of a list of recent years as time passes.
 * It is text because it is found by its label and sent as text.
 */
const YEAR = String(new Date().getFullYear() - 1);

/**
 * Finds a field by the end of its testID. ':banks' and ':banks/2' both match 'banks', while
 * ':banksOther' does not, thanks to the closing anchor.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}(/\\d+)?$`));
/**
 * Waits for the text, which may depend on an answer or a change of screen, and throws when several
 * elements match. A string has to match the whole text, a pattern just a part of it.
 */
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));

async function choose(field: string, choice: string) {
  await userEvent.press(control(field));
  await press(choice);
}

async function acceptOffer() {
  // The checkbox is looked up without waiting, so the offer has to be on the screen before that.
  await screen.findByText('Satın Al');
  await userEvent.press(screen.getByRole('checkbox'));
  await press('Satın Al');
}

/** The summer house, as the customer describes it. */
const building = () => ({
  constractionUsageType: '5',
  constructionType: '4',
  constructionDates: '3',
  constractionFloor: '2',
  constractionDamage: '1',
  externalContactNumber: '1001',
  uavtCode: '3509012302',
  storeyArea: '90',
  ...yearFromToday(),
  salesChannel: '2000010',
});

/**
 * Replaced before each test; requests() reads it when called, so it sees the current one.
 */
let sent: ReturnType<typeof fakeNetwork>;

/** What prices an insurance, and what orders it. */
const requests = () =>
  sent
    .filter(({ path }) => [DASK_PREMIUM, HOME, UPDATE, MODULAR, ORDER].includes(path))
    .map(({ path, body }) => [path, body]);

beforeEach(async () => {
  // Has to precede the opening of the screens, or timers started by them would be real ones.
  jest.useFakeTimers();
  // The stores live as long as the module, so whoever the previous test signed in is signed out
  // first.
  useAuth.getState().logout();
  signInBuyer();
  // One place serves as type, city and county alike: the tests look at the address text and its
  // code.
  const place = { extCode: 'EV', value: 'Ev' };
  const summerHouse = { uavtCode: '3509012302', freeFormatAddress: 'Çeşme' };
  useContact.setState({ addresses: [{ ...summerHouse, type: place, city: place, county: place }] });
  // Object.assign returns the same answers object, not a copy. The test of a renewal adds its
  // answers after this call and relies on the network finding them there.
  sent = fakeNetwork(Object.assign(answers, paymentAnswers()));
  await openScreens({ SideMenu: stackOf({ HomeNav }) });
});

test('an earthquake insurance is ordered for the building as the customer has described it', async () => {
  // Navigation started outside of a user event has to run in act, so that the screens are drawn
  // before the next step.
  await act(async () => buy(products.dask));
  await choose('processType', 'Yeni DASK Poliçesi satın almak istiyorum');
  await userEvent.type(control('grossArea'), '90');
  await userEvent.press(control('checkBoxComponent'));
  await press('Devam');
  await press('Çeşme');
  await choose('insuredBy', 'MALİK');
  await choose('buildingUsageType', 'MESKEN');
  await choose('buildingType', 'BETONARME');
  await choose('buildingAge', '2007 - 2019');
  await choose('buildingNumberOfFloors', '1 - 3 ARASI');
  await choose('buildingDamageStatus', 'HASARSIZ');
  await press('Devam');
  await acceptOffer();
  await payAsBuyer();
  // Expected in both requests: the price is asked for with the agency added, and the order repeats
  // the building without it. The conversationId 'KD' of the price comes back as paymentCacheId.
  const application = { ...building(), insurantRole: '01', renewal: false };
  expect(requests()).toEqual([
    [DASK_PREMIUM, { ...application, agencyCode: '10040' }],
    [ORDER, { ...paidAtOnce, paymentCacheId: 'KD', earthQuakeModelDto: application }],
  ]);
});

test('an earthquake insurance is renewed for the building as the insurer knows it', async () => {
  // Apart from constructionType, these codes differ from those in buildingChoices, so a value
  // taken from a list of choices instead of the insurer's answer would show.
  const known = {
    insurantRole: '02',
    constructionType: '4',
    constructionDates: '5',
    constractionFloor: '7',
    constractionDamage: '8',
    uavtCode: '3423002554',
    storeyArea: '115',
    policyStartDate: '01-06-2030',
    policyEndDate: '01-06-2031',
  };
  answers['/daskoperation/checkDaskPolicyIsRenewal'] = {
    data: { ...sampleDaskRenewal, ...known, conversationId: 'KR' },
  };
  answers['/daskoperation/getAgencyCodeForDaskPolicyRenewal'] = '1101130001';
  usePolicies.getState().setActivePolicies({ RESIDENCE: [policyOf('800', '800')] });
  await act(async () =>
    RenewalRouter(noArea).handleRenewalPressWithPolicyExtCodeAndNumber(800, '800'),
  );
  await acceptOffer();
  await payAsBuyer();
  // No price is asked for: the order goes out under 'KR', the conversationId that came with the
  // check for a renewal.
  expect(requests()).toEqual([
    [
      ORDER,
      {
        ...paidAtOnce,
        paymentCacheId: 'KR',
        earthQuakeModelDto: {
          ...known,
          constractionUsageType: '6',
          externalContactNumber: '1001',
          renewal: true,
          salesChannel: '2000010',
        },
      },
    ],
  ]);
});

test('a home that is pledged to a bank gets its earthquake insurance first, and both name the bank', async () => {
  await act(async () => buy(products.housing));
  await choose('processType', 'Yeni Konut poliçesi yapmak istiyorum');
  await userEvent.type(control('grossArea'), '90');
  await choose('constructionBuildYear', YEAR);
  // One press for each screen or question, in the order they appear. A new question in the journey
  // needs its answer at the right place here.
  for (const step of ['Devam', 'Devam', 'Çeşme', /Kendi Evimde/, 'Hayır', 'Var', 'Devam']) {
    await press(step);
  }
  await press('Banka ');
  await choose('banks', 'Çınar Bank');
  await choose('branches', 'Alsancak');
  await userEvent.type(control('loanAgreeNum'), 'K-47');
  await press('Devam');
  await press('Primi Hesapla');
  // Waits, because the checkbox is looked for right after the price has been requested.
  await userEvent.press(await screen.findByRole('checkbox'));
  await press('Devam');
  await press('Devam');
  await acceptOffer();
  await press('Tamam');
  // Just the year and the floors are chosen here, yet the request for the price has to hold the
  // full description from building().
  await choose('constructionYear', '2007 - 2019');
  await choose('totalFloors', '1 - 3 ARASI');
  await press('Devam');
  await payAsBuyer();
  await press('Devam');
  await pass(3);
  // The second payment is for the housing insurance; the first one paid for the earthquake
  // insurance.
  await payAsBuyer();

  // The keys of the answers for 'Çınar Bank' and 'Alsancak'. Both insurances carry them, but the
  // mortgage flag is true for the housing insurance and '1' for the earthquake insurance.
  const bank = { bankInfo: '613', bankBranchInfo: '61346' };
  const loan = { ...bank, mortgageFlag: true, loanAgreementNumber: 'K-47', financeInfo: '' };
  const home = {
    buildingSumInsured: 2_000_000,
    goodSumInsured: 400_000,
    policyInsured: 'HASHOUSE',
    houseUsaged: false,
    buildingConstructionYear: YEAR,
  };
  // The home is priced first and ordered last. Its creation answers with 'KH', which the update
  // sends along; the update answers with revision '2' and 'KU', and those go into the final order.
  // In between, the earthquake insurance is priced and ordered under 'KD'.
  expect(requests()).toEqual([
    [
      HOME,
      expect.objectContaining({
        ...loan,
        ...home,
        externalContactNumber: '1001',
        storeyArea: 90,
        uavtCode: '3509012302',
        address: 'Çeşme',
      }),
    ],
    [DASK_PREMIUM, { ...building(), ...bank, mortgageFlag: '1', agencyCode: '10040' }],
    [
      ORDER,
      expect.objectContaining({
        paymentCacheId: 'KD',
        earthQuakeModelDto: {
          ...building(),
          insurantRole: '01',
          renewal: false,
          agencyCode: '10040',
        },
      }),
    ],
    [
      UPDATE,
      expect.objectContaining({
        ...loan,
        proposalNumber: 'P732',
        paymentCacheId: 'KH',
        externalContactNumber: '1001',
        vdkAssetFire: expect.objectContaining({ ...home, grossBuildingArea: 90 }),
      }),
    ],
    [
      ORDER,
      expect.objectContaining({
        ...paidAtOnce,
        proposalNumber: 'P732',
        revisionNumber: '2',
        paymentCacheId: 'KU',
      }),
    ],
  ]);
});

test('a modular policy is renewed at the price of the branch, for the customer who pays it', async () => {
  // leaveFirstStep takes the modular way if there is a branch code and the policy has the modular
  // type, so both are set up before the renewal starts.
  useContact.getState().setKormoBranch({ branchCode: '611042', branchName: '' });
  const policy = policyOf('315', String(MODULAR_HOUSING));
  usePolicies.getState().setActivePolicies({ RESIDENCE: [policy] });
  await act(async () =>
    RenewalRouter(noArea).handleRenewalPressWithPolicyExtCodeAndNumber(MODULAR_HOUSING, '315'),
  );
  // The one answer the customer gives here; it reappears as buildingConstructionYear in the
  // request.
  await choose('constructionBuildYear', YEAR);
  await press('Devam');
  await payAsBuyer();
  // A single request gives the price, under the code of the branch, and the order takes its
  // proposal number and 'KM' from that answer.
  expect(requests()).toEqual([
    [
      MODULAR,
      {
        agencyCode: '611042',
        salesChannelExtCode: '2000021',
        policyNumber: '315',
        buildingConstructionYear: YEAR,
        paymentCacheId: '',
      },
    ],
    [
      ORDER,
      {
        ...paidAtOnce,
        policyTypeExtCode: '722',
        proposalNumber: 'P722',
        paymentCacheId: 'KM',
      },
    ],
  ]);
});
