import type { IClaimRequest, IClaimStatus } from '../../services/claim';

/** What a claim file is asked for by. */
export interface ClaimKey {
  fileNumber: string;
  /** A TCKN. */
  nationalNumber?: string;
  roleId: string | null;
}

/** What a claim file is asked for by, in the insurer's words. */
export const requestOf = ({ fileNumber, nationalNumber, roleId }: ClaimKey): IClaimRequest => ({
  claimNumber: fileNumber,
  tckn: nationalNumber,
  involvementRoleId: roleId,
});

/** What the tabs of a claim file are given. */
export interface ClaimFileProps extends ClaimKey {
  data: IClaimStatus;
}
