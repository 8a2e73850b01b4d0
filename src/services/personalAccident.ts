import type { IExtCodeRef, IOffer } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { path, post } from './client';
import { record } from './client/schemas';
import { namedCovers, offered, packages } from './offer';

export interface IPersonalAccidentRequest {
  extContactNumber: string;
  tckn: string;
  /** "1", "2" or "3": the package that the customer has chosen from the list of products. */
  policyCode?: string;
  packageTypeVORef: '';
}

export interface IPersonalAccidentProposal extends IOffer {
  /** The name of each cover, and its amount: "0.0" for one that is included without any. */
  covers: IExtCodeRef[];
}

const proposal = record<IPersonalAccidentProposal>({ ...offered, covers: namedCovers });

/** Offers the variants of an accident package, each at its price. */
export const createProposal = ({
  _createProposalReq,
  agencyCode,
}: { _createProposalReq: IPersonalAccidentRequest } & Seller) =>
  post(
    path`/personalAccident/createPersonalAccidentProposals`,
    _createProposalReq,
    packages(proposal),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );
