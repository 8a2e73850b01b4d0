/*
 * Opens each of the two voucher pages with a session, ends the session and expects to be back at
 * home. The pages run inside a real navigator, so that the route itself can be checked.
 */
import { act, render } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { useAuth } from '../../stores';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import CampaignCodeCards from './CampaignCodeCards';
import GetCampaignCode from './GetCampaignCode';

const campaign = { campaignType: '', campaignCode: 'MVR-1', startDate: null, endDate: null };

test.each([
  ['the vouchers', () => openArea('CampaignCodeCards', undefined)],
  ['the code of one', () => openArea('GetCampaignCode', { campaign })],
])('who has seen %s is home when his session ends', async (_, open) => {
  // The session has to exist before the page opens, as the page belongs to a customer.
  useAuth.getState().login('token', 'renewal');
  await render(
    <TestHome>
      <TestStack.Screen name="CampaignCodeCards" component={CampaignCodeCards} />
      <TestStack.Screen name="GetCampaignCode" component={GetCampaignCode} />
    </TestHome>,
  );
  await act(async () => open());
  // Without this check the test would also pass if the page had never opened.
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('Home');

  await act(async () => useAuth.getState().logout());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
