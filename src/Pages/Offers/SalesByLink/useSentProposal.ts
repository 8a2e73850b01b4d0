import { useRef, useState } from 'react';
import type { OffersRoutes } from '../../../navigation/routes/offers';
import {
  type CallOperatorStatus,
  getCAProposalValue,
  updateCallOperatorProposalStatus,
} from '../../../services/callOperator';

/** The number of the proposal that a link is about. That of a call operator names only an operation. */
export function useSentProposal(link: OffersRoutes['ProposalUserDetails']) {
  const operationId = link.type === 'callOperatorProposal' ? (link.operationId ?? '') : undefined;
  const [heard, setHeard] = useState<{ operationId: string; proposalNumber: string }>();
  const isClickReported = useRef(false);

  const proposalNumber =
    operationId === undefined
      ? (link.proposalNumber ?? '')
      : heard?.operationId === operationId
        ? heard.proposalNumber
        : '';

  /** Only call operators want to know how far the customer has come. */
  const report = (status: CallOperatorStatus) =>
    updateCallOperatorProposalStatus({ smsId: operationId, status });

  return {
    operationId,
    proposalNumber,
    report,

    /** The number of the proposal. The operator is asked for it if need be: empty when that has failed. */
    async find(): Promise<string> {
      if (proposalNumber || !operationId) return proposalNumber;
      const answer = await getCAProposalValue(operationId).catch(() => undefined);
      if (!answer?.proposalNumber) return '';
      setHeard({ operationId, proposalNumber: answer.proposalNumber });
      if (!isClickReported.current) report('LINK_CLICKED');
      isClickReported.current = true;
      return answer.proposalNumber;
    },
  };
}
