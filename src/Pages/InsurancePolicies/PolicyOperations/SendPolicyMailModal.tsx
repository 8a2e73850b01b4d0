/*
 * Asks for an e-mail address and sends the policy there. The parent decides when the window is
 * open and what follows, while the address typed is kept here. A success is reported through
 * `showSuccessModal`; a failure closes the window and is told to the customer.
 */
import { useState } from 'react';
import { DialogWindow } from '../../../Components/Overlays/DialogWindow';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../../Components/useIdentifier';
import { ValidatorProvider } from '../../../Components/ValidatorProvider';
import { tellUnavailable } from '../../../controllers/tellUnavailable';
import { done } from '../../../navigation/heard';
import { mailSource, sendPolicyMail } from '../../../services/policyOperations';
import { type IPolicy, useContact } from '../../../stores';
import { logPolicyEvent } from '../logPolicyEvent';
import { isExpiredOrFuture } from './documents';

interface SendPolicyMailModalProps {
  policy: IPolicy;
  showModal: boolean;
  handleHide: () => void;
  /** The policy is on its way. */
  showSuccessModal: () => void;
}

/** Sends a policy to an e-mail address, which is the customer's own unless he writes another one. */
export function SendPolicyMailModal({
  policy,
  showModal,
  handleHide,
  showSuccessModal,
}: SendPolicyMailModalProps) {
  const identify = useIdentifier();
  const { email: known } = useContact();
  // Undefined means that nothing has been typed yet, which differs from an emptied field.
  const [typed, setTyped] = useState<string>();
  // `??` falls through only on null or undefined. A customer who clears the field thus keeps it
  // empty, where `||` would put the known address back at once.
  const email = typed ?? known?.email ?? '';
  const isValid = new ValidatorProvider().emailValidator(email);

  const send = async () => {
    const { policyNumber, renewalNumber, endorsementNumber } = policy;
    // The event is logged after the awaited request, so a mail that fails is not counted as sent.
    const isSent = await done(
      async () => {
        await sendPolicyMail({
          tckn: useContact.getState().tckn,
          email,
          policyNumber,
          renewalNumber,
          endorsementNumber,
          ...mailSource(policy),
          checkExpiredAndFuturePolicies: isExpiredOrFuture(policy),
        });
        logPolicyEvent('policy_info_sent', policy);
      },
      {
        // Hides this window before the message appears, so that the two do not lie on top of each
        // other.
        onFailure() {
          handleHide();
          tellUnavailable();
        },
      },
    );
    // There is no `handleHide` on this path: the parent keeps a single open window, so showing the
    // success replaces this one.
    if (isSent) showSuccessModal();
  };

  return (
    <DialogWindow
      isOpen={showModal}
      title="Poliçemi e-posta adresime gönder"
      buttons={[{ label: 'Gönder', action: send }]}
      canContinue={isValid}
      onClose={handleHide}
      identifiers={{ close: identify('closeMail'), buttons: [identify('sendToMail')] }}
    >
      <TextInputHoveringLabel
        {...identify('email')}
        label="E-posta Adresi"
        value={email}
        onChangeText={setTyped}
        error={isValid ? undefined : 'Geçersiz e-posta adresi'}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
      />
    </DialogWindow>
  );
}
