import type { IContactCampaign } from '../../services/contactCampaigns';
import type { PictureName } from '../../theme';

/** From the side menu the customer joins campaigns; from his profile he gets the codes of those he joined. */
export type PageType = 'sideMenu' | 'profile';

/** What the area is opened with. It hands it on to its first screen. */
export interface ContactCampaignsParams {
  pageType: PageType;
}

export type ContactCampaignsRoutes = {
  ContactCampaignsList: { pageType?: PageType } | undefined;
  ContactCampaignDetails: {
    campaign: IContactCampaign;
    /** Without it the page asks for the consent to campaign messages instead of showing details. */
    personalApproval: boolean;
    photoSourceUrl: PictureName<'contactCampaigns'>;
    pageType?: PageType;
  };
  ContactCampaignDetailsRules: { campaignConditions: string[] };
};
