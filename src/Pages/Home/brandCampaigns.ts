import { AlertController } from '../../controllers/overlayControllers';
import { heard } from '../../navigation/heard';
import {
  applyCampaign,
  getBrandCampaigns,
  type IBrandCampaign,
  userApplyCampaign,
} from '../../services/campaign';
import { loadApprovals, updateContactCampaignStatus } from '../../services/profile';
import { useContact } from '../../stores';
import type { Area } from '../../stores/areas';
import { showBrandCampaignModal } from './brandCampaignModal';

const OPEN = 1;

const alerts = new AlertController();

/**
 * Offers the customer the raffle that is open now, unless he has joined it, and tells whether there
 * was one. Never fails, and troubles nobody who has left the home screen meanwhile: it is looked
 * up anew when he comes back.
 */
export async function fetchBrandCampaigns(
  area: Area,
  isStillHome: () => boolean,
): Promise<boolean> {
  const campaigns = await getBrandCampaigns().catch(() => []);
  const campaign = campaigns.find(({ status }) => status === OPEN);
  if (!campaign || !isStillHome()) return false;

  const canApply = await isUserApplyCampaign(campaign.campaignId, useContact.getState().tckn);
  if (!canApply || !isStillHome()) return false;
  showBrandCampaignModal(campaign, (given) => controllCampaignApproval(area, given));
  return true;
}

const isUserApplyCampaign = (campaignId: IBrandCampaign['campaignId'], tckn: string) =>
  userApplyCampaign({ campaignId, tckn }).then(
    ({ canApply }) => canApply,
    () => false,
  );

/** Joining needs the consent to campaign messages, which the customer has just ticked. */
async function controllCampaignApproval(area: Area, { campaignId, campaignName }: IBrandCampaign) {
  const joining = await heard(
    async () => {
      await makeSureOfConsent(area);
      return applyCampaign({ campaignId, tckn: useContact.getState().tckn });
    },
    {
      onFailure: () =>
        alerts.successAlert(
          campaignName,
          'Kampanya Katılımı başarısız olmuştur. Lütfen Daha sonra tekrar deneyin',
          [closeButton('Tamam')],
          'warning',
        ),
    },
  );
  if (!joining) return;
  alerts.successAlert('Tebrikler!', joining.responseMessage, [closeButton('Ana Menü')], 'warning');
}

async function makeSureOfConsent(area: Area) {
  const { externalContactNumber } = useContact.getState();
  const hasConsent = async () => (await loadApprovals(externalContactNumber)).campaignApproval;

  if (await hasConsent()) return;
  await updateContactCampaignStatus(area, { externalContactNumber, campaignFlag: 1 });
  if (!(await hasConsent())) throw new Error('The consent has not been kept');
}

const closeButton = (label: string) => ({ label, action: () => {} });
