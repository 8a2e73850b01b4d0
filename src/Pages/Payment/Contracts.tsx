/*
 * Draws the two consents that stand before a payment, each with a link to its document. The state
 * belongs to the caller: a press hands a complete new Acceptance to onChange, and the boxes change
 * once it comes back as accepted.
 */
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { LinkedText } from '../../Components/LinkedText';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { WebViewController } from '../../controllers/overlayControllers';
import { settings } from '../../settings';

/** The distance sales contract of all products. */
const allSalesAggreement = `${settings.sites.insurer}/Files/MesafeliSatisSozlesmesi.pdf`;

interface Acceptance {
  /** The information form. */
  privacyCheckBox: boolean;
  /** The distance sales contract. */
  salesCheckBox: boolean;
}

/**
 * One shared object to start from. It must not be mutated, and Contracts keeps to that by
 * spreading into a new object.
 */
export const nothingAccepted: Acceptance = { privacyCheckBox: false, salesCheckBox: false };

interface ContractsProps {
  accepted: Acceptance;
  /**
   * Receives both answers, also the one that did not change, so the caller can store the value as
   * it is.
   */
  onChange: (accepted: Acceptance) => void;
  informationForm: string | undefined;
}

/**
 * The information form may be undefined or empty; a press on its link then does nothing. The sales
 * contract has a fixed address and always opens.
 */
const open = (document?: string) => {
  if (document) new WebViewController().openWebView(document);
};

/** What the customer must have read before he pays. */
export function Contracts({ accepted, onChange, informationForm }: ContractsProps) {
  const identify = useProductIdentifier();
  // The next value is the opposite of the one drawn. If only the first box is ticked, pressing the
  // second gives true for both.
  const { privacyCheckBox, salesCheckBox } = accepted;
  return (
    <>
      <CheckBoxWithExplanation
        {...identify('privacyCheckBox')}
        isRequired
        value={privacyCheckBox}
        handleValue={() => onChange({ ...accepted, privacyCheckBox: !privacyCheckBox })}
        explanation={
          <LinkedText
            link="Bilgilendirme Formunu"
            after="okudum, onaylıyorum."
            onPress={() => open(informationForm)}
            identifier={identify('informationForm')}
          />
        }
      />
      <CheckBoxWithExplanation
        {...identify('salesCheckBox')}
        isRequired
        value={salesCheckBox}
        handleValue={() => onChange({ ...accepted, salesCheckBox: !salesCheckBox })}
        explanation={
          <LinkedText
            link="Mesafeli Satış Sözleşmesini"
            after="okudum ve onaylıyorum."
            onPress={() => open(allSalesAggreement)}
            identifier={identify('salesContract')}
          />
        }
      />
    </>
  );
}
