import type { IPolicy } from '../../stores';

/** What the first page of a purchase needs to continue a policy. */
export interface IRenewalParams {
  policy: IPolicy;
  renewal: true;
}
