/*
 * Checks how loyalty answers turn into the state of the badge store. Before each test the session
 * is signed out and the contact number set to 4711. A test then puts canned answers behind the
 * service's paths, calls it, and looks at the store or at the promise. Failed loads must leave the
 * store as it was, and so must answers that outlive their session.
 */
import { useAuth, useContact, useUserBadgeStore } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import {
  getCampaignMatchItems,
  getCustomerLoyaltyDetailPoints,
  getCustomerLoyaltyPoints,
  getUserBadgeStatus,
} from './userpoint';

const loyaltyPath = '/userpoint/getCustomerLoyaltyDetailPoints/';
const eventPath = '/userpoint/getCampaignEventResponseDto/4711';

const movement = (date: string, status: string) => ({ date, status, pointEventName: 'Poliçe' });
const own = {
  pointTypeName: 'vsPoint',
  loyaltyPoints: 120,
  contactSegmentDescription: 'Müdavim',
  contactSegmentId: 3,
  pointsDetails: [movement('2026-03-01', 'EXPIRED')],
};
/**
 * The spread comes first, so the type, balance and movements below it replace the own ones. The
 * PENDING movement is there to be filtered out.
 */
const usage = {
  ...own,
  pointTypeName: 'tarvoCascoPoint',
  loyaltyPoints: 30,
  pointsDetails: [movement('2026-03-04', 'USED'), movement('2026-03-03', 'PENDING')],
};

const loadLoyalty = (data: object) => {
  fakeNetwork({ [loyaltyPath]: { data } });
  return getCustomerLoyaltyDetailPoints();
};

beforeEach(() => {
  useAuth.getState().logout();
  useContact.setState({ externalContactNumber: '4711' });
});

test('points of the usage-based casco are added to the own ones', async () => {
  // Two own entries hold 1 and 120 points. The later one counts, so the total is 120 + 30 = 150.
  await loadLoyalty({ loyaltyPointDetails: [{ ...own, loyaltyPoints: 1 }, usage, own] });

  // Arrays must match in length too, which proves that the PENDING movement of 2026-03-03 is gone.
  expect(useUserBadgeStore.getState()).toMatchObject({
    loyaltyPoints: 120,
    tarvoCascoLoyaltyPoints: 30,
    totalPoints: 150,
    userLevel: { image: 'gold' },
    pointsDetail: [
      { date: '2026-03-04', pointEventName: 'tarvo_casco' },
      { date: '2026-03-01', pointEventName: 'Poliçe' },
    ],
  });
});

test('a customer without that casco has his own points alone, maybe without a history', async () => {
  await loadLoyalty({ loyaltyPointDetails: [{ ...own, pointsDetails: null }] });

  expect(useUserBadgeStore.getState()).toMatchObject({
    tarvoCascoLoyaltyPoints: 0,
    totalPoints: 120,
    pointsDetail: [],
  });
});

test('a movement without a date is the oldest, and costs the customer neither balance nor history', async () => {
  // The schema turns the null date into an empty text instead of failing the whole answer.
  const pointsDetails = [{ ...movement('', 'ACTIVE'), date: null }, ...own.pointsDetails];
  await loadLoyalty({ loyaltyPointDetails: [{ ...own, pointsDetails }] });

  const { totalPoints, pointsDetail } = useUserBadgeStore.getState();
  expect(totalPoints).toBe(120);
  expect(pointsDetail.map(({ date }) => date)).toEqual(['2026-03-01', '']);
});

test('a newcomer, of whom the insurer has no points, has 0', async () => {
  await loadLoyalty({ loyaltyPointDetails: [] });

  expect(useUserBadgeStore.getState()).toMatchObject({
    isKnown: true,
    totalPoints: 0,
    userLevel: { title: 'Yeni Başlayan' },
  });
});

// The first answer has entries but none of type vsPoint; the second has one whose required balance
// is null.
test.each([
  { loyaltyPointDetails: [usage] },
  { loyaltyPointDetails: [{ ...own, loyaltyPoints: null }] },
])('an answer without own points is a failure, and changes nothing: %j', async (data) => {
  const before = useUserBadgeStore.getState();
  await expect(loadLoyalty(data)).rejects.toBeDefined();
  // Identity, not equality: even a write of the same values would replace the state object.
  expect(useUserBadgeStore.getState()).toBe(before);
});

test('an answer without an event fails as "no value"', async () => {
  fakeNetwork({ [eventPath]: {} });
  await expect(getUserBadgeStatus('4711')).rejects.toBe('no value');
});

test('points that arrive after a sign-out are not kept for the next customer', async () => {
  const before = useUserBadgeStore.getState();
  fakeNetwork({
    [loyaltyPath]: { data: { loyaltyPointDetails: [own] } },
    [eventPath]: { data: { pointsEarned: 50 } },
    '/userpoint/campaignMatch/': { data: { items: [{ campaignName: 'Kasko al' }] } },
  });
  // All three are started without waiting, so each notes its session before the logout below.
  const answers = [
    getCustomerLoyaltyDetailPoints(),
    getUserBadgeStatus('4711'),
    getCampaignMatchItems(),
  ];
  useAuth.getState().logout();
  await Promise.all(answers);

  expect(useUserBadgeStore.getState()).toEqual(before);
});

// 120 own points make the profession worth asking for; an empty list means 0 points, so nothing is
// missed.
test.each([
  [[own], { missing: 'vlmProfession' }],
  [[], { loyaltyPointsToBeUsed: 0, transactionId: null }],
])('an unknown profession is missed by who has points: %#', async (details, expected) => {
  fakeNetwork({ [loyaltyPath]: { data: { loyaltyPointDetails: details } } });
  useContact.setState({ vlmProfession: null });
  expect(await getCustomerLoyaltyPoints(noArea, 701)).toEqual(expected);
});
