import { useAuth } from './useAuth';
import { useBrandCampaingLegalCheckbox } from './useBrandCampaingLegalCheckbox';
import { useContact } from './useContact';
import { useDataApproval } from './useDataApproval';
import { usePayment } from './usePayment';
import { usePolicies } from './usePolicies';
import { useProposal } from './useProposal';
import { useUserBadgeStore } from './useUserBadgeStore';

const ayse = { tckn: '10000000146', externalContactNumber: '4711' };
const { selectedPolicy } = usePolicies.getState();

test('a sign-out leaves nothing of the customer to the next one', () => {
  const personal = [
    useBrandCampaingLegalCheckbox,
    useContact,
    useDataApproval,
    usePayment,
    usePolicies,
    useProposal,
    useUserBadgeStore,
  ];
  const before = personal.map((store) => store.getState());

  useAuth.getState().login('token', 'refresh');
  useAuth.getState().setLoginCredentials(ayse.tckn, '5301111111');
  useBrandCampaingLegalCheckbox.getState().setLogoutPaymentPopupClosed(false);
  useContact.setState({
    ...ayse,
    campaignList: [{ campaignType: 'MAVURO', campaignCode: 'A1', startDate: '', endDate: '' }],
  });
  useDataApproval
    .getState()
    .setApprovals({ ...ayse, campaignApproval: true, personalApproval: true });
  usePayment.getState().setMoneyPointAmount('12.50');
  usePolicies.getState().setActivePolicies({ VEHICLE: [selectedPolicy] });
  useProposal.setState(({ selectedProposal }) => ({
    selectedProposal: { ...selectedProposal, proposalNumber: '42' },
  }));
  useUserBadgeStore.setState({ totalPoints: 700 });
  useAuth.getState().logout();

  expect(personal.map((store) => store.getState())).toEqual(before);
  expect(useAuth.getState()).toMatchObject({
    isUserLoggedIn: false,
    authToken: '',
    refreshToken: 'refresh',
    loginCredentials: { tckn: ayse.tckn },
  });
});

test.each(['login', 'loggedoutFlow'] as const)(
  '%s starts without the policies of whoever confirmed a code before',
  (signIn) => {
    usePolicies.getState().setActivePolicies({ PET: [selectedPolicy] });
    useAuth.getState()[signIn]('token', 'refresh');

    expect(usePolicies.getState().activePolicies.PET).toEqual([]);
    expect(useAuth.getState().isUserLoggedIn).toBe(signIn === 'login');
  },
);
