import { useState } from 'react';
import { ViewDoc } from '../Components/ViewDoc';
import { LoadingController } from '../controllers/overlayControllers';
import { getProposalDetailsAsPdf } from '../services/policy';

const loading = new LoadingController();

/** The document of a proposal: `showProposalPdf` fetches it, and `viewer` shows it. */
export function useProposalPdf() {
  const [uri, setUri] = useState('');
  const [isShown, setIsShown] = useState(false);

  const showProposalPdf = async (proposalNumber: string, revisionNumber: string) => {
    try {
      const pdf = await loading.during(() =>
        getProposalDetailsAsPdf({ proposalNumber, revisionNumber }),
      );
      setUri(`data:application/pdf;base64,${pdf}`);
      setIsShown(true);
    } catch {
      // The customer has been told why, and may ask again.
    }
  };

  return {
    showProposalPdf,
    viewer: <ViewDoc uri={uri} showModal={isShown} setShowModal={setIsShown} />,
  };
}
