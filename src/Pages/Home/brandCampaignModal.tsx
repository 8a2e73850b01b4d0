/*
 * Opens the popup that offers a raffle, with a button to join and two statements about consent and
 * legal terms. Joining itself is left to the caller, whose function gets the campaign back when
 * the button is pressed.
 */
import { CampaignConsent } from '../../Components/CampaignConsent';
import { LinkedText } from '../../Components/LinkedText';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { AcceptanceController, PopupController } from '../../controllers/overlayControllers';
import type { IBrandCampaign } from '../../services/campaign';

export function showBrandCampaignModal(
  campaign: IBrandCampaign,
  join: (campaign: IBrandCampaign) => void,
) {
  const { campaignName, description, legalContent } = campaign;
  new PopupController().popup1(
    campaignName,
    description,
    legalContent,
    [{ label: 'Çekilişe Katıl', action: () => join(campaign) }],
    [
      { cbType: 'webView', explanation: () => <ContactConsent /> },
      { cbType: 'acceptance', explanation: () => <LegalText text={legalContent} /> },
    ],
    'warning',
  );
}

/**
 * A component of its own, because the identifier comes from a hook and the popup takes a plain
 * function that returns an element.
 */
function ContactConsent() {
  const identify = useProductIdentifier();
  return <CampaignConsent link={identify('textLink')} />;
}

/**
 * The same legal text is the popup's third argument; here the link opens it in the acceptance
 * view.
 */
function LegalText({ text }: { text: string }) {
  const identify = useProductIdentifier();
  return (
    <LinkedText
      before="Çekiliş ile ilgili"
      link="yasal metni"
      after="ve kampanya koşullarını kabul ediyorum."
      onPress={() => new AcceptanceController().acceptance('Çekiliş Yasal Metni', text)}
      identifier={identify('textLink1')}
    />
  );
}
