import type { ICampaign } from '../stores';
import { anything, get, list, path, post, record } from './client';

/** A raffle that customers apply to. */
export interface IBrandCampaign {
  campaignId: string | number;
  campaignName: string;
  description: string;
  legalContent: string;
  /** 1 while it is open. */
  status: number;
}

interface ICampaignApplication {
  campaignId: IBrandCampaign['campaignId'];
  tckn: string;
}

/** The campaigns that everybody sees. */
export const getCampaigns = () =>
  get(path`/campaign/campaigns`, list<ICampaign>, { isAnonymous: true });

export const getBrandCampaigns = () =>
  get(path`/campaign/getAllActiveBrandCampaigns`, list<IBrandCampaign>);

/** Whether the customer may still join. */
export const userApplyCampaign = (application: ICampaignApplication) =>
  post(path`/campaign/isUserApplyCampaign`, application, record<{ canApply?: boolean }>);

export const applyCampaign = (application: ICampaignApplication) =>
  post(path`/campaign/applyCampaign`, application, record<{ responseMessage?: string }>);

/** Tells the insurer that the customer has scratched his gift codes free. */
export const checkCampaingCodes = (scratched: {
  campaignCodeList: string[];
  externalContactNumber: string;
}) => post(path`/campaign/scratchCampaign`, scratched, anything);

export const getCampaignCode = (request: object) =>
  post(path`/campaign/getCampaignCode`, request, anything);
