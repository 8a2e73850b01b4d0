import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../../controllers/eventBus';
import { go, goBack, navigationRef } from '../../../navigation';
import { openArea } from '../../../navigation/areas';
import { goBackToOpenRoute } from '../../../navigation/goBackToOpenRoute';
import type { IProposalLinkParams, OffersRoutes } from '../../../navigation/routes/offers';
import { useFreshStart } from '../../../Purchase/useFreshStart';
import { buyer, useAuth, useContact, useProposal, useSalesChannel } from '../../../stores';
import { areaInFront } from '../../../stores/areas';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { sampleProposal } from '../../../testing/sampleAnswers';
import { TestHome } from '../../../testing/TestHome';
import { TestStack } from '../../../testing/TestStack';
import { GeneralOffers } from './GeneralOffers';
import { ProposalUserDetails } from './ProposalUserDetails';

jest.mock('../../../services/pushRegistration');

const ayse = {
  tckn: '11111111110',
  externalContactNumber: '1001',
  name: 'Ayşe',
  lastName: 'Yılmaz',
};
/**
 * The contact numbers of the two end in 1 and 3, so an assertion on the number alone shows whose
 * record is in use.
 */
const can = { tckn: '33333333330', externalContactNumber: '1003', name: 'Can', lastName: 'Kaya' };

const lookUp = '/profile/getContactByTckn';
const active = '/proposal/activeProposals';
const status = '/callOperator/updateCallOperatorProposalStatus';
const numberOf = (operation: string) =>
  `/callOperator/get-call-operator-proposal-value/${operation}`;

const operatorLink = (operationId: string): IProposalLinkParams => ({
  type: 'callOperatorProposal',
  salesChannel: '2000013',
  headerTitle: 'Sigorta Satın Al',
  operationId,
});

/**
 * The policy name carries the number, so the title of a card tells which proposal it shows.
 */
const proposal = (proposalNumber: string, proposalGroup = 'VEHICLE') =>
  sampleProposal({
    proposalNumber,
    proposalGroup,
    policyName: `Teklif ${proposalNumber}`,
    policyType: { extCode: '701', value: 'KASKO' },
  });
/**
 * Grouped as the service answers: a vehicle and a residence give { VEHICLE: [...], RESIDENCE:
 * [...] }, each group in the order of the arguments.
 */
const found = (...proposals: ReturnType<typeof proposal>[]) => ({
  proposalMap: Object.groupBy(proposals, ({ proposalGroup }) => proposalGroup),
});

const OtherPage = () => null;
/**
 * Written whenever Basket renders. While it is undefined, no sale has got that far.
 */
let basket: unknown;
function Basket() {
  basket = useRoute().params;
  return null;
}

/**
 * A nested navigator with a fresh start at UserOffers, where the customer is expected after
 * signing out.
 */
function Offers() {
  useFreshStart({ beginnings: ['UserOffers'] });
  return (
    <TestStack.Navigator UNSTABLE_router={goBackToOpenRoute}>
      <TestStack.Screen name="UserOffers" component={OtherPage} />
      <TestStack.Screen name="ProposalUserDetails" component={ProposalUserDetails} />
      <TestStack.Screen name="GeneralOffers" component={GeneralOffers} />
      <TestStack.Screen name="Basket" component={Basket} />
      <TestStack.Screen name="PaymentProcess" component={OtherPage} />
    </TestStack.Navigator>
  );
}

type Link = OffersRoutes['ProposalUserDetails'];

/**
 * The async act lets the effects of the page and the answers that are ready settle before the test
 * goes on.
 */
const follow = (params: Link) =>
  act(async () => openArea('HomeToUserOffers', { screen: 'ProposalUserDetails', params }));

/**
 * The network object is returned because tests change it later: a path that is set or replaced
 * afterwards answers differently from then on. The path for the status is added here, as reports
 * may be sent in any test.
 */
async function open(link: Link, network: Record<string, unknown>) {
  network[status] = {};
  const sent = fakeNetwork(network);
  await render(
    <TestHome>
      <TestStack.Screen name="HomeToUserOffers" component={Offers} />
      <TestStack.Screen name="ReachUs" component={OtherPage} />
    </TestHome>,
  );
  await follow(link);
  // Filters at the time of the call, so it also counts requests made since `open` returned.
  const bodiesTo = (path: string) =>
    sent.filter((request) => request.path === path).map(({ body }) => body);
  return { network, bodiesTo };
}

/**
 * Puts the whole number in with one change, so one lookup starts instead of one for each digit.
 */
const type = (tckn: string) =>
  fireEvent.changeText(screen.getByLabelText('TC Kimlik Numarası'), tckn);
