import { fireBaseController } from '../../controllers/fireBaseController';
import type { EventParameters } from '../../platform/analytics';
import type { IPolicy } from '../../stores';

/** Counts what a customer does with one of his policies. */
export const logPolicyEvent = (event: string, { policyName }: IPolicy, details?: EventParameters) =>
  fireBaseController().logEvents(event, {
    policy_name: policyName.toLocaleLowerCase('tr'),
    ...details,
  });
