/*
 * Lists the campaigns through which a customer can earn points, in the shape that the badge store
 * expects.
 */
import type { ICampaignMatchItem } from '../../src/stores/useUserBadgeStore.ts';

/**
 * Wraps the points in the two nested lists of that shape, with a single entry in each.
 */
const task = (
  campaignName: string,
  campaignDescription: string,
  point: number,
): ICampaignMatchItem => ({
  campaignName,
  campaignDescription,
  rewardEarningList: [{ processOrderList: [{ point }] }],
});

export const waysToEarn: ICampaignMatchItem[] = [
  task('Konut Sigortası', 'Evinizi sigortalayın, puanınız cüzdanınıza gelsin.', 250),
  task('Kasko Yenileme', 'Kaskonuzu bitmeden Poliksa üzerinden yenileyin.', 400),
  task('İletişim İzni', 'Kampanyalarımızdan haberdar olmak için izin verin.', 50),
  task('Seyahat Sigortası', 'Yurt dışına çıkmadan önce seyahat sigortanızı yaptırın.', 60),
];
