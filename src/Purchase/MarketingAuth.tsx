import { useEffect, useEffectEvent, useState } from 'react';
import { CheckBoxWithExplanation } from '../Components/CheckBoxWithExplanation';
import { LinkedText } from '../Components/LinkedText';
import type { Form } from '../Components/useForm';
import { useProductIdentifier } from '../Components/useIdentifier';
import { WebViewController } from '../controllers/overlayControllers';
import { go } from '../navigation';
import { settings } from '../settings';
import { useAuth, useDataApproval } from '../stores';
import type { UserFields } from './userFields';

interface MarketingAuthProps {
  form: Form<Pick<UserFields, 'marketingAuth' | 'marketingAuth2'>>;
  /** Of the ticked boxes. */
  color?: string;
  /** For a screen with more boxes of their name. */
  position?: number;
}

const { personalData, commercialMessages } = settings.legalPages;

const consents = [
  {
    field: 'marketingAuth2',
    control: 'checkBoxComponent2',
    before:
      'Ürün, hizmet, kampanya ve anketler hakkında tarafımla ticari elektronik ileti gönderilmesi ve pazarlama amacıyla iletişime geçilmesine',
    link: 'belirtilen esaslar',
    after: 'çerçevesinde onay veriyorum.',
    openLink: () => go('PdfPage', { uri: commercialMessages, cache: true }),
  },
  {
    field: 'marketingAuth',
    control: 'checkBoxComponent',
    before: 'Teklif ve poliçe işlemlerinin yürütülmesi amacıyla işlenen kişisel verilere ilişkin',
    link: 'aydınlatma metnini',
    after: 'okudum.',
    openLink: () => new WebViewController().openWebView(personalData),
  },
] as const;

/**
 * The two consents of a purchase. A customer whose consent to commercial messages is on record has
 * given both, and does not see them.
 */
export function MarketingAuth({ form, color, position }: MarketingAuthProps) {
  const identify = useProductIdentifier();
  const { isUserLoggedIn } = useAuth();
  const { approvals } = useDataApproval();
  const isOnRecord = isUserLoggedIn && approvals.campaignApproval;
  // Boxes that a visitor has ticked do not vanish when he signs in on his way.
  const [wasAsked] = useState(!isOnRecord);

  const setBoth = useEffectEvent((isGiven: boolean) =>
    form.set({ marketingAuth: isGiven, marketingAuth2: isGiven }),
  );
  useEffect(() => {
    if (!isOnRecord) return;
    setBoth(true);
    return () => setBoth(false);
  }, [isOnRecord]);

  if (isOnRecord && !wasAsked) return null;
  return consents.map(({ field, control, openLink, ...text }) => (
    <CheckBoxWithExplanation
      key={field}
      {...identify(control, position)}
      value={form.values[field]}
      isRequired={field === 'marketingAuth'}
      handleValue={() => form.set({ [field]: !form.values[field] })}
      color={color}
      explanation={<LinkedText {...text} onPress={openLink} identifier={identify('textLink')} />}
    />
  ));
}
