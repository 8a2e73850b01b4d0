/*
 * Walks through the first page of the housing and earthquake purchases, up to the page that
 * follows. Helpers open the page for a product code, choose from a list and go on; prepared
 * answers play the network, and the requests sent are collected for checking. New purchases and
 * the limits of the size come first, then the renewal of housing policies, including a branch's
 * modular policy that may have to wait for an earthquake insurance.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { chooseProduct } from '../../journeys/purchases';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { navigationRef } from '../../navigation';
import { MODULAR_HOUSING } from '../../products';
import {
  type IPolicy,
  useAuth,
  useContact,
  useDaskStore,
  useDataApproval,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
  usePolicies,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { policyOf, sums } from '../../testing/homes';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { DaskInformation, GeneralInformation } from './GeneralInformation';
import {
  DASK_RENEWAL,
  HOUSING_RENEWAL,
  NEW_DASK,
  NEW_HOUSING,
  type ProcessAnswer,
} from './homeFields';

// Jest lifts these calls above the imports, so the page gets the mocks from its first load.
jest.mock('../../services/pushRegistration');
jest.mock('../../journeys/RenewalRouter');

/** The list of years shows the latest first. */
const YEAR = String(new Date().getFullYear() - 1);

const nextPages = [
  'PacketService',
  'SelectAdressType',
  'SelectPolicy',
  'CalculateBonus',
  'Brut',
  'Payment',
];
const shownPage = () => navigationRef.getCurrentRoute()?.name;
const control = (name: string) => screen.getByTestId(new RegExp(`^:${name}/`));

/**
 * Code 800 opens DaskInformation and another code GeneralInformation, both under the same route
 * name. With a policy in the parameters, the process is set to a renewal before the page appears.
 */
async function open(code: number, params?: { policy: IPolicy; renewal: true }) {
  chooseProduct(noArea, code);
  if (params) useHousingAndDaskStore.in(noArea).setProcessType('renewal');
  const component = code === 800 ? DaskInformation : GeneralInformation;
  await openScreens({ GeneralInformation: component }, { params, leadsTo: nextPages });
}

async function choose(field: string, choice: string) {
  await userEvent.press(control(field));
  await userEvent.press(await screen.findByText(choice));
}

const goOn = () => userEvent.press(control('continue'));

/** Goes on from the first step with an answer, and what it asks for. */
async function enter(answer: ProcessAnswer, area = '120') {
  await choose('processType', answer);
  if (answer === NEW_HOUSING || answer === NEW_DASK) {
    await fireEvent.changeText(control('grossArea'), area);
  }
  if (answer === NEW_HOUSING || answer === HOUSING_RENEWAL) {
    await choose('constructionBuildYear', YEAR);
  }
  if (answer === NEW_DASK) {
    // The size is filled in by now, so it is the unticked box that must hold the customer back.
    expect(control('continue')).toBeDisabled();
    await userEvent.press(control('checkBoxComponent'));
  }
}

beforeEach(() => {
  useAuth.getState().logout();
  signInBuyer();
});

// For the renewal of an earthquake insurance no size is typed in, so its 30 is what the page is
// expected to use by itself, in the request as well as in the store.
test.each<[number, ProcessAnswer, string, string, 'buy' | 'renewal']>([
  [732, NEW_HOUSING, 'PacketService', '120', 'buy'],
  [800, NEW_DASK, 'SelectAdressType', '120', 'buy'],
  [800, DASK_RENEWAL, 'SelectPolicy', '30', 'renewal'],
])('product %i, "%s", leads to %s', async (code, answer, nextPage, area, processType) => {
  const sent = fakeNetwork({ [`/house/get-estimated-gross-price/${area}`]: { data: sums } });
  // Leftovers of an earlier home, which must be gone once the customer has gone on.
  useDaskStore.setIn(noArea, { isRenewalPolicy: true, riskAddress: 'of an earlier home' });
  await open(code);
  await enter(answer);
  await goOn();

  await waitFor(() => expect(shownPage()).toBe(nextPage));
  expect(sent).toHaveLength(1);
  expect(useHousingStore.in(noArea).residanceCalculatePremium).toMatchObject(sums);
  expect(useHousingAndDaskStore.in(noArea).processType).toBe(processType);
  expect(useDaskStore.in(noArea)).toMatchObject({
    storeyArea: area,
    isRenewalPolicy: false,
    riskAddress: '',
  });
});

// Both limits belong to the accepted range: 30 and 200 pass, 29 and 201 do not.
test.each([
  ['29', false],
  ['30', true],
  ['200', true],
  ['201', false],
])('a home of %s m² can be insured: %s', async (area, isInsurable) => {
  await open(732);
  await enter(NEW_HOUSING, area);
  const button = expect(control('continue'));
  if (isInsurable) button.toBeEnabled();
  else button.toBeDisabled();
});

test('who cannot go on yet is led to the first thing that is missing', async () => {
  const { approvals, setApprovals } = useDataApproval.getState();
  // One approval is taken back and the form is left untouched, so more than one thing is missing.
  setApprovals({ ...approvals, campaignApproval: false });
  await open(732);
  await goOn();
  expect(await screen.findByText('Lütfen seçiniz.')).toBeOnTheScreen();
});

