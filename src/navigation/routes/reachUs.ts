import type { ISender } from '../../services/issues';
import type { IRequestResultParams } from './damageReport';

/** Where anybody writes to the insurer and reads what he wrote before. */
export type ReachUsRoutes = {
  ReachUs: undefined;
  /** Opens for a new message when nothing is said. */
  SendMessage: ({ forPreviousMessages: boolean } & IBankRequest) | undefined;
  SendMessageDetails: IRelationToInsured & IBankRequest & (ISender | NoVisitor);
  PreviousMessages: { single: false } | IPreviousMessage;
  MessageSuccessOrFail: IRequestResultParams;
};

interface IBankRequest {
  /** The partner bank's link has led here: it says who writes, and about what. */
  isBankRequest?: boolean;
}

/** What the writer is to the insured person. */
interface IRelationToInsured {
  relative: string;
  /** The insurer's number of the relation, where it has one. */
  contactDetailId?: string;
}

/** A signed-in customer is known: nothing about him travels along. */
type NoVisitor = { [Member in keyof ISender]?: undefined };

/** The one message that a visitor asks for. */
export interface IPreviousMessage {
  single: true;
  tckn: string;
  issueId: string;
  relative: string;
}
