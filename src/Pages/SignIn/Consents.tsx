/*
 * Draws one checkbox for each entry of a fixed table, with a link that opens the legal page in a
 * web view. The ticks live in the parent: a toggle hands it a complete new set.
 */
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { LinkedText } from '../../Components/LinkedText';
import { useIdentifier } from '../../Components/useIdentifier';
import { WebViewController } from '../../controllers/overlayControllers';
import { settings } from '../../settings';

export interface IConsents {
  /** The insurer may tell the customer of news and offers. */
  communication: boolean;
  /**
   * Registration keeps its button disabled until this and the clarification are true;
   * communication may stay false.
   */
  contract: boolean;
  clarification: boolean;
}

interface ConsentsProps {
  given: IConsents;
  onChange: (given: IConsents) => void;
}

const { personalData, userAgreement, clarification } = settings.legalPages;

/**
 * The name must be a key of IConsents, and "as const" keeps it a literal type so that given[name]
 * type-checks. The control is the base of the identifiers: "userAgreement" marks the link,
 * "userAgreementCheckbox" the box.
 */
const consents = [
  {
    name: 'communication',
    control: 'communicationAgreement',
    link: 'İletişim İznini',
    after: 'onaylıyorum.',
    page: personalData,
  },
  {
    name: 'contract',
    control: 'userAgreement',
    link: 'Kullanıcı Sözleşmesini',
    after: 'onaylıyorum.',
    page: userAgreement,
  },
  {
    name: 'clarification',
    control: 'clarificationText',
    link: 'Aydınlatma Metnini',
    after: 'okudum.',
    page: clarification,
  },
] as const;

const webView = new WebViewController();

export function Consents({ given, onChange }: ConsentsProps) {
  const identify = useIdentifier();
  return consents.map(({ name, control, link, after, page }) => {
    const toggle = () => onChange({ ...given, [name]: !given[name] });
    return (
      <CheckBoxWithExplanation
        key={name}
        {...identify(`${control}Checkbox`)}
        value={given[name]}
        isRequired={name !== 'communication'}
        handleValue={toggle}
        explanation={
          <LinkedText
            link={link}
            after={after}
            onPress={() => webView.openWebView(page)}
            identifier={identify(control)}
          />
        }
      />
    );
  });
}
