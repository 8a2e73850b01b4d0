import { press, see, signIn } from './customer';

test('a customer looks at stories and campaigns, and renews her casco from the home screen', async () => {
  await signIn();
  await press('Home:campaignBubble/0');
  await press('Detayları Gör');
  await press('Home:closeStories');
  await press('Hepsini Gör');
  await press('ListAllCampaigns:close');
  await press('Home:policyRenewal/0');
  await see('CascoInsurance:plate');
});
