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
enter(ayse, 'vsPoint', {
  date: inMonths(-4).toISOString(),
  status: 'USED',
  pointEventName: 'payment',
  campaignDefinition: null,
  points: 150,
  policyTypeName: 'KONUT',
});
enter(ayse, 'vsPoint', {
  date: inDays(-11).toISOString(),
  status: 'PENDING',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Seyahat poliçesi satın alma',
  earnedPoints: 60,
  policyTypeName: 'SEYAHAT',
});
enter(ayse, 'tarvoCascoPoint', {
  date: inMonths(-2).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'campaign',
  campaignDefinition: 'Tarvo Kasko kilometre bildirimi',
  earnedPoints: 150,
});
keepGift(ayse, {
  giftSubType: 'Kitapçım',
  giftCode: 'KTP-58Q2-7719',
  point: 150,
  expireDate: inDays(65).toISOString(),
});
keepGift(ayse, {
  giftSubType: 'Yolyakıt',
  giftCode: null,
  point: 100,
  expireDate: inDays(-30).toISOString(),
});

enter(mehmet, 'vsPoint', {
  date: inMonths(-2).toISOString(),
  status: 'ACTIVE',
  pointEventName: 'issue_policy',
  campaignDefinition: 'Sağlık poliçesi satın alma',
  earnedPoints: 1_640,
  policyTypeName: 'SAĞLIK',
});
