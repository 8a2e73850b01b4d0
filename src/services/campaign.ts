import { optional } from 'valibot';
import type { ICampaign, InsurerKey } from '../stores';
import { get, path, post } from './client';
import { anything, flag, key, list, maybe, moment, number, record, text } from './client/schemas';

/** A raffle that customers apply to. */
export interface IBrandCampaign {
  campaignId: InsurerKey;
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

const story = {
  header: maybe(text, ''),
  detail: maybe(text, ''),
  iconUrl: maybe(text, ''),
  imageUrl: maybe(text, ''),
  campaignAmount: maybe(text, ''),
  campaignType: maybe(text, ''),
  endDate: maybe(moment, ''),
  // Null counts as 0, which is shown among all campaigns. One without this member is shown nowhere.
  showOnParam: optional(maybe(number, 0)),
};

/** The campaigns that everybody sees. */
export const getCampaigns = () =>
  get(
    path`/campaign/campaigns`,
    list(
      record<ICampaign>({
        ...story,
        subCampaigns: maybe(list(record<Omit<ICampaign, 'subCampaigns'>>(story))),
      }),
    ),
    { isAnonymous: true },
  );

export const getBrandCampaigns = () =>
  get(
    path`/campaign/getAllActiveBrandCampaigns`,
    // The home screen does without a raffle whose answer cannot be read.
    maybe(
      list(
        record<IBrandCampaign>({
          campaignId: key,
          campaignName: maybe(text, ''),
          description: maybe(text, ''),
          legalContent: maybe(text, ''),
          status: maybe(number, 0),
        }),
      ),
      [],
    ),
  );

/** Whether the customer may still join. */
export const userApplyCampaign = (application: ICampaignApplication) =>
  post(
    path`/campaign/isUserApplyCampaign`,
    application,
    maybe(record({ canApply: maybe(flag, false) }), { canApply: false }),
  );

export const applyCampaign = (application: ICampaignApplication) =>
  post(
    path`/campaign/applyCampaign`,
    application,
    maybe(record({ responseMessage: maybe(text) }), { responseMessage: undefined }),
  );

/** Tells the insurer that the customer has scratched his gift codes free. */
export const checkCampaingCodes = (scratched: {
  campaignCodeList: string[];
  externalContactNumber: string;
}) => post(path`/campaign/scratchCampaign`, scratched, anything);

export const getCampaignCode = (request: object) =>
  post(path`/campaign/getCampaignCode`, request, anything);
