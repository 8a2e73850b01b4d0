import { fireBaseController } from '../../controllers/fireBaseController';
import type { EventParameters } from '../../platform/analytics';
import type { IProposal } from '../../stores';

/** Counts what the customer does with a proposal, under the name of its product. */
export const logProposal = (event: string, { policyType }: IProposal, details?: EventParameters) =>
  fireBaseController().logEvents(event, {
    policy_name: policyType.value.toLocaleLowerCase('tr'),
    ...details,
  });
