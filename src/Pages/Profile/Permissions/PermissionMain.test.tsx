/*
 * Opens the permissions page on a fake network and checks what it shows, which updates it sends
 * and in which order. The helper open returns views on the recorded requests, filtered by path, so
 * that a test can count readings and updates separately. A path without an answer counts as a
 * failure, which is how the tests break off a save halfway. Login and contact number are set anew
 * before each test, because the stores outlive it.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { go } from '../../../navigation';
import { useAuth, useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import PermissionMain from './PermissionMain';

// Puts the exports of react-native in place of the app's own switch module, so that turn can fire
// valueChange on a plain switch.
jest.mock('../../../platform/switch', () => jest.requireActual('react-native'));
jest.mock('../../../services/pushRegistration');
// Only go is replaced, so that the last test can read its arguments; the rest of the navigation
// stays real.
jest.mock('../../../navigation', () => ({
  ...jest.requireActual('../../../navigation'),
  go: jest.fn(),
}));

const TCKN = '11111111110';
/**
 * Ends with the contact number, so a reading matches only once the store holds 1001.
 */
const STATUS = '/profile/getContactDataApprovalStatus/1001';
const CAMPAIGN = '/profile/updateContactCampaignStatus';
const HEALTH = '/profile/updateContactPersonalDataApproval';

const user = userEvent.setup();
/**
 * The pattern accepts whatever stands before the colon and is anchored at the end, so a control
 * whose name merely begins the same way does not match.
 */
const press = (control: string) => user.press(screen.getByTestId(new RegExp(`:${control}$`)));
const turn = (control: string, isOn: boolean) =>
  fireEvent(screen.getByTestId(new RegExp(`:${control}$`)), 'valueChange', isOn);

async function open(answers: Record<string, unknown>) {
  const sent = fakeNetwork(answers);
  await openScreens({ mainPermissionsPage: PermissionMain });
  return {
    // Keeps the order of sending, on which the tests below rely.
    updates: () => sent.filter(({ path }) => [CAMPAIGN, HEALTH].includes(path)),
    readings: () => sent.filter(({ path }) => path === STATUS),
  };
}

const nothingGiven = { campaignApproval: false, personalApproval: false };

beforeEach(() => {
  jest.clearAllMocks();
  useAuth.getState().login('token', 'refreshToken');
  useContact.setState({ externalContactNumber: '1001' });
});

test('what could not be read is neither shown as refused nor changed, and can be read again', async () => {
  await open({});
  await screen.findByText('Tekrar Dene');
  expect(screen.queryByTestId(/switch/)).toBeNull();
  // Without a reading there is nothing to compare with, so nothing may be sent.
  expect(screen.getByTestId(/updateButton/)).toBeDisabled();

  // He was never asked for the other one.
  fakeNetwork({ [STATUS]: { campaignApproval: true, personalApproval: null } });
  await press('again');
  await waitFor(() => expect(screen.getByTestId(/switchCampaignApproval/)).toBeOnTheScreen());
  expect(screen.getByTestId(/switchCampaignApproval/).props.value).toBe(true);
  // Null, a question never put to him, is shown as switched off, just like a refusal.
  expect(screen.getByTestId(/switchPersonalApproval/).props.value).toBe(false);
});

test('a customer whose record came late can give his permissions, too', async () => {
  // The middle part of the token carries the identity number, by which the record can be fetched
  // later.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn: TCKN }))}.x`, 'refreshToken');
  // With an empty number the path of the reading would not match. The switches can therefore
  // appear only after the record has brought 1001.
  useContact.setState({ externalContactNumber: '', isMissing: true });
  await open({
    '/profile/getContactByTckn': { tckn: TCKN, externalContactNumber: '1001' },
    [STATUS]: nothingGiven,
  });
  expect(await screen.findByTestId(/switchCampaignApproval/)).toBeOnTheScreen();
});

