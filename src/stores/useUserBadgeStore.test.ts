/*
 * Feeds loyalty answers to the store and checks the two things it derives from them: the level
 * that belongs to a segment, and the order of the point history.
 */
import { type ILoyaltyStatus, useUserBadgeStore } from './useUserBadgeStore';

const status = (change: Partial<ILoyaltyStatus>): ILoyaltyStatus => ({
  contactSegmentDescription: 'Yeni Başlayan',
  contactSegmentId: 1,
  loyaltyPoints: 120,
  tarvoCascoLoyaltyPoints: 30,
  totalPoints: 150,
  pointsDetails: [],
  ...change,
});

// The last row is the fallback: "Platin" matches no level, so the customer sees the lowest one,
// while the segment's own name is still stored unchanged.
test.each([
  ['Yeni Başlayan', 'Yeni Başlayan', 'bronze'],
  ['Sık Kullanan', 'Sık Kullanan', 'silver'],
  ['Müdavim', 'Müdavim', 'gold'],
  ['Platin', 'Yeni Başlayan', 'bronze'],
])('a customer of the segment %s sees the level %s', (segment, title, image) => {
  useUserBadgeStore.getState().setStatus(status({ contactSegmentDescription: segment }));

  expect(useUserBadgeStore.getState()).toMatchObject({
    contactSegmentDescription: segment,
    userLevel: { title, image },
  });
});

// 23:30 at +03:00 is 20:30 UTC, earlier than 21:00 UTC on the same day. Comparing the dates as
// texts would put those two the wrong way round.
test('the point history begins with the latest moment, whatever its time zone', () => {
  const movement = (date: string) => ({ date, status: 'ACTIVE' as const, pointEventName: null });
  const [second, last, first] = [
    movement('2026-03-09T23:30:00+03:00'),
    movement('2025-12-31T10:00:00Z'),
    movement('2026-03-09T21:00:00Z'),
  ];
  useUserBadgeStore.getState().setStatus(status({ pointsDetails: [second, last, first] }));

  expect(useUserBadgeStore.getState().pointsDetail).toEqual([first, second, last]);
});
