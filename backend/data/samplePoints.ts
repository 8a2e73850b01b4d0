/*
 * Gives two sample customers a history of points and one of them two gifts, all at import. Points
 * go to one of two accounts, named by the second argument of enter. Entries that are active,
 * pending or zero state their amount in earnedPoints; those that are used, expired or cancelled
 * state it in points.
 */
import { ayse, mehmet } from './customers.ts';
import { inDays, inMonths } from './dates.ts';
import { keepGift } from './gifts.ts';
import { enter } from './points.ts';

enter(ayse, 'vsPoint', {
  date: inMonths(-14).toISOString(),
  status: 'EXPIRED',
  pointEventName: 'campaign',
  campaignDefinition: 'Hoş geldin puanı',
  points: 50,
});
enter(ayse, 'vsPoint', {
  date: inMonths(-7).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'issue_policy',
  campaignDefinition: 'DASK poliçesi satın alma',
  earnedPoints: 240,
  policyTypeName: 'DASK',
});
enter(ayse, 'vsPoint', {
  date: inMonths(-5).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Trafik poliçesi satın alma',
  earnedPoints: 610,
  policyTypeName: 'TRAFİK',
});
// Spent points are written as a positive number, and the status alone marks them as a deduction.
// The spending entries here have no campaign.
enter(ayse, 'vsPoint', {
  date: inMonths(-4).toISOString(),
  status: 'USED',
  pointEventName: 'payment',
  campaignDefinition: null,
  points: 150,
  policyTypeName: 'KONUT',
});
enter(ayse, 'vsPoint', {
  date: inMonths(-3).toISOString(),
  status: 'CANCELLED',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Kasko poliçesi satın alma',
  points: 90,
  policyTypeName: 'KASKO',
});
enter(ayse, 'vsPoint', {
  date: inDays(-40).toISOString(),
  status: 'POLICY_CANCELLED',
  pointEventName: 'payment',
  campaignDefinition: 'Yeşil Kart poliçesi satın alma',
  points: 30,
  policyTypeName: 'YEŞİL KART',
});
enter(ayse, 'vsPoint', {
  date: inDays(-11).toISOString(),
  status: 'PENDING',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Seyahat poliçesi satın alma',
  earnedPoints: 60,
  policyTypeName: 'SEYAHAT',
});
// This account is not entered in order of date: two months back comes before six. Whoever shows it
// by date has to sort it.
enter(ayse, 'tarvoCascoPoint', {
  date: inMonths(-2).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'campaign',
  campaignDefinition: 'Tarvo Kasko kilometre bildirimi',
  earnedPoints: 150,
});
enter(ayse, 'tarvoCascoPoint', {
  date: inMonths(-6).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'campaign',
  campaignDefinition: 'Tarvo Kasko kilometre bildirimi',
  earnedPoints: 100,
});
// The 100 points match the price of the first gift below. They were spent about four months ago,
// after the 100 points earned six months ago.
enter(ayse, 'tarvoCascoPoint', {
  date: inDays(-125).toISOString(),
  status: 'USED',
  pointEventName: 'gift',
  campaignDefinition: null,
  points: 100,
});
// A report that earned nothing still leaves an entry, with an amount of 0 and a status of its own.
enter(ayse, 'tarvoCascoPoint', {
  date: inDays(-25).toISOString(),
  status: 'ZERO',
  pointEventName: 'campaign',
  campaignDefinition: 'Tarvo Kasko kilometre bildirimi',
  earnedPoints: 0,
});
// Shows a gift that ran out 30 days ago and has no code; the next one has a code and 65 days left.
keepGift(ayse, {
  giftSubType: 'Yolyakıt',
  giftCode: null,
  point: 100,
  expireDate: inDays(-30).toISOString(),
});
keepGift(ayse, {
  giftSubType: 'Kitapçım',
  giftCode: 'KTP-58Q2-7719',
  point: 150,
  expireDate: inDays(65).toISOString(),
});

enter(mehmet, 'vsPoint', {
  date: inMonths(-2).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Sağlık poliçesi satın alma',
  earnedPoints: 1_640,
  policyTypeName: 'SAĞLIK',
});
