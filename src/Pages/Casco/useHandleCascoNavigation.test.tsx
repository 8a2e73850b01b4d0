/*
 * Drives the steps between the vehicle and the proposals through the real hook and the two score
 * screens, with only the network faked. Each test opens a screen on a small stack, acts as the
 * customer, and then looks at the route, the requests that were sent or the store. The stores
 * outlive a test, so what the cases depend on is set again before each one.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Overlays } from '../../Components/Overlays';
import { Pressable } from '../../Components/Pressable';
import { navigationRef } from '../../navigation';
import {
  useAffinities,
  useContact,
  useInsurance,
  useSalesChannel,
  useTempCascoStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { emptyPolicyAssetDetails } from '../../stores/vehicle';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { sampleCascoOffer as proposal } from '../../testing/sampleAnswers';
import { TestStack } from '../../testing/TestStack';
import { INVALID_AMOUNT } from './constants';
import { KKBScoreOtp } from './KKBScoreOtp';
import { KKBScorePage } from './KKBScorePage';
import { useHandleCascoNavigation } from './useHandleCascoNavigation';

// The switch is replaced by React Native's own exports, so the approval can be given with a plain
// valueChange event.
jest.mock('../../platform/switch', () => jest.requireActual('react-native'));

const VALUE = '/vehicle/casco/getVehicleAmount';
const COVERS = '/vehicle/casco/getPolicyCoverDetails';
const ALL_PACKAGES = '/vehicle/casco/createProposals';
const ONE_PACKAGE = '/vehicle/casco/createProposal';
const SCORE = '/vehicle/getKKBFindeksScore';
const DECLINE = '/vehicle/saveKKBFindeksScoreLog';

const vehicle = { ...emptyPolicyAssetDetails(), modelYear: 2023 };
const agency = { agencyName: 'Kadıköy', agencyNumber: '110113' };
/**
 * The route parameters that the score screens are opened with.
 */
const purchase = { policyDetail: vehicle, selectedAgency: agency };

/**
 * A hook can only run inside a component, so this small screen calls it and passes on the renewal
 * flag of its route.
 */
function Vehicle({ route }: { route: { params?: { renewal?: boolean } } }) {
  const { handleVehicleValue } = useHandleCascoNavigation();
  return (
    <Pressable
      testID="goOn"
      onPress={() => handleVehicleValue(vehicle, agency, route.params?.renewal)}
    />
  );
}

const Page = () => null;

/**
 * The stack starts with Earlier below the tested screen, so that there is something to go back to.
 * The overlays are rendered beside the container, where warnings can be found by their text.
 */
const open = (name: 'Vehicle' | 'KKBScorePage' | 'KKBScoreOtp', params: object = {}) =>
  render(
    <>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'Earlier' }, { name, params }] }}
      >
        <TestStack.Navigator>
          <TestStack.Screen name="Earlier" component={Page} />
          <TestStack.Screen name="Vehicle" component={Vehicle} />
          <TestStack.Screen name="KKBScorePage" component={KKBScorePage} />
          <TestStack.Screen name="KKBScoreInfoPage" component={Page} />
          <TestStack.Screen name="KKBScoreOtp" component={KKBScoreOtp} />
          <TestStack.Screen name="ChoosePolicy" component={Page} />
        </TestStack.Navigator>
      </NavigationContainer>
      <Overlays />
    </>,
  );

const shownRoute = () => navigationRef.getCurrentRoute()?.name;
const arriveAt = (name: string) => waitFor(() => expect(shownRoute()).toBe(name));
const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
const approveNotice = () => fireEvent(screen.getByTestId(/approval/), 'valueChange', true);

/**
 * Changes the code alone and keeps the rest of the product.
 */
const chooseProduct = (extCode: number) =>
  useInsurance.setIn(noArea, { product: { ...useInsurance.in(noArea).product, extCode } });

// The customer belongs to affinity 305, but the list of partners is empty, so he counts as a
// partner's member only where a test adds 305.
beforeEach(() => {
  chooseProduct(701);
  useContact.setState({ affinities: [{ affinity: { extCode: '305', value: 'Mühendisler' } }] });
  useAffinities.setState({ affinities: [] });
  useTempCascoStore.in(noArea).clearCascoObject();
});

