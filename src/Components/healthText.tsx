import { WebViewController } from '../controllers/overlayControllers';
import { settings } from '../settings';
import { LinkedText } from './LinkedText';
import type { Identifier } from './useIdentifier';

/** The consent without which the insurer may not process what a customer says about his health. */
export const healthText = (identifier: Identifier) => (
  <LinkedText
    before="Sağlık Açık Rıza Beyanı kapsamında sağlık verilerimin işlenmesine dair"
    link="belgeyi"
    after="okudum ve kişisel verilerimin işlenmesine izin veriyorum."
    onPress={() => new WebViewController().openWebView(settings.legalPages.healthConsent)}
    identifier={identifier}
  />
);
