import dayjs, { readMoment } from '../../dayjs';
import type { ICampaign } from '../../stores';

export const isAnnouncement = ({ campaignType }: ICampaign) => campaignType === 'Duyuru';
export const isDiscount = ({ campaignType }: ICampaign) => campaignType === 'Discount';

/** An announcement has no end. Of others it may not have come, or be over. */
export function timeToEnd(campaign: ICampaign): string | undefined {
  const end = readMoment(campaign.endDate);
  if (isAnnouncement(campaign) || !end.isAfter(dayjs())) return undefined;
  return `${end.fromNow().toLocaleUpperCase('tr')} BİTİYOR`;
}
