import type { ICampaign } from '../../stores';

/** What a tapped bubble or card hands over: the stories grow out of its place in the window. */
export interface StoryPayload {
  offsetX: number;
  offsetY: number;
  campaign: ICampaign;
  /** Of its story group. */
  index: number;
}

/** Each campaign for everybody, followed by its sub-campaigns: a bubble, and the stories behind it. */
export const storyGroups = (campaigns: ICampaign[]): [ICampaign, ...ICampaign[]][] =>
  campaigns
    .filter(({ showOnParam }) => showOnParam !== undefined && Number(showOnParam) <= 1)
    .map((campaign) => [campaign, ...(campaign.subCampaigns ?? [])]);

/** Keys for a list of campaigns, of which two may say the same. */
export const campaignKeys = (campaigns: ICampaign[]) =>
  campaigns.map(({ detail }, at) => {
    const earlier = campaigns.slice(0, at).filter((campaign) => campaign.detail === detail);
    return `${earlier.length}${detail}`;
  });
