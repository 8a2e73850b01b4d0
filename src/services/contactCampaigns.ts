import { getHeadersForAgencyAndSalesChannel } from './agencyAndChannel';
import { anything, path, post, record } from './client';

/** A campaign that the insurer offers to one customer. */
export interface IContactCampaign {
  campaignId: string | number;
  campaignName: string;
  campaignDetail?: { description?: string };
  campaignEndDate?: string;
}

export const CampaignType = { Participation: 'participation', Sale: 'sale' } as const;

/** The customer's campaigns, by whether he has joined them and whether they still run. */
export interface IContactChannelCampaigns {
  nonAppliedCampaignsActive?: IContactCampaign[];
  nonAppliedCampaignsPast?: IContactCampaign[];
  appliedCampaignsActive?: IContactCampaign[];
  appliedCampaignsPast?: IContactCampaign[];
}

interface ICampaignOfContact {
  campaignId: IContactCampaign['campaignId'];
  /** His `externalContactNumber`. */
  contactNumber: string;
}

export interface IParticipation extends ICampaignOfContact {
  parameters: { parametersInfo: Record<string, never> };
}

export const getContactChannelCampaigns = (customer: { contactNo: string }) =>
  post(
    path`/campus-management/contactChannelCampaigns`,
    customer,
    record<IContactChannelCampaigns>,
    getHeadersForAgencyAndSalesChannel(),
  );

export const getContactGiftCodes = (customer: { contactNumber: string }) =>
  post(
    path`/campus-management/personalCampaignList`,
    customer,
    record<{ campaigns?: IContactCampaign[] }>,
    getHeadersForAgencyAndSalesChannel(),
  );

export const getContactCampaignDetails = (campaign: Pick<IContactCampaign, 'campaignId'>) =>
  post(
    path`/campus-management/getContactCampaignDetails`,
    campaign,
    record<{ descriptionInfos?: { conditions?: string[] }[] }>,
    getHeadersForAgencyAndSalesChannel(),
  );

export const participateContactCampaign = (participation: IParticipation) =>
  post(
    path`/campus-management/participateContactCampaign`,
    participation,
    anything,
    getHeadersForAgencyAndSalesChannel(),
  );

export const getContactCampaignGiftCodes = (campaign: ICampaignOfContact) =>
  post(
    path`/campus-management/getContactCampaignGiftCodes`,
    campaign,
    record<{ codes?: string[] }>,
    {
      ...getHeadersForAgencyAndSalesChannel(),
      isQuiet: true,
    },
  );
