/*
 * Fetches the PDF of a policy and holds the state of the two windows involved, the list of
 * endorsements and the viewer. The caller must render `windows`, or `showPdf` changes state
 * without anything appearing.
 */
import { useState } from 'react';
import { ViewDoc } from '../../../Components/ViewDoc';
import { tellUnavailable } from '../../../controllers/tellUnavailable';
import { heard } from '../../../navigation/heard';
import { getPolicyPdf } from '../../../services/policyOperations';
import { type IPolicy, useContact } from '../../../stores';
import { PdfListModal } from '../PdfListModal';
import { endorsementsOf, isExpiredOrFuture } from './documents';

/** `showPdf` opens the document of a policy, or the choice between its endorsements, in `windows`. */
export function usePolicyPdf(policy: IPolicy) {
  const [isListOpen, setIsListOpen] = useState(false);
  const [isShown, setIsShown] = useState(false);
  const [uri, setUri] = useState('');

  // Asks for no more than an endorsement number, so that both the policy itself and a row of the
  // list can be passed in. The list closes before the request starts.
  const fetchPdf = async ({ endorsementNumber }: { endorsementNumber: string }) => {
    const { policyNumber, renewalNumber } = policy;
    setIsListOpen(false);
    const address = await heard(
      () =>
        getPolicyPdf({
          tckn: useContact.getState().tckn,
          policyNumber,
          renewalNumber,
          endorsementNumber,
          checkExpiredAndFuturePolicies: isExpiredOrFuture(policy),
        }),
      { onFailure: () => tellUnavailable() },
    );
    // The failure has already been told by `onFailure`, so the viewer just stays closed.
    if (address === undefined) return;
    // The address is set before the viewer is shown, and replaces that of a document viewed
    // earlier.
    setUri(address);
    setIsShown(true);
  };

  return {
    // `00` means that there are no endorsements to choose from. With `02` the list offers three
    // documents.
    showPdf: () => (policy.endorsementNumber === '00' ? fetchPdf(policy) : setIsListOpen(true)),
    windows: (
      <>
        <PdfListModal
          title="Pdf Görüntüle"
          visible={isListOpen}
          setVisible={setIsListOpen}
          documents={endorsementsOf(policy)}
          onItemPress={fetchPdf}
        />
        <ViewDoc uri={uri} showModal={isShown} setShowModal={setIsShown} />
      </>
    ),
  };
}
