import type { IKormoBranch } from '../../stores';

/** What the partner bank's customers ask for. It goes to the branch that they belong to. */
export const BANK_REQUESTS = '688';

export const descriptionOf = (
  note: string,
  categoryId: string,
  { branchCode, branchName }: IKormoBranch,
) =>
  categoryId === BANK_REQUESTS && branchCode && branchName
    ? `ownerBranchCode:${branchCode},ownerBranchName:${branchName},${note}`
    : note;