const shownNumber = () => screen.getByLabelText('Teklif Numarası');
const button = () => screen.getByRole('button', { name: 'Devam' });
const canGoOn = () => waitFor(() => expect(button()).toBeEnabled());
const goOn = () => userEvent.press(button());

/**
 * The subscription is made once for the file and holds this array. It has to be emptied in place
 * and not replaced.
 */
const messages: (string | undefined)[] = [];
subscribe('is:alert', ({ message }) => messages.push(message));

beforeEach(() => {
  useAuth.getState().logout();
  messages.length = 0;
  basket = undefined;
});

test('a call operator hears how the customer comes to his proposal', async () => {
  const { bodiesTo } = await open(operatorLink('7'), {
    [numberOf('7')]: { data: { proposalNumber: '501' } },
    [lookUp]: can,
    [active]: found(proposal('501')),
  });
  await type(can.tckn);
  await canGoOn();
  await goOn();

  expect(bodiesTo(active)).toEqual([{ nationalId: can.tckn, proposalNumber: '501' }]);
  expect(useProposal.in(areaInFront()).selectedProposal.proposalNumber).toBe('501');
  expect(basket).toEqual({
    type: 'salesFromLink',
    userCredentials: { tckn: can.tckn, externalContactNumber: '1003' },
    operationId: '7',
  });
  expect(useSalesChannel.getState().activeChannel).toBe('2000013');
  // The order is part of the expectation. LINK_CLICKED comes first because it is reported once the
  // operator's number has arrived, which is before anything is typed.
  expect(bodiesTo(status)).toEqual(
    ['LINK_CLICKED', 'TCKN_ENTERED', 'VALID_TCKN_FOR_PROPOSAL', 'PROPOSAL_FOUND'].map((status) => ({
      smsId: '7',
      status,
    })),
  );
});

test('without the number of a proposal none is sold, also not that of an earlier link', async () => {
  const { network, bodiesTo } = await open(operatorLink('7'), {
    [numberOf('7')]: { data: { proposalNumber: '501' } },
    [lookUp]: can,
    [active]: found(proposal('502')),
  });
  await type(can.tckn);
  await waitFor(() => expect(shownNumber()).toHaveDisplayValue('501'));
  // Operation 8 has no answer in the network yet. The 501 heard for operation 7 must not stand in
  // for its number.
  await follow(operatorLink('8'));
  expect(shownNumber()).toHaveDisplayValue('');
  await type(can.tckn);
  await canGoOn();
  await goOn();
  expect(messages).toEqual([expect.stringMatching(/^Kullanmak istediğiniz teklif numarası/)]);
  // Asked without a number, the insurer would return all open proposals, and 502 would be sold by
  // mistake. So no request may go out at all.
  expect(bodiesTo(active)).toEqual([]);
  expect(bodiesTo(status)).not.toContainEqual({ smsId: '8', status: 'INVALID_TCKN_FOR_PROPOSAL' });

  // The operator answers now. Pressing again is enough, without typing the TCKN anew.
  network[numberOf('8')] = { data: { proposalNumber: '502' } };
  await goOn();
  expect(bodiesTo(active)).toEqual([{ nationalId: can.tckn, proposalNumber: '502' }]);
});

test('a proposal that is found after another link has been followed opens when the customer is back', async () => {
  // Keeps the resolver outside the promise, so the test decides when the insurer answers.
  let answerLate = () => {};
  const late = new Promise((resolve) => {
    answerLate = () => resolve(found(proposal('501')));
  });
  await open(operatorLink('7'), {
    [numberOf('7')]: { data: { proposalNumber: '501' } },
    [lookUp]: can,
    [active]: late,
  });
  await type(can.tckn);
  await canGoOn();
  await goOn();
  await follow(operatorLink('8'));
  await act(async () => answerLate());
  expect(basket).toBeUndefined();
  await act(async () => goBack());
  // The sale belongs to the link it was begun from: operation 7, although 8 was followed before
  // the answer came.
  expect(basket).toMatchObject({ operationId: '7', userCredentials: { tckn: can.tckn } });
});

test('only the one whose TCKN is in the field can buy', async () => {
  let answerLate = () => {};
  const late = new Promise((resolve) => {
    answerLate = () => resolve(can);
  });
  // This type of link carries the proposal number itself, so no operator is asked.
  const link: IProposalLinkParams = {
    type: 'smsToProposal',
    salesChannel: '2000010',
    headerTitle: '',
    proposalNumber: '501',
  };
  const { network } = await open(link, { [lookUp]: late, [active]: found(proposal('501')) });
  await type(can.tckn);
  // The first lookup is already waiting for the late answer; the replacement serves the second
  // one.
  network[lookUp] = ayse;
  await type(ayse.tckn);
  await canGoOn();
  // Can's record arrives when Ayşe's TCKN is in the field, and must change neither the names shown
  // nor the buyer.
  await act(async () => answerLate());
  expect(screen.getByLabelText('İsim')).toHaveDisplayValue('Ayşe');
  expect(buyer(areaInFront()).externalContactNumber).toBe('1001');

  network[lookUp] = Response.json({ exceptionCode: 'GD2000633' }, { status: 400 });
  await type('22222222220');
  expect(button()).toBeDisabled();
  await waitFor(() => expect(messages).toContainEqual(expect.stringMatching(/eşleşmemektedir/)));
  expect(button()).toBeDisabled();
});

