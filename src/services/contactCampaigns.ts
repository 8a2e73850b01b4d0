/*
 * Posts requests about the insurer's campaigns and reads each answer through a schema, so that
 * callers get typed values instead of raw JSON. The customer's campaigns by state and his personal
 * list share one schema for a campaign and therefore have the same shape. The headers for agency
 * and sales channel are built anew with each call, so they follow a change of either.
 */
import type { InsurerKey } from '../stores';
import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { path, post } from './client';
import { anything, into, key, list, maybe, member, moment, record, text } from './client/schemas';

/** A campaign that the insurer offers to one customer. */
export interface IContactCampaign {
  campaignId: InsurerKey;
  campaignName: string;
  campaignDetail: { description: string };
  campaignEndDate?: string;
}

/** The customer's campaigns, by whether he has joined them and whether they still run. */
export interface IContactChannelCampaigns {
  nonAppliedCampaignsActive: IContactCampaign[];
  nonAppliedCampaignsPast: IContactCampaign[];
  appliedCampaignsActive: IContactCampaign[];
  appliedCampaignsPast: IContactCampaign[];
}

/**
 * Only `campaignId` has no fallback. A campaign without a detail gets one with an empty
 * description, so `campaignDetail.description` can be read without a check.
 */
const campaigns = list(
  record<IContactCampaign>({
    campaignId: key,
    campaignName: maybe(text, ''),
    campaignDetail: maybe(record({ description: maybe(text, '') }), { description: '' }),
    campaignEndDate: maybe(moment),
  }),
);

interface ICampaignOfContact {
  campaignId: IContactCampaign['campaignId'];
  /** His `externalContactNumber`. */
  contactNumber: string;
}

export interface IParticipation extends ICampaignOfContact {
  /**
   * Only an empty object fits this type: joining has no parameters to tell, yet the field is part
   * of the request.
   */
  parameters: { parametersInfo: Record<string, never> };
}

export const getContactChannelCampaigns = (customer: { contactNo: string }) =>
  post(
    path`/campus-management/contactChannelCampaigns`,
    customer,
    record<IContactChannelCampaigns>({
      nonAppliedCampaignsActive: campaigns,
      nonAppliedCampaignsPast: campaigns,
      appliedCampaignsActive: campaigns,
      appliedCampaignsPast: campaigns,
    }),
    getHeadersForAgencyAndSalesChannel(),
  );

/**
 * The list comes wrapped in `campaigns` and is handed on bare. The customer is named by
 * `contactNumber` here but by `contactNo` in `getContactChannelCampaigns`, so one request object
 * does not fit both.
 */
export const getContactGiftCodes = (customer: { contactNumber: string }) =>
  post(
    path`/campus-management/personalCampaignList`,
    customer,
    member('campaigns', campaigns),
    getHeadersForAgencyAndSalesChannel(),
  );

/** The conditions of a campaign. */
export const getContactCampaignDetails = (campaign: Pick<IContactCampaign, 'campaignId'>) =>
  post(
    path`/campus-management/getContactCampaignDetails`,
    campaign,
    into(
      member('descriptionInfos', list(member('conditions', list(text)))),
      ([conditions = []]) => conditions,
    ),
    getHeadersForAgencyAndSalesChannel(),
  );

/**
 * Nothing is read from the answer: the caller learns that he has joined from the call not failing.
 */
export const participateContactCampaign = (participation: IParticipation) =>
  post(
    path`/campus-management/participateContactCampaign`,
    participation,
    anything,
    getHeadersForAgencyAndSalesChannel(),
  );

/**
 * The flag and the headers travel in one options object, hence the spread: passing `isQuiet` alone
 * would lose the agency and the channel.
 */
export const getContactCampaignGiftCodes = (campaign: ICampaignOfContact) =>
  post(
    path`/campus-management/getContactCampaignGiftCodes`,
    campaign,
    member('codes', list(text)),
    { ...getHeadersForAgencyAndSalesChannel(), isQuiet: true },
  );
