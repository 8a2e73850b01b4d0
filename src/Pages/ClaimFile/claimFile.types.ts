import type { IClaimStatus } from '../../services/claim';

/** What the tabs of a claim file are given. */
export interface ClaimFileProps {
  data: IClaimStatus;
  fileNumber: string;
  /** The TCKN that the file is asked for with. */
  nationalNumber?: string;
  roleId: string | null;
}
