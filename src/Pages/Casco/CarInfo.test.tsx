/*
 * Opens the vehicle page on a prepared car and checks where "Devam" leads: to the choice of an
 * agency, to the next page with the app's own agency, or nowhere. The agent rules and the value of
 * the car come from a faked network, and together they decide the way. The last two tests look at
 * the form itself: which vehicles it offers, and what it forgets when another model is picked. The
 * car is put into the shared casco store before the page opens, because the page takes what it
 * knows from there.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { type IPolicyAssetDetails, useAgency, useContact, useTempCascoStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { emptyPolicyAssetDetails, emptyReferencePolicy } from '../../stores/vehicle';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { CarInfo } from './CarInfo';
import { INVALID_AMOUNT } from './constants';

/**
 * Complete, so that the page has nothing left to ask but the declaration. The year is reckoned
 * from today, which keeps the car three years old, well under the limit of 15, whenever the tests
 * run.
 */
const corolla: IPolicyAssetDetails = {
  ...emptyPolicyAssetDetails(),
  modelYear: new Date().getFullYear() - 3,
  make: { extCode: '138', value: 'TOYOTA' },
  mainVehicleType: { extCode: '01', value: 'OTOMOBİL' },
  vehicleType: { extCode: '1000017', value: 'HUSUSİ OTOMOBİL' },
  mainModel: { extCode: '13801', value: 'COROLLA' },
  model: { extCode: '1380101', value: '1.5 VISION' },
  ownershipDocumentDate: '04-05-2023',
  vinNumber: 'NMT1',
  motorNumber: 'M1',
  referencePolicy: {
    ...emptyReferencePolicy(),
    insuranceCompanyCode: '007',
    agencyCode: '110113',
  },
};
const digitalAgency = { agencyName: 'Poliksa', agencyNumber: '10040' };

const agentRules = '/policy/getAgentRules';
const value = '/vehicle/casco/getVehicleAmount';

const shownRoute = () => navigationRef.getCurrentRoute();
const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));

/**
 * Both pages that can follow are registered, so a test can tell which of them was reached.
 */
const open = (params?: CascoRoutes['CarInfo']) =>
  openScreens({ CarInfo }, { params, leadsTo: ['ProcessChannelSelectionNew', 'KKBScorePage'] });

// Runs before every test; those that need a car with gaps overwrite it before they open the page.
beforeEach(() => {
  useContact.setState({ tckn: '11111111110' });
  useTempCascoStore.in(noArea).setPolicyAssetDetails(corolla);
});

test('a known car has only to be declared undamaged, then the agency may be chosen', async () => {
  const rules = { showAgentScreen: true, agentSelectionOptions: [], existingAgents: {} };
  const sent = fakeNetwork({ [agentRules]: rules });
  await open({ renewal: true });
  await press('Devam');
  // The first press comes without the declaration and must not send a request for the rules.
  expect(sent.map(({ path }) => path)).not.toContain(agentRules);

  await press('Aracımda hasar olmadığını beyan ediyorum.');
  await press('Devam');
  await waitFor(() => expect(shownRoute()?.name).toBe('ProcessChannelSelectionNew'));
  const { referencePolicy, ...car } = corolla;
  // The car is handed on without its old policy, and the date changes its separators: "04-05-2023"
  // becomes "04/05/2023".
  expect(shownRoute()?.params).toEqual({
    policyDetail: [{ ...car, ownershipDocumentDate: '04/05/2023' }],
    agentRules: rules,
    renewal: true,
  });
  // In a renewal the agency of the last policy goes along in the request, so that the rules can
  // take it into account.
  expect(sent.find(({ path }) => path === agentRules)?.body).toMatchObject({
    proposalType: 'RENEWAL',
    policyAgentCode: referencePolicy?.agencyCode,
  });
});

