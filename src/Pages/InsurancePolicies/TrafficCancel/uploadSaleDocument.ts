import type { IUploadFile } from '../../../services/client';
import { createCancelTrafficIssue } from '../../../services/issueRequest';
import type { IPolicy, KnownPerson } from '../../../stores';

/** Why the insurer has to look at the sale himself, if he has not said so. */
const NOT_BY_RULE =
  'Aracın satış tarihi poliçe başlangıç tarihinden büyükse ve aracın satış tarihi sistem tarihinden max. 30 gün küçükse, poliçe online iptal edilebilir kurala uymadığından dolayı kontrol edilmesi gerekmektedir.';

/**
 * Fails with the answer when the insurer does not take the documents, or with nothing without an answer.
 */
export async function uploadSaleDocument(
  { tckn, name, lastName, externalContactNumber }: KnownPerson,
  { policyNumber, renewalNumber }: IPolicy,
  files: IUploadFile[],
  errorMessage: string,
): Promise<void> {
  const answer = await createCancelTrafficIssue(files, {
    policyNumber,
    renewalNumber,
    customerTckn: tckn,
    customerName: name,
    customerSurname: lastName,
    externalContactNumber,
    errorMessage: errorMessage || NOT_BY_RULE,
  });
  if (!answer.opResult) return Promise.reject(answer);
}
