/*
 * Draws the sentence of consent with a link in its middle that opens the page on personal data. It
 * neither asks for nor keeps the customer's answer; the caller supplies only the identifier of the
 * link.
 */
import { AcceptanceController } from '../controllers/overlayControllers';
import { settings } from '../settings';
import { LinkedText } from './LinkedText';
import type { Identifier } from './useIdentifier';

const showPersonalDataPage = () =>
  new AcceptanceController().openWebView('', settings.legalPages.personalData);

/** What a customer agrees to who lets the insurer tell him of campaigns. */
export const CampaignConsent = ({ link }: { link: Identifier }) => (
  <LinkedText
    before="Ürün, hizmet, kampanya ve anketler hakkında tarafımla iletişime geçilmesine ve tarafıma bilgilendirme yapılmasına"
    link="belirtilen esaslar"
    after="çerçevesinde onay veriyorum."
    onPress={showPersonalDataPage}
    identifier={link}
  />
);
