/*
 * Loads a customer's campaigns and shows them on two tabs, active and ended. The page type from
 * the route decides which pair of lists is used and whether the details need a consent. The hook
 * holds the reading and repeats it on the campaign-consent event, while the screen unpacks its
 * answer for the two pages. A press on a card opens the details with the campaign in the params,
 * so they do not have to load it themselves.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { TabbedPages } from '../../Components/NewDynamicTabs/TabbedPages';
import { PageContainer } from '../../Components/PageContainer';
import { useIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import { subscribe } from '../../controllers/eventBus';
import { AlertController } from '../../controllers/overlayControllers';
import type { ContactCampaignsRoutes, PageType } from '../../navigation/routes/contactCampaigns';
import { NOT_COMPLETED } from '../../services/client/backend.types';
import { getContactChannelCampaigns, type IContactCampaign } from '../../services/contactCampaigns';
import { getContactDataApprovalStatus } from '../../services/profile';
import { useContact } from '../../stores';
import { awaited } from '../../stores/areas';
import { CampaignCards } from './CampaignCards';

/**
 * Stands in while there is no answer, so that both pages render as empty and show the notice about
 * the reading.
 */
const nothingRead = { active: [], ended: [], hasConsent: false };

const ACTIVE = 0;
const ENDED = 1;

const tabs = [
  { key: ACTIVE, title: 'Aktif Kampanyalar' },
  { key: ENDED, title: 'Biten Kampanyalar' },
];

/** The campaigns that the customer can join or, opened from his profile, those he has joined. */
export function ContactCampaignsList({
  navigation,
  route,
}: StackScreenProps<ContactCampaignsRoutes, 'ContactCampaignsList'>) {
  const pageType = route.params?.pageType;
  const campaigns = useContactCampaigns(pageType);
  const { active, ended, hasConsent } = campaigns.answer ?? nothingRead;
  const identify = useIdentifier();

  // From the side menu the details open even if hasConsent is false. From the profile, a
  // campaignApproval of false leads to the consent card.
  const showDetails = (campaign: IContactCampaign) =>
    navigation.navigate('ContactCampaignDetails', {
      campaign,
      personalApproval: pageType === 'sideMenu' || hasConsent,
      photoSourceUrl: 'contactCampaign1',
      pageType,
    });

  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <TabbedPages
        {...identify('tabs')}
        tabs={tabs}
        renderPage={({ key }, width) => (
          <CampaignCards
            reading={campaigns}
            campaigns={key === ACTIVE ? active : ended}
            hasEnded={key === ENDED}
            onPress={showDetails}
            width={width}
          />
        )}
      />
    </PageContainer>
  );
}

/** Reads the lists when the screen opens, and once more when the customer has given his consent. */
function useContactCampaigns(pageType?: PageType) {
  const { externalContactNumber } = useContact();
  const reading = useReading(async (area) => {
    try {
      return await awaited(() => readCampaigns(externalContactNumber, pageType), area);
    } catch (failure) {
      tellNotCompleted();
      // Thrown on after the alert, so that the reading itself learns of the failure and the empty
      // pages can tell of it.
      throw failure;
    }
  }, externalContactNumber);

  // The effect subscribes once, with no dependencies, yet the effect event calls the latest again.
  // What subscribe returns serves as the effect's cleanup.
  const readAgain = useEffectEvent(reading.again);
  useEffect(() => subscribe('campaign-consent', () => readAgain()), []);
  return reading;
}

async function readCampaigns(contactNo: string, pageType?: PageType) {
  // A failure here rejects the whole reading, while a failure of the consent below is caught,
  // reported and counted as no consent.
  const lists = await getContactChannelCampaigns({ contactNo });
  // The campaigns are there all the same. Their details ask for the consent where they need it.
  const consent = await getContactDataApprovalStatus(contactNo).catch(tellNotCompleted);
  const [active, ended] =
    pageType === 'sideMenu'
      ? [lists.nonAppliedCampaignsActive, lists.nonAppliedCampaignsPast]
      : [lists.appliedCampaignsActive, lists.appliedCampaignsPast];
  return { active, ended, hasConsent: consent?.campaignApproval ?? false };
}

const tellNotCompleted = () => new AlertController().alert('Uyarı', NOT_COMPLETED);
