/*
 * Renders the wallet page against a fake network and checks what becomes of failed readings, of a
 * new visit and of the note on a movement. The stores outlive a single test, so they are set up
 * afresh before each one. A test installs its answers before it renders, and some replace them
 * midway to play a later answer of the server.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { go } from '../../navigation';
import { useAuth, useContact, useUserBadgeStore } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { LoyaltyTracker } from '.';

// Only go is replaced, so that a test can read where the page wanted to lead. The rest of the
// navigation module stays real.
jest.mock('../../navigation', () => ({
  ...jest.requireActual('../../navigation'),
  go: jest.fn(),
}));
jest.mock('../../platform/sheet', () => jest.requireActual('../../testing/fakeSheet'));

/**
 * Keys of the fake answers. A test that leaves one out makes that reading fail.
 */
const POINTS = '/userpoint/getCustomerLoyaltyDetailPoints/';
const GIFTS = '/userpoint/getContactGifts';

/**
 * Only the balance varies. The one movement is pending, which is what gives the last test its
 * note.
 */
const points = (loyaltyPoints: number) => ({
  data: {
    loyaltyPointDetails: [
      {
        pointTypeName: 'vsPoint',
        loyaltyPoints,
        contactSegmentDescription: 'Müdavim',
        pointsDetails: [
          { date: '2026-03-01T10:00:00Z', status: 'PENDING', campaignDefinition: 'Kasko alımı' },
        ],
      },
    ],
  },
});
const gift = { giftSubType: 'Kitapçım', giftCode: 'KTP-1', point: 100, expireDate: '2030-01-31' };

const showing = (giftList: object[]) => ({ screen: 'ConvertedCodes', params: { giftList } });

/**
 * Another asOf stands for another visit and makes the page read again.
 */
const wallet = (asOf?: number) => (
  <LoyaltyTracker route={{ key: '', name: 'LoyaltyTracker', params: { asOf } }} />
);

const user = userEvent.setup();

beforeEach(() => {
  // Forgets earlier calls of go. Without this, the call made in the conversion test would break
  // the later check that go has not been called.
  jest.clearAllMocks();
  useUserBadgeStore.setState(useUserBadgeStore.getInitialState());
  useAuth.getState().login('token', 'refreshToken');
  useContact.setState({ externalContactNumber: '1001' });
});

test('points that could not be read are neither called none nor converted, and make no level', async () => {
  fakeNetwork({});
  await render(wallet());
  const again = await screen.findByText('Tekrar Dene');
  expect(screen.queryByText('0')).toBeNull();
  expect(screen.queryAllByText('Yeni Başlayan')).toEqual([]);
  expect(screen.getByTestId(':convertPoints')).toBeDisabled();

  // The answer is put in place before the retry is pressed, so the second reading finds it.
  fakeNetwork({ [POINTS]: points(850) });
  await user.press(again);
  expect(await screen.findByText('850')).toBeOnTheScreen();
  expect(screen.getByTestId(':convertPoints')).toBeEnabled();
  expect(screen.getAllByText('Müdavim')).not.toHaveLength(0);
});

test('after a conversion without an answer, balance and codes are read anew', async () => {
  fakeNetwork({ [POINTS]: points(850), [GIFTS]: { data: { items: [] } } });
  const { rerender } = await render(wallet());
  await screen.findByText('850');
  expect(screen.queryByText('Dönüştürülen Kodlar')).toBeNull();

  fakeNetwork({ [POINTS]: points(750), [GIFTS]: { data: { items: [gift] } } });
  // The same page stays mounted. Its visit changes from 1001/undefined to 1001/1, and that alone
  // sets off both readings.
  await rerender(wallet(1));
  expect(await screen.findByText('750')).toBeOnTheScreen();
  await user.press(await screen.findByText('Dönüştürülen Kodlar'));
  expect(go).toHaveBeenCalledWith('ProfileNavigator', showing([gift]));
});

test('codes that could not be read are asked for once more', async () => {
  fakeNetwork({ [POINTS]: points(850) });
  await render(wallet());
  const codes = await screen.findByText('Dönüştürülen Kodlar');
  await user.press(codes);
  expect(go).not.toHaveBeenCalled();

  // The server may send null as expiry date, but the route has to receive a text.
  const timeless = { ...gift, expireDate: null };
  fakeNetwork({ [GIFTS]: { data: { items: [timeless] } } });
  await user.press(codes);
  const shown = showing([{ ...gift, expireDate: '' }]);
  await waitFor(() => expect(go).toHaveBeenCalledWith('ProfileNavigator', shown));
});

test('a movement tells what there is to know of it, for a while', async () => {
  fakeNetwork({ [POINTS]: points(850) });
  await render(wallet());
  await user.press(await screen.findByTestId(':pointInfo/0'));
  const note = /1 ay sonra yüklenecektir/;
  expect(screen.getByText(note)).toBeOnTheScreen();
  // The page takes the note away after 3 seconds, so the wait must be longer than the usual one
  // second of waitFor.
  await waitFor(() => expect(screen.queryByText(note)).toBeNull(), { timeout: 4000 });
});
