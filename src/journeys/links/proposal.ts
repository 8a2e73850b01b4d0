/*
 * Reads the query of a proposal link and opens the proposal page with the type, sales channel and
 * title that suit it. An operation id outweighs a proposal number, and a link that yields no kind
 * leads to the home screen.
 */
import { goHome } from '../../navigation';
import { openArea } from '../../navigation/areas';
import type { IProposalLinkParams, ProposalKind } from '../../navigation/routes/offers';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { queryOf } from './linkText';

const kind = (
  type: ProposalKind['type'],
  salesChannel = DEFAULT_SALES_CHANNEL,
  headerTitle = 'Sigorta Satın Al',
): ProposalKind => ({ type, salesChannel, headerTitle });

const whatsappProposal = kind('whatsappToProposal', '2000030');

/** Opens the proposal that a salesperson, a call operator or the insurer sent to the customer. */
export function redirectProposal(link: string) {
  const query = queryOf(link);
  // A parameter that is missing reads as null and is turned into undefined here, which is what
  // kindOf compares with. Lower case lets from=SMS match 'sms'.
  const sent = {
    from: query.get('from')?.toLowerCase(),
    proposalNumber: query.get('proposalNumber') ?? undefined,
    operationId: query.get('operationId') ?? undefined,
  };
  const proposal = kindOf(link, sent);
  if (!proposal) {
    goHome();
    return;
  }
  const params: IProposalLinkParams = { ...proposal, ...sent, smsId: sent.operationId };
  openArea('HomeToUserOffers', { screen: 'ProposalUserDetails', params });
}

type Sent = Pick<IProposalLinkParams, 'from' | 'proposalNumber' | 'operationId'>;

/**
 * With operationId=7 and cascoSmsProposal in the link the type is smsIdProposal; with neither SMS
 * word it is callOperatorProposal on channel 2000013.
 */
function kindOf(link: string, { from, proposalNumber, operationId }: Sent) {
  if (operationId !== undefined) {
    if (link.includes('cascoSmsProposal')) {
      return kind('smsIdProposal', DEFAULT_SALES_CHANNEL, 'Kasko Sigortası');
    }
    if (link.includes('residenceSmsProposal')) {
      return kind('smsIdProposal', DEFAULT_SALES_CHANNEL, 'Konut Sigortası');
    }
    return kind('callOperatorProposal', '2000013');
  }
  if (proposalNumber === undefined) return undefined;
  if (link.includes('whatsappToProposal')) return whatsappProposal;
  // Any other sender, such as from=fax, falls through and gives undefined.
  switch (from) {
    case 'whatsapp':
      return whatsappProposal;
    case 'sms':
      return kind('smsToProposal');
    case undefined:
      return kind('mailToProposal');
  }
}
