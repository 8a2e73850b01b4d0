/*
 * A checkbox for the consent to store a card, with a link inside its text that opens the legal
 * document as a PDF page. It keeps no state: value comes from the caller.
 */
import { go } from '../../navigation';
import { settings } from '../../settings';
import { CheckBoxWithExplanation } from '../CheckBoxWithExplanation';
import { LinkedText } from '../LinkedText';
import { useProductIdentifier } from '../useIdentifier';

interface CardStorageConsentProps {
  value: boolean;
  /**
   * Receives the opposite of the current value. The box changes only when the caller passes that
   * back as value.
   */
  onChange: (value: boolean) => void;
  isRequired?: boolean;
}

/** The insurer may keep the card for later payments. */
export function CardStorageConsent({ value, onChange, isRequired }: CardStorageConsentProps) {
  // Names both the box and the link within it.
  const identify = useProductIdentifier();
  return (
    <CheckBoxWithExplanation
      {...identify('saveCard')}
      value={value}
      isRequired={isRequired}
      handleValue={() => onChange(!value)}
      explanation={
        <LinkedText
          before="Kredi Kartı bilgilerimin sonraki işlemlerim için kullanılması amacıyla"
          link="bilgilendirme metni"
          after="kapsamında saklanmasını kabul ediyorum.!"
          onPress={() => go('PdfPage', { uri: settings.legalPages.cardStorage, cache: true })}
          identifier={identify('cardStorage')}
        />
      }
    />
  );
}
