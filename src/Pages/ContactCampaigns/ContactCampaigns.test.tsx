/*
 * Runs the list and the details in a navigator against a fake network, from opening the list to
 * joining a campaign or getting its codes. backEnd sets the answers and returns the log of
 * requests, open renders the screens for a page type, and press waits for a text before it taps
 * it. backEnd has to come before open, since the list reads as soon as it is shown. Overlays stand
 * beside the navigator, so that alerts and popups can be pressed.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Overlays } from '../../Components/Overlays';
import { useAuth, useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { TestStack } from '../../testing/TestStack';
import { ContactCampaignDetails } from './ContactCampaignDetails';
import { ContactCampaignsList } from './ContactCampaignsList';

const campaign = (campaignId: number, campaignName: string) => ({
  campaignId,
  campaignName,
  campaignDetail: { description: `${campaignName} için açıklama` },
  campaignEndDate: '2027-03-31T00:00:00',
});

/**
 * Each name stands in one list only, so a name on the screen tells which list was used. There is
 * no appliedCampaignsPast, which leaves the second page empty for joined campaigns.
 */
const lists = {
  nonAppliedCampaignsActive: [campaign(1, 'Katılınabilir')],
  nonAppliedCampaignsPast: [campaign(2, 'Kaçırıldı')],
  appliedCampaignsActive: [campaign(3, 'Katıldım')],
};

/**
 * Answers passed in come last in the spread and replace a default for the same path.
 */
const backEnd = (campaignApproval: boolean, answers = {}) =>
  fakeNetwork({
    '/campus-management/contactChannelCampaigns': lists,
    '/profile/getContactDataApprovalStatus/5001': { campaignApproval, personalApproval: true },
    ...answers,
  });

const open = (pageType?: 'sideMenu' | 'profile') =>
  render(
    <>
      <NavigationContainer>
        <TestStack.Navigator>
          <TestStack.Screen
            name="ContactCampaignsList"
            component={ContactCampaignsList}
            initialParams={{ pageType }}
          />
          <TestStack.Screen name="ContactCampaignDetails" component={ContactCampaignDetails} />
        </TestStack.Navigator>
      </NavigationContainer>
      <Overlays />
    </>,
  );

const user = userEvent.setup();
const press = async (text: string) => user.press(await screen.findByText(text));

beforeEach(() => {
  useAuth.getState().login('token', 'token');
  // The contact number is part of the approval status path above, so the two have to agree.
  useContact.setState({ tckn: '10000000146', externalContactNumber: '5001' });
});

// The last number counts the pages with the empty text: both lists for sideMenu hold a campaign,
// so 0, while the joined ones lack the ended list, so 1.
test.each([
  ['sideMenu', ['Katılınabilir', 'Kaçırıldı'], 0],
  ['profile', ['Katıldım'], 1],
  [undefined, ['Katıldım'], 1],
] as const)('opened from "%s", the pages list %s', async (pageType, names, emptyPages) => {
  backEnd(true);
  await open(pageType);
  await screen.findByText(names[0]);
  const all = ['Katılınabilir', 'Kaçırıldı', 'Katıldım'];
  // The page of the tab that is not selected may be hidden, and queries skip hidden elements
  // unless told otherwise.
  const onAnyPage = (text: string) => screen.queryAllByText(text, { includeHiddenElements: true });
  expect(all.filter((name) => onAnyPage(name).length > 0)).toEqual(names);
  expect(onAnyPage('Kampanya bulunmamaktadır.')).toHaveLength(emptyPages);
});

test('campaigns are listed even if nobody knows whether the customer has consented', async () => {
  // The failed status counts as no consent, so the details show the consent card.
  backEnd(false, {
    '/profile/getContactDataApprovalStatus/5001': new Response('', { status: 500 }),
  });
  await open('profile');
  await press('Katıldım');
  expect(await screen.findByText('Bilgilendirme')).toBeVisible();
});

test('a campaign is joined once, without any consent', async () => {
  const sent = backEnd(false, { '/campus-management/participateContactCampaign': {} });
  await open('sideMenu');
  await press('Katılınabilir');
  await press('Kampanya’ya Katıl');
  await press('Tamam');
  // This press lands on the button's new label; the log below still has to hold just one request
  // to join.
  await press('Kampanya’ya Katılım Sağladınız');
  expect(sent.filter(({ path }) => path.endsWith('participateContactCampaign'))).toEqual([
    {
      path: '/campus-management/participateContactCampaign',
      body: { campaignId: 1, contactNumber: '5001', parameters: { parametersInfo: {} } },
    },
  ]);
});

test('codes come after the consent, which also loads the list anew', async () => {
  const sent = backEnd(false, {
    '/profile/updateContactCampaignStatus': {},
    // The list does not hold the campaign on the screen, which stays as it was.
    '/campus-management/personalCampaignList': { campaigns: [campaign(9, 'Başka')] },
    '/campus-management/getContactCampaignGiftCodes': { codes: ['ABC-1', 'ABC-2'] },
  });
  await open('profile');
  await press('Katıldım');
  expect(await screen.findByText('Bilgilendirme')).toBeVisible();
  expect(screen.queryByText('31.03.2027')).toBeNull();

  // Emptied in place, because the fake network keeps adding to this same array. What it holds
  // afterwards was requested after this point.
  sent.length = 0;
  await press('Hemen Onaylayın');
  await user.press(screen.getByTestId(/popupCheckBoxComponent/));
  await press('Kaydet');
  expect(await screen.findByText('31.03.2027')).toBeVisible();
  expect(sent.map(({ path }) => path)).toContain('/campus-management/contactChannelCampaigns');

  await press('Kupon Kodunu Al');
  expect(await screen.findByText('Kupon Kodunuz: ABC-2')).toBeVisible();
});
