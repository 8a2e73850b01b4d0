import { fakeNetwork } from '../../services/client/fakeNetwork';
import {
  type IHousingQuote,
  type IPaymentInfo,
  useContact,
  useHousingStore,
  usePayment,
  useProposal,
  useSalesChannel,
} from '../../stores';
import { buyDaskOfHome } from './daskOfHome';

const home = { uavtCode: 'of the home', storeyArea: 90, agencyCode: '110113' };
const offered = {
  uavt: 'of the proposal',
  vdkAssetFire: {
    buildingConstructionYear: '2004',
    grossBuildingArea: 115,
    goodSumInsured: 0,
    buildingSumInsured: 0,
    policyInsured: 'HASHOUSE',
    houseUsaged: false,
  },
  bankInfo: { extCode: '612', value: 'Banka' },
  bankBranchInfo: { extCode: '61242', value: 'Şube' },
};

interface Case {
  quote?: Partial<IHousingQuote>;
  type?: IPaymentInfo['type'];
  branchCode?: string;
}

/** What the insurer is asked, and what is ordered then. */
async function buy({ quote = home, type = 'buy', branchCode = '' }: Case) {
  const sent = fakeNetwork({
    '/daskoperation/daskCalculatePremium': { data: { grossPremiumTl: 1, conversationId: 'c-1' } },
  });
  useContact.setState({ kormoBranchInfo: { branchCode, branchName: '' } });
  usePayment.getState().setPayment({ title: '', price: '', type });
  useHousingStore.getState().clearHousing();
  useHousingStore.setState(({ residanceCalculatePremium }) => ({
    residanceCalculatePremium: { ...residanceCalculatePremium, ...quote },
  }));
  const navigate = jest.fn();
  const building = { constructionDates: '3', constractionFloor: '2' };
  await buyDaskOfHome(building, { isFocused: () => true, navigate });
  const [, { requestData }] = navigate.mock.lastCall;
  return { asked: sent[0]?.body, ordered: requestData.earthQuakeModelDto };
}

beforeEach(() => {
  useSalesChannel.getState().setActiveChannel('2000030');
  useProposal.setState(({ selectedProposal }) => ({
    selectedProposal: { ...selectedProposal, ...offered },
  }));
});

test.each([
  ['123/2/0/true', true],
  ['123/2/0/false', false],
  ['123/2/0/TRUE', false],
])('%s names the policy to renew', async (daskRenewalInfo, otherCompany) => {
  const { asked, ordered } = await buy({ quote: { ...home, daskRenewalInfo } });
  expect(asked).toMatchObject({
    renewal: true,
    policyNumber: '123',
    renewalNumber: '2',
    endorsementNumber: '0',
    otherCompany,
    salesChannel: '2000010',
  });
  expect(ordered.renewal).toBe(true);
});

test('an open proposal describes the home that is bought from it', async () => {
  const { asked, ordered } = await buy({ quote: {}, type: 'offer' });
  const dwelling = { uavtCode: 'of the proposal', storeyArea: '115' };
  expect(asked).toMatchObject({
    ...dwelling,
    mortgageFlag: '1',
    bankInfo: '612',
    bankBranchInfo: '61242',
  });
  expect(ordered).toMatchObject(dwelling);
  expect((await buy({ type: 'offer' })).asked).toMatchObject({ uavtCode: 'of the home' });
});

test('a proposal that was only looked at says nothing of the home', async () => {
  const { asked } = await buy({ quote: { ...home, uavtCode: '' } });
  expect(asked).toMatchObject({ uavtCode: '', storeyArea: '90' });
  expect(asked).not.toHaveProperty('bankInfo');
});

test('a branch of the partner bank sells to its customers', async () => {
  const { asked, ordered } = await buy({ branchCode: '611042' });
  expect(asked).toMatchObject({ agencyCode: '611042', salesChannel: '2000021' });
  expect(ordered).toMatchObject({ agencyCode: '611042', salesChannel: '2000010' });
  const own = await buy({});
  expect(own.asked).toMatchObject({ agencyCode: '110113', salesChannel: '2000030' });
});