test('who has a proposal already, as a purchase form has found, need not say again who he is', async () => {
  // What is left in credentials is the TCKN and the contact number, the two that the basket needs.
  // The link calls the last name surname.
  const { name, lastName: surname, ...credentials } = can;
  const existing = { ...credentials, name, surname, proposalNumber: '501' };
  await open(
    { type: 'houseToProposal', salesChannel: '2000010', headerTitle: '', ...existing },
    { [lookUp]: can, [active]: found(proposal('501', 'RESIDENCE')) },
  );
  // Nothing is typed here: the TCKN in the link starts the lookup.
  await canGoOn();
  await goOn();
  expect(basket).toMatchObject({ userCredentials: credentials });
});

describe('a customer who buys for a relative', () => {
  // Ayşe is signed in and Can is looked up, so a mix-up of customer and buyer shows in either
  // direction.
  beforeEach(async () => {
    useAuth.getState().login('token', 'refresh');
    useContact.setState(ayse);
    await open(operatorLink('7'), {
      [numberOf('7')]: { data: { proposalNumber: '501' } },
      [lookUp]: can,
      [active]: found(proposal('501')),
    });
    await type(can.tckn);
    await canGoOn();
    expect(buyer(areaInFront())).toMatchObject(can);
  });

  const lookAtOffers = () => openArea('HomeToUserOffers', { screen: 'UserOffers' });

  test.each([
    ['a message', () => go('ReachUs')],
    ['his own offers', lookAtOffers],
  ])('is himself at %s, and goes on for the relative after it', async (_, leave) => {
    // Leaving makes Ayşe the buyer in front, going back and on restores Can, and the way home ends
    // with Ayşe again.
    await act(async () => leave());
    expect(buyer(areaInFront())).toMatchObject(ayse);
    await act(async () => goBack());
    await goOn();
    expect(basket).toMatchObject({ userCredentials: { tckn: can.tckn } });
    expect(buyer(areaInFront())).toMatchObject(can);
    await act(async () => go('Home'));
    expect(buyer(areaInFront())).toMatchObject(ayse);
  });

  // Signs out at two depths: on the page that asks for the TCKN, and after the proposal has been
  // opened.
  test.each([
    ['who he is', () => undefined],
    ['the proposal', goOn],
  ])('is gone when he signs out where he is asked for %s', async (_, come) => {
    await come();
    await act(async () => useAuth.getState().logout());
    expect(navigationRef.getCurrentRoute()?.name).toBe('UserOffers');
    expect(buyer(areaInFront()).tckn).toBe('');
  });
});

test('the proposals of an SMS stand in its order, and one that could not be read can be asked for again', async () => {
  // One answer for each of the four numbers, in order. The first yields residence 2, as health is
  // not offered here; the second fails; the third prefers vehicle 4 to residence 3; the last holds
  // nothing. Cards 2 and 4 remain, with a retry for the failure.
  const answers = [
    found(proposal('1', 'HEALTH'), proposal('2', 'RESIDENCE')),
    Response.json({}, { status: 400 }),
    found(proposal('3', 'RESIDENCE'), proposal('4')),
    {},
  ];
  const link: IProposalLinkParams = {
    type: 'smsIdProposal',
    salesChannel: '2000010',
    headerTitle: 'Kasko Sigortası',
    smsId: '9',
  };
  await open(link, {
    [lookUp]: can,
    '/policyOperations/getProposalBySmsId/9': { data: { proposalList: ['2', '0', '4', '5'] } },
    // A getter, so each request takes the next answer off the list.
    get [active]() {
      return answers.shift();
    },
  });
  expect(screen.queryByLabelText('Teklif Numarası')).toBeNull();
  // No button is pressed: with this type of link a finished lookup opens the list by itself.
  await type(can.tckn);

  // The digit in the pattern leaves out the 'Teklif No:' line of each card.
  await waitFor(() => expect(screen.getAllByText(/^Teklif \d/)).toHaveLength(2));
  expect(screen.getAllByText(/^Teklif \d/)).toEqual([
    expect.objectContaining({ children: ['Teklif 2'] }),
    expect.objectContaining({ children: ['Teklif 4'] }),
  ]);
  expect(screen.getByText('Tekrar Dene')).toBeTruthy();
});
