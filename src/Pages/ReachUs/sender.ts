import type { IVisitor } from '../../navigation/routes/reachUs';
import type { IContact, IKormoBranch } from '../../stores';

/** Who writes, as the insurer knows him by this identity number. */
export const senderOf = (record: IContact, tckn = record.tckn): IVisitor => ({
  tckn,
  name: record.name,
  lastName: record.lastName,
  phoneNumber: record.phoneNumber?.phoneNumber ?? '',
  email: record.email?.email ?? '',
  externalContactNumber: record.externalContactNumber,
});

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
