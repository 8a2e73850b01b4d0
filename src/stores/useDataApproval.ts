import { createStore } from './createStore';

/** What a customer has consented to. */
export interface IDataApproval {
  externalContactNumber: string;
  /** Campaign messages. */
  campaignApproval: boolean;
  /** The processing of his personal data. */
  personalApproval: boolean;
}

export const useDataApproval = createStore(
  { name: 'useDataApproval', belongsTo: 'customer' },
  (): { approvals: IDataApproval } => ({
    approvals: { externalContactNumber: '', campaignApproval: false, personalApproval: false },
  }),
);