describe('the renewal of a housing policy', () => {
  const params = (policyNumber: string) =>
    ({ policy: policyOf(policyNumber), renewal: true }) as const;

  // A known size makes the question on Brut needless; 0 and an absent size both count as unknown.
  test.each([
    [115, 'CalculateBonus'],
    [0, 'Brut'],
    [undefined, 'Brut'],
  ])('of a home of %s m² leads to %s', async (storeyArea, nextPage) => {
    // The null address must not replace the empty text in the store, and an absent size leaves the
    // 0 there. The key revisonNumber is expected in this spelling.
    const answer = { ...sums, storeyArea, proposalNumber: 'P1', revisonNumber: '2', address: null };
    const sent = fakeNetwork({ '/house/get-policy-info': answer });
    await open(732, params('315'));
    await choose('constructionBuildYear', YEAR);
    await goOn();

    await waitFor(() => expect(shownPage()).toBe(nextPage));
    expect(sent[0]?.body).toMatchObject({ policyNumber: '315', searchType: 'RENEWAL' });
    // What the answer lacks stays as it was entered.
    expect(useHousingStore.in(noArea)).toMatchObject({
      proposalNumberForRenewal: 'P1',
      revisionNumberForRenewal: '2',
      residanceCalculatePremium: {
        ...sums,
        storeyArea: storeyArea ?? 0,
        address: '',
        externalContactNumber: '1001',
        buildingConstructionYear: YEAR,
        policyInfo: { policyNumber: '315', tckn: '11111111110' },
      },
    });
  });

  test('that comes when the customer has signed out leads nowhere', async () => {
    // The executor of the promise below runs at once and replaces this empty function, so the test
    // itself decides when the answer arrives.
    let answer = (_: object) => {};
    const coming = new Promise((resolve) => {
      answer = resolve;
    });
    fakeNetwork({ '/house/get-policy-info': coming });
    await open(732, params('315'));
    await choose('constructionBuildYear', YEAR);
    await goOn();
    await act(async () => {
      // Signing out comes before the answer, which then belongs to nobody who is signed in and
      // must not reach the store.
      useAuth.getState().logout();
      answer({ ...sums, storeyArea: 115, uavtCode: '3423002554' });
    });
    expect(shownPage()).toBe('GeneralInformation');
    expect(useHousingStore.in(noArea).residanceCalculatePremium.uavtCode).toBe('');
  });
});

describe("a branch's modular policy", () => {
  const offer = {
    proposalNumber: 'P7',
    revisionNumber: 3,
    paymentCacheId: 'K7',
    grossPremium: 4985,
    grossPremiumTL: 4985,
  };

  // The status tells whether an earthquake insurance must come first. The number may also be a
  // promise, which lets a test hold the second answer back.
  async function renew(daskPolicyStatus: boolean, daskPolicyNumber: unknown = 800123) {
    useContact.getState().setKormoBranch({ branchCode: '611042', branchName: '' });
    const policy = policyOf('315', String(MODULAR_HOUSING));
    usePolicies.getState().setActivePolicies({ RESIDENCE: [policy] });
    const sent = fakeNetwork({
      '/proposal/updateProposalModularBsmv': { ...offer, daskPolicyStatus },
      '/address/get-policies-with-uavt-and-tckn': daskPolicyNumber,
    });
    await open(732, { policy, renewal: true });
    await choose('constructionBuildYear', YEAR);
    await goOn();
    return sent;
  }

  test('is paid at once, and a new policy is sold under its own code afterwards', async () => {
    const sent = await renew(false);
    await waitFor(() => expect(shownPage()).toBe('Payment'));
    expect(sent[0]?.body).toMatchObject({ agencyCode: '611042', policyNumber: '315' });
    // The modular code applies while the customer pays, and 732 has to return on going back, or a
    // new policy would be sold under the code of the renewed one.
    expect(useInsurance.in(noArea).product.extCode).toBe(MODULAR_HOUSING);
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      summary: { price: '4985', type: 'renewal' },
      requestData: { proposalNumber: 'P7', policyTypeExtCode: String(MODULAR_HOUSING) },
    });

    await act(async () => navigationRef.goBack());
    expect(useInsurance.in(noArea).product.extCode).toBe(732);
  });

  test('waits for the earthquake insurance of the home', async () => {
    const begin = jest.fn();
    // RenewalRouter is mocked, so it has to be told to return the function that begins the other
    // renewal.
    jest
      .mocked(RenewalRouter)
      .mockReturnValue({ handleRenewalPressWithPolicyExtCodeAndNumber: begin });
    const sent = await renew(true);
    await waitFor(() => expect(begin).toHaveBeenCalledWith(800, '800123', true));
    // The first request updates the proposal; the second looks for the earthquake policy by
    // uavtCode and tckn.
    expect(sent[1]?.body).toEqual({ uavtCode: '3423002554', tckn: '11111111110' });
    expect(shownPage()).toBe('GeneralInformation');
  });

  test('does not call back who has gone elsewhere before its earthquake insurance is found', async () => {
    const begin = jest.fn();
    jest
      .mocked(RenewalRouter)
      .mockReturnValue({ handleRenewalPressWithPolicyExtCodeAndNumber: begin });
    let find = (_: number) => {};
    const coming = new Promise<number>((resolve) => {
      find = resolve;
    });
    const sent = await renew(true, coming);
    // Two requests mean that the search is under way and still unanswered when the customer
    // leaves.
    await waitFor(() => expect(sent).toHaveLength(2));
    await act(async () => {
      // The customer leaves first and the number comes second, so the page is no longer in front
      // when it could call begin.
      navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'PacketService' } });
      find(800123);
    });
    expect(begin).not.toHaveBeenCalled();
  });
});
