import dayjs from '../../dayjs';
import type { ICampaign } from '../../stores';

export const isAnnouncement = ({ campaignType }: ICampaign) => campaignType === 'Duyuru';
export const isDiscount = ({ campaignType }: ICampaign) => campaignType === 'Discount';

export const timeToEnd = ({ endDate }: ICampaign) =>
  `${dayjs(endDate).fromNow().toLocaleUpperCase('tr')} BİTİYOR`;
