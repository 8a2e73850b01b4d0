import { type IProposal, usePayment, useProposal } from '../../stores';
import { twoDigits } from '../Payment/bill';

export type OwnProposal = ReturnType<typeof ownProposal>;

/**
 * The proposal of a page: the one that is selected when it opens. The payment goes by the selected one,
 * too, but a link may lead to another proposal over the page.
 */
export function ownProposal() {
  const { selectedProposal: proposal } = useProposal.getState();
  let { proposalNumber } = proposal;

  const own = {
    proposal,

    /** As the payment and the document go by it. */
    select() {
      const { selectedProposal } = useProposal.getState();
      if (String(selectedProposal.proposalNumber) === String(proposalNumber)) return;
      own.replaceBy(proposal);
    },

    /** Another price can give it another number. */
    replaceBy(repriced: IProposal) {
      proposalNumber = repriced.proposalNumber;
      useProposal.getState().setSelectedProposal(repriced);
      keepRevision(repriced);
    },
  };
  return own;
}

/** The next request about the proposal names it, and so does the payment. */
export const keepRevision = ({ revisionNumber }: Pick<IProposal, 'revisionNumber'>) =>
  usePayment.getState().setRevisionNumber(twoDigits(revisionNumber));
