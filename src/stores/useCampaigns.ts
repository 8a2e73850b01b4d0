import { createStore } from './createStore';

export interface ICampaign {
  header: string;
  /** Plain text or HTML. */
  detail: string;
  iconUrl: string;
  imageUrl: string;
  campaignAmount: string;
  /** "Duyuru" for an announcement, "Discount" for a discount, else a campaign with an amount. */
  campaignType: string;
  endDate: string;
  /** Up to 1: among all campaigns. From 1: on the customer's own page. Absent: nowhere. */
  showOnParam?: number | null;
  /** Further stories behind the campaign's own. */
  subCampaigns?: ICampaign[];
}

export const useCampaigns = createStore(
  { name: 'useCampaings', belongsTo: 'app' },
  (): { campaigns: ICampaign[] } => ({
    campaigns: [],
  }),
);
