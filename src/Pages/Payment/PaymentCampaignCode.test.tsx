/*
 * Renders the campaign card over a fake network and checks which products ask the insurer for
 * campaigns, and with which proposal numbers. Each case awaits draw, which hands back the recorded
 * requests, so that a test can look at both the request and the screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { noCampaign, PaymentCampaignCode } from './PaymentCampaignCode';

const campaign = (value: string, codedCampaign: boolean) => ({
  campaignSale: { extCode: value, id: 1, value },
  campaignId: 7,
  campaignVersion: 1,
  codedCampaign,
  discount: 10,
  ruleGroupId: 3,
  transactionId: null,
});

const draw = async (productExtCode: number, paymentType: 'buy' | 'renewal') => {
  const sent = fakeNetwork({
    '/policy/campaigns': [campaign('Yeni yıl', true), campaign('Dijital', false)],
  });
  await render(
    <PaymentCampaignCode
      selectedCampaign={{ ...noCampaign(), campaignCode: 'YENI' }}
      setSelectedCampaign={jest.fn()}
      onApply={jest.fn()}
      productInfo={{
        paymentType,
        productExtCode,
        nationalId: '11111111110',
        proposalNumber: '870',
        renewalNumber: '02',
      }}
    />,
  );
  // The request starts in an effect and its answer sets state, so an empty act lets both settle
  // before anything is looked at.
  await act(async () => {});
  return sent;
};

const title = 'Kampanya Kodunuz Var mı?';

test.each([
  [701, 'buy', { proposalNumber: '870', revisionNumber: '02' }],
  [732, 'buy', { proposalNumber: '870', revisionNumber: '02' }],
  [722, 'renewal', { proposalNumber: null, revisionNumber: null }],
] as const)('product %i (%s) asks for the campaigns of %o', async (productCode, type, numbers) => {
  const sent = await draw(productCode, type);

  expect(sent).toHaveLength(1);
  expect(sent[0]?.body).toMatchObject({ policyType: String(productCode), ...numbers });
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test.each([
  [732, 'renewal'],
  [410, 'buy'],
] as const)('product %i (%s) has no campaigns', async (productCode, type) => {
  const sent = await draw(productCode, type);

  // An empty list proves that the question is not sent at all, rather than answered with no
  // campaigns.
  expect(sent).toEqual([]);
  expect(screen.queryByText(title)).not.toBeOnTheScreen();
});