test('a given health consent is taken back elsewhere', async () => {
  await open({ [STATUS]: { campaignApproval: false, personalApproval: true } });
  await screen.findByText('Medora');
  // A consent that is already given locks its switch, so on this page the change goes one way:
  // from off to on.
  expect(screen.getByTestId(/switchPersonalApproval/)).toBeDisabled();
});

test('only changes are sent, the marketing permission first', async () => {
  const { updates, readings } = await open({
    [STATUS]: nothingGiven,
    [CAMPAIGN]: {},
    [HEALTH]: {},
  });
  await screen.findByTestId(/switchCampaignApproval/);
  await turn('switchCampaignApproval', true);
  expect(screen.getByTestId(/updateButton/)).toBeEnabled();
  // Back at the value that was read, so there is no change left and the button is disabled again.
  await turn('switchCampaignApproval', false);
  expect(screen.getByTestId(/updateButton/)).toBeDisabled();

  await turn('switchCampaignApproval', true);
  await turn('switchPersonalApproval', true);
  await press('updateButton');
  expect(await screen.findByText('Bilgileriniz Başarıyla Güncellenmiştir!')).toBeOnTheScreen();
  // Switching on the campaign permission is sent as flag 1, switching it off as flag 2 in the
  // tests below. The comparison of the whole list also fixes the order of the two.
  expect(updates()).toEqual([
    { path: CAMPAIGN, body: { externalContactNumber: '1001', campaignFlag: 1 } },
    {
      path: HEALTH,
      body: {
        externalContactNumber: '1001',
        approvedStatus: '1',
        expConsentFormCorrect: '1',
        expConsentFormExist: '0',
      },
    },
  ]);
  // One reading on opening and another after the successful save.
  expect(readings()).toHaveLength(2);
});

test('after a failure nothing more is sent, and the customer can try again', async () => {
  // Neither update has an answer, so the first one fails.
  const { updates } = await open({ [STATUS]: { campaignApproval: true, personalApproval: false } });
  await screen.findByTestId(/switchCampaignApproval/);
  await turn('switchCampaignApproval', false);
  await turn('switchPersonalApproval', true);
  await press('updateButton');
  await waitFor(() => expect(screen.getByTestId(/updateButton/)).toBeEnabled());
  // Two switches were changed, but the failed marketing update keeps the health update from being
  // sent.
  expect(updates()).toEqual([
    { path: CAMPAIGN, body: { externalContactNumber: '1001', campaignFlag: 2 } },
  ]);
  expect(screen.queryByText('Bilgileriniz Başarıyla Güncellenmiştir!')).toBeNull();
});

test('what has been saved before a failure can be changed back', async () => {
  // The marketing update succeeds here and the health update has no answer, so the save stops
  // halfway.
  const { updates } = await open({ [STATUS]: nothingGiven, [CAMPAIGN]: {} });
  await screen.findByTestId(/switchCampaignApproval/);
  await turn('switchCampaignApproval', true);
  await turn('switchPersonalApproval', true);
  await press('updateButton');
  // Both requests have gone out: one saved, one failed.
  await waitFor(() => expect(updates()).toHaveLength(2));

  // Off is what was read on opening, but on is what has been saved since. The page has to compare
  // with the saved value; measured against the first reading this would be no change, and the
  // third update would not go out.
  await turn('switchCampaignApproval', false);
  await press('updateButton');
  await waitFor(() => expect(updates()[2]?.body).toMatchObject({ campaignFlag: 2 }));
});

test('the explanations open also from outside of the profile', async () => {
  await open({ [STATUS]: nothingGiven });
  await press('clarificationText');
  // The path names the profile area first and then the screens within it, so it does not depend on
  // where the page was opened. The title is the exact one that selects the privacy notice in
  // PermissionInfo.
  expect(go).toHaveBeenCalledWith('ProfileNavigator', {
    screen: 'PermissionsInfo',
    params: { screen: 'permissionsInfoPage', params: { title: 'Aydınlatma Metni' } },
  });
});