// The two amounts lie on either side of VALUE_LIMIT: one lira less goes on to the score, and the
// limit itself is refused with a warning.
test.each([
  [2_999_999, 'KKBScorePage', false],
  [3_000_000, 'Vehicle', true],
])('a vehicle worth %d lira leads to %s', async (amount, page, isRefused) => {
  fakeNetwork({ [VALUE]: amount });
  await open('Vehicle');
  await user.press(screen.getByTestId('goOn'));
  await arriveAt(page);
  expect(screen.queryByText(INVALID_AMOUNT) !== null).toBe(isRefused);
});

// With partner 1 the customer's own affinity 305 does not match, so he gets all packages. With 305
// he gets the single package 4 under policy type 746. The last row keeps 305 but has product 762,
// and the product wins over the membership: package 5 under type 762.
test.each([
  ['everybody', 701, 1, ALL_PACKAGES, 0, '701'],
  ['members of a partner', 701, 305, ONE_PACKAGE, 4, '746'],
  ['buyers of the usage-based casco', 762, 305, ONE_PACKAGE, 5, '762'],
])(
  'a renewal offers %s their packages',
  async (_, product, partner, path, packageType, policyType) => {
    chooseProduct(product);
    useAffinities.setState({ affinities: [String(partner)] });
    const sent = fakeNetwork({
      [VALUE]: 900_000,
      // One that nobody can pay for keeps no one from the others.
      [ALL_PACKAGES]: [{ ...proposal, grossPremiumTl: null }, proposal],
      [ONE_PACKAGE]: proposal,
      [COVERS]: { policyCoverList: [{ coverExtCode: { extCode: '1000517' }, coverType: '2' }] },
    });
    // The car before this one could have had it.
    useTempCascoStore.in(noArea).setIncreasedFinancialResponsibilityCoverValidity(true);
    await open('Vehicle', { renewal: true });
    await user.press(screen.getByTestId('goOn'));
    await arriveAt('ChoosePolicy');

    // Only the presence of the two requests is checked here, not their order.
    expect(sent).toContainEqual({ path, body: expect.objectContaining({ packageType }) });
    expect(sent).toContainEqual({ path: COVERS, body: expect.objectContaining({ policyType }) });
    // The proposal without a price has been left out. The glass cover is on because its code
    // 1000517 was in the answer, and the other cover has gone back to false because it was not.
    expect(useTempCascoStore.in(noArea)).toMatchObject({
      proposals: [proposal],
      selectedAgencyNumber: '110113',
      isValidGlassDamageCover: true,
      isValidIncreasedFinancialResponsibility: false,
    });
  },
);

// Each row answers one of the two requests at once and holds back the one named by the path, so
// the customer can leave during either wait.
test.each([
  ['value', { [ALL_PACKAGES]: [proposal] }, VALUE, 900_000],
  ['proposals', { [VALUE]: 900_000 }, ALL_PACKAGES, [proposal]],
])('%s that come when the customer has gone back lead nowhere', async (_, answers, path, late) => {
  // A promise runs its executor at once, so the real resolver is in place before anything calls
  // this. The empty function only gives the variable its type and a first value.
  let answer = (_: unknown) => {};
  const awaited = new Promise((resolve) => {
    answer = resolve;
  });
  const sent = fakeNetwork({ ...answers, [path]: awaited });
  await open('Vehicle', { renewal: true });
  await user.press(screen.getByTestId('goOn'));
  // Going back has to wait until the held request is on its way. Otherwise the screen would be
  // gone before there was an answer to ignore.
  await waitFor(() => expect(sent.at(-1)?.path).toBe(path));
  await act(async () => navigationRef.dispatch(StackActions.pop()));
  await act(async () => answer(late));

  expect(shownRoute()).toBe('Earlier');
  // The late answer must not reach the store either, not just leave the route alone.
  expect(useTempCascoStore.in(noArea).proposals).toEqual([]);
});

test('the credit bureau is asked once the notice about it has been approved', async () => {
  const sent = fakeNetwork({ [SCORE]: { requestId: 'R1' } });
  await open('KKBScorePage', purchase);
  await press('Evet');
  await press('Devam');
  // Choosing "Evet" and continuing sends nothing as long as the notice is not approved.
  expect(sent).toEqual([]);

  // Approving opens the page with the notice, so the test has to come back from it before it can
  // continue.
  await approveNotice();
  await arriveAt('KKBScoreInfoPage');
  await act(async () => navigationRef.goBack());
  await press('Devam');
  await arriveAt('KKBScoreOtp');
  // The request id from the bureau joins the purchase, because the code is later confirmed under
  // it.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ ...purchase, requestId: 'R1' });
});