// The second case leaves the path without an answer: missing rules must not block the purchase,
// but lead to the same agency as rules that offer no choice.
test.each([
  ['leave no choice', { [agentRules]: { showAgentScreen: false } }],
  ['cannot be had', {}],
])('the app itself sells when the agent rules %s', async (_, answers) => {
  fakeNetwork({ ...answers, [value]: 1_200_000 });
  await open();
  await press('Aracımda hasar olmadığını beyan ediyorum.');
  await press('Devam');
  await waitFor(() => expect(shownRoute()?.name).toBe('KKBScorePage'));
  expect(shownRoute()?.params).toMatchObject({ selectedAgency: digitalAgency });
  // The agency has to be in the store as well as in the route parameters.
  expect(useAgency.in(noArea).selectedAgency).toEqual(digitalAgency);
});

test('who has too dear a car is told so, and stays', async () => {
  const alerts = jest.fn();
  subscribe('is:alert', alerts);
  // The same way as in the test before, where 1,200,000 passed; here the amount alone makes the
  // difference.
  fakeNetwork({ [agentRules]: { showAgentScreen: false }, [value]: 3_000_000 });
  await open();
  await press('Aracımda hasar olmadığını beyan ediyorum.');
  await press('Devam');
  await waitFor(() =>
    expect(alerts).toHaveBeenCalledWith(expect.objectContaining({ message: INVALID_AMOUNT })),
  );
  expect(shownRoute()?.name).toBe('CarInfo');
});

test('of all vehicles, cars and private vans are offered', async () => {
  // Codes of both levels in one list, since the fake gives the same answer for the use and for the
  // type of usage. What differs on the screen is thus the work of the page's own filter.
  const everything = ['01', '06', '09', '1000017', '1000018', '15000000'].map((extCode) => ({
    extCode,
    value: `kind ${extCode}`,
  }));
  fakeNetwork({ '/vehicle/getVehicleMakeDetails': { makeList: everything } });
  // Year and make are kept, so that the use is the next thing to choose.
  const { modelYear, make } = corolla;
  useTempCascoStore
    .in(noArea)
    .setPolicyAssetDetails({ ...emptyPolicyAssetDetails(), modelYear, make });
  await open();

  await user.press(screen.getByTestId(/:useType/));
  expect(screen.getAllByText(/kind/).map(({ children }) => children.join(''))).toEqual([
    'kind 01',
    'kind 06',
  ]);
  // For a van one type of usage remains, 1000018, and it appears without being pressed.
  await press('kind 06');
  expect(await screen.findByText('kind 1000018')).toBeVisible();
});

test('what was typed from the papers of one vehicle does not stay for another', async () => {
  // One list again serves two levels: the first entry is picked as the model, the second as its
  // detail.
  const others = [
    { extCode: '13802', value: 'YARIS' },
    { extCode: '1380201', value: '1.0 LIFE' },
  ];
  fakeNetwork({ '/vehicle/getVehicleMakeDetails': { makeList: others } });
  // The three fields start empty, so whatever stands in them later was typed by the test.
  useTempCascoStore.in(noArea).setPolicyAssetDetails({
    ...corolla,
    ownershipDocumentDate: '',
    vinNumber: '',
    motorNumber: '',
  });
  await open();
  // The picker reports year first, while the page shows the date as "04.05.2023", the text looked
  // for at the end.
  await fireEvent(screen.getByLabelText(/:registrationDate/), 'change', '2023-05-04');
  await user.type(screen.getByTestId(/:chassisNumber/), 'NMT1');
  await user.type(screen.getByTestId(/:engineNumber/), 'M1');

  // The slash belongs to the pattern: without it "modelDetail" would match as well.
  await user.press(screen.getByTestId(/:model\//));
  await press('YARIS');
  await user.press(screen.getByTestId(/:modelDetail/));
  await press('1.0 LIFE');
  expect(screen.queryByText('04.05.2023')).toBeNull();
  expect(screen.getByTestId(/:chassisNumber/)).toHaveDisplayValue('');
  expect(screen.getByTestId(/:engineNumber/)).toHaveDisplayValue('');
});
