import { useAuth, useContact, useDataApproval } from '../stores';

/** Signs a customer in of whom the insurer knows all that a first step asks about him. */
export function signInBuyer() {
  const externalContactNumber = '1001';
  useAuth.getState().login('token', 'refresh');
  useContact.setState({
    tckn: '11111111110',
    externalContactNumber,
    dateOfBirth: '14-05-1986',
    email: { email: 'ayse@ornek.com', emailType: '', updateDate: '', verified: true },
    phoneNumber: { phoneNumber: '5301111111', type: '', updateDate: '', verified: true },
  });
  useDataApproval.getState().setApprovals({
    externalContactNumber,
    campaignApproval: true,
    personalApproval: true,
  });
}
