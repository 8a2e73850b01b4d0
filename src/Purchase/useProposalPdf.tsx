/*
 * Fetches the PDF of a proposal and shows it from memory, as a base64 data URI held in state. The
 * caller has to render `viewer`, which gets `setIsShown` to close itself with.
 */
import { useState } from 'react';
import { ViewDoc } from '../Components/ViewDoc';
import { heard } from '../navigation/heard';
import { getProposalDetailsAsPdf } from '../services/policy';
import type { InsurerKey } from '../stores';

/** The document of a proposal: `showProposalPdf` fetches it, and `viewer` shows it. */
export function useProposalPdf() {
  const [uri, setUri] = useState('');
  const [isShown, setIsShown] = useState(false);

  const showProposalPdf = async (proposalNumber: InsurerKey, revisionNumber: InsurerKey) => {
    const pdf = await heard(() => getProposalDetailsAsPdf({ proposalNumber, revisionNumber }));
    // Without a document the viewer stays as it is, closed or on the earlier one.
    if (!pdf) return;
    setUri(`data:application/pdf;base64,${pdf}`);
    setIsShown(true);
  };

  return {
    showProposalPdf,
    viewer: <ViewDoc uri={uri} showModal={isShown} setShowModal={setIsShown} />,
  };
}