test('who declines needs no notice, and can add covers', async () => {
  const sent = fakeNetwork({ [DECLINE]: {}, [ALL_PACKAGES]: [proposal] });
  await open('KKBScorePage', purchase);
  await press('Hayır');
  await press('Devam');
  await arriveAt('ChoosePolicy');
  // The refusal is recorded first, then the covers are asked for, then the proposals. No answer is
  // given for the covers, and the customer still arrives.
  expect(sent.map(({ path }) => path)).toEqual([DECLINE, COVERS, ALL_PACKAGES]);
});

// The first row answers without a request id, the second has no answer for the bureau at all.
// Neither may keep the customer from the proposals.
test.each([
  ['does not know the customer', { [SCORE]: {} }],
  ['cannot be reached', {}],
])('the purchase goes on when the credit bureau %s', async (_, answers) => {
  fakeNetwork({ ...answers, [ALL_PACKAGES]: [proposal] });
  await open('KKBScorePage', purchase);
  await press('Evet');
  await approveNotice();
  await act(async () => navigationRef.goBack());
  await press('Devam');
  await arriveAt('ChoosePolicy');
});

const confirmCode = async (code: string) => {
  await open('KKBScoreOtp', { ...purchase, requestId: 'R1' });
  await user.type(screen.getByTestId(/verificationCode/), code);
  await press('Doğrula');
};

test('a whole code is confirmed and brings the proposals', async () => {
  const sent = fakeNetwork({ [SCORE]: {}, [ALL_PACKAGES]: [proposal] });
  // The letter does not count, which leaves five digits, and an incomplete code is not sent.
  await confirmCode('123x45');
  expect(sent).toEqual([]);

  // The sixth digit completes the code, and the body shows that the letter was dropped: 123x45 and
  // 6 become 123456.
  await user.type(screen.getByTestId(/verificationCode/), '6');
  await press('Doğrula');
  await arriveAt('ChoosePolicy');
  expect(sent[0]?.body).toMatchObject({ mode: 3, requestId: 'R1', pinVerify: '123456' });
});

// After a refusal the customer chooses: "Evet" goes on to the proposals without a score, "Hayır"
// returns to the question about it.
test.each([
  ['Evet', 'ChoosePolicy'],
  ['Hayır', 'KKBScorePage'],
])('after a refused code, "%s" leads to %s', async (answer, page) => {
  const refusal = Response.json({ exceptionCode: 'GD61349038' }, { status: 400 });
  fakeNetwork({ [SCORE]: refusal, [ALL_PACKAGES]: [proposal] });
  await confirmCode('111111');
  await waitFor(() => screen.getByText(/doğrulanamamıştır/));
  await press(answer);
  await arriveAt(page);
});

// Unlike a refused code, this failure shows the message that came with the answer.
test('a code that cannot be checked now is told of', async () => {
  fakeNetwork({ [SCORE]: Response.json({ exceptionMsg: 'Olmadı' }, { status: 500 }) });
  await confirmCode('123456');
  await waitFor(() => screen.getByText('Olmadı'));
});

// The vehicle screen still passes agency 110113, but the request must carry the code of the
// branch, 0042, in its headers.
test('the packages are sold by the branch that the customer came from', async () => {
  useContact.getState().setKormoBranch({ branchCode: '0042', branchName: 'Kızılay' });
  useSalesChannel.getState().setActiveChannel('KORMOSS');
  fakeNetwork({ [VALUE]: 900_000, [ALL_PACKAGES]: [proposal] });
  await open('Vehicle', { renewal: true });
  await user.press(screen.getByTestId('goOn'));
  await arriveAt('ChoosePolicy');
  // Looks at the last call, so the request for proposals has to be the final one of the flow.
  expect(fetch).toHaveBeenLastCalledWith(
    expect.stringContaining(ALL_PACKAGES),
    expect.objectContaining({
      headers: expect.objectContaining({ 'agency-code': '0042', 'sales-channel': 'KORMOSS' }),
    }),
  );
});
