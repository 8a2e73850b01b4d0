import { AlertController } from '../../controllers/overlayControllers';
import { type BackendAnswer, type BackendRequest, refusal } from './backend.types';

const ALERT_DELAY = 400;
export const NO_CONNECTION = 'Lütfen internet bağlantınızı kontrol edip tekrar deneyiniz.';

/** Calls whose failure the customer need not hear of, or hears of from the screen itself. */
const SILENT_ERROR_URL_LIST = [
  'policy/getActivePolicies',
  'policy/getPassivePolicies',
  'profile/getContactDataApprovalStatus',
  'vehicle/casco/getPolicyCoverDetails',
  'phone/getAgencyForContact/',
  'policyOperations/getPdf',
  'policyOperations/sendPolicyByEmail',
  'profile/getContactByIdentifier/',
  'vehicle/getPolicyAssetDetails',
  'claim/getClaimListByPolicyNo/',
  'claim/getClaimListByTckn/',
  'house/calculate-prim-residance',
  'app-to-app/user-info',
  'notifications/checkNotifications',
  'proposal/activeProposals',
  'callOperator/get-call-operator-proposal-value',
  'vehicle/traffic/cancelPolicy',
  'login/updateDeviceLoginStatus',
  'policy/getDocumentPdfByDocumentType',
  'policy/campaigns',
  'address/getUavtAddressCodeDetail',
  'userpoint/getCampaignEventResponseDto/',
  'userpoint/getUserBadgeStatus/',
  'userpoint/getCustomerLoyaltyDetailPoints/',
  'userpoint/campaignMatch/',
  'userpoint/getCustomerLoyaltyPoints/',
  '/login/refreshToken',
  '/profile/logContactApproval',
  'vehicle/getKKBFindeksScore',
  '/policyOperations/savePolicyLogFromLink',
  '/campus-management/getContactCampaignGiftCodes',
  '/llm/getLLMResponse',
];

const alertController = new AlertController();

/** What the customer sees when a call fails, before the screen that made it says anything. */
export const AlertHandler = {
  handleHttpError(request: BackendRequest, answer?: BackendAnswer) {
    switch (answer?.status) {
      case 200:
      case 403:
        return;
      case 503:
        alertController.blocker('Bilgilendirme', refusal(answer).exceptionMsg);
        return;
      default:
        AlertHandler.showServerAlert(request, answer);
    }
  },

  showServerAlert({ url }: BackendRequest, answer?: BackendAnswer) {
    if (SILENT_ERROR_URL_LIST.some((part) => url.includes(part))) return;
    const message = answer ? refusal(answer).exceptionMsg : NO_CONNECTION;
    setTimeout(() => alertController.alert('Uyarı', message), ALERT_DELAY);
  },
};
