/*
 * Opens the offer page on a small stack of screens and follows it to the payment page, for new and
 * renewed earthquake insurance and for a home. Each test first fills the stores and, where
 * requests matter, fakes the network, because the page reads both as soon as it opens. The results
 * are then checked on the screen, in the requests sent or in the parameters handed to the payment
 * page.
 */
import { useRoute } from '@react-navigation/native';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { systemAlert } from '../../platform/systemAlert';
import { useContact, useDaskStore, useHousingAndDaskStore, useHousingStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { homeCard } from './offerCards';
import { RenewalPolicyInfo } from './RenewalPolicyInfo';

// The mock records its calls, which the test of a failed offer reads.
jest.mock('../../platform/systemAlert');
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

const PREMIUM = '/daskoperation/daskCalculatePremium';
const ADDRESS = '/address/getUavtAddressCodeDetail';

/**
 * The same record is expected again among the instalments handed to the payment page.
 */
const way = { detailValue: '1', value: 'Peşin', extCode: '1', mainDescriptionExtCode: '1380' };
/**
 * The conversation id 'talk' has to reappear as the paymentCacheId of the payment.
 */
const premium = {
  data: {
    grossPremiumTl: 1380,
    conversationId: 'talk',
    uavtCode: '1000000001',
    installmentValuesExceptProposal: [way],
  },
};
/**
 * The null name of the building must leave no trace in the address shown: "Caferağa Mah. Moda Cad.
 * No: 12 Daire: 5".
 */
const address = {
  data: {
    quarterNameText: 'Caferağa Mah.',
    streetNameText: 'Moda Cad.',
    siteAndApartmentName: null,
    outerDoorNum: '12',
    innerDoorNum: '5',
    townshipNameText: 'Merkez',
    districtNameText: 'Kadıköy',
    cityNameText: 'İstanbul',
  },
};

const user = userEvent.setup();
const pageInFront = () => navigationRef.getCurrentRoute()?.name;

let handedOver: object | undefined;
function Payment() {
  handedOver = useRoute().params;
  return null;
}

/**
 * Two pages lie beneath the offer, so a test can tell going back by one page from going back by
 * two.
 */
const open = () =>
  openScreens(
    { RenewalPolicyInfo, Payment },
    {
      routes: [
        { name: 'GeneralInformation' },
        { name: 'BuildingInfo' },
        { name: 'RenewalPolicyInfo' },
      ],
      leadsTo: ['GeneralInformation', 'BuildingInfo'],
    },
  );

async function buy() {
  await user.press(screen.getByRole('checkbox'));
  await user.press(screen.getByText('Satın Al'));
}

// The stores outlive a single test. They are cleared before they are filled, since clearing
// afterwards would wipe the values set here.
beforeEach(() => {
  useContact.setState({ externalContactNumber: 'C1' });
  useHousingStore.in(noArea).clearHousing();
  useHousingAndDaskStore.setIn(noArea, { insuranceType: 'DASK', processType: 'buy' });
  useDaskStore.in(noArea).clearDask();
  useDaskStore.setIn(noArea, {
    paymentCacheId: '',
    uavtCode: '1000000001',
    storeyArea: '115',
    agencyCode: '110113',
    financeInfo: '9',
    deedLandLot: '44',
    constructionDates: '3',
    constructionDateText: '2000 VE SONRASI',
    policyStartDate: '01-06-2030',
    policyEndDate: '01-06-2031',
  });
});

test('a new earthquake insurance is priced for the home that is then paid for', async () => {
  const sent = fakeNetwork({ [PREMIUM]: premium, [ADDRESS]: address });
  await open();
  const home = { uavtCode: '1000000001', storeyArea: '115', constructionDates: '3' };
  const request = {
    ...home,
    mortgageFlag: '1',
    financeInfo: '9',
    deedLandLot: '44',
    agencyCode: '110113',
    renewal: false,
  };
  // Found by its path, since the request for the address is in the same list.
  const priced = sent.find(({ path }) => path === PREMIUM)?.body;
  expect(priced).toMatchObject(request);
  // No floor is set above, and the field has to be left out of the request altogether.
  expect(priced).not.toHaveProperty('deedFloor');
  await waitFor(() => screen.getByText('1380 ₺'));
  // The period is stored in capitals as '2000 VE SONRASI'. Its last letter must become the Turkish
  // dotless ı, which plain lower-casing would turn into an i.
  for (const text of [/Caferağa Mah. Moda Cad. No: 12 Daire: 5/, '2000 Ve Sonrası']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  await buy();
  expect(handedOver).toMatchObject({
    summary: { title: 'DASK Sigortası', price: '1380', type: 'buy' },
    productCode: 800,
    agencyCode: '110113',
    availableInstallments: [way],
    requestData: {
      paymentCacheId: 'talk',
      earthQuakeModelDto: { ...home, renewal: false, externalContactNumber: 'C1' },
    },
    pricing: { by: 'dask', request },
  });
});

// Price and address both fail, yet there may be one alert and one step back only. Two steps would
// end on GeneralInformation, and a second alert would break the comparison with the whole list of
// calls.
test('without a price and an address it leads back by one page', async () => {
  fakeNetwork({});
  await open();
  await waitFor(() => expect(pageInFront()).toBe('BuildingInfo'));
  expect(jest.mocked(systemAlert).mock.calls).toEqual([
    ['Hata', expect.stringContaining('Adres bilgisi alınamadı')],
  ]);
});

test('a price that comes when the customer has gone back changes nothing', async () => {
  // The promise's executor runs at once, so send is already the real resolver when the page makes
  // its request.
  let send = (_: object) => {};
  const slow = new Promise((resolve) => (send = resolve));
  fakeNetwork({ [PREMIUM]: slow, [ADDRESS]: address });
  await open();
  await act(async () => navigationRef.goBack());
  // Another home is in the store before the old price arrives. The premium of 0 and the empty
  // cache id then show that the late answer was not written over it.
  useDaskStore.setIn(noArea, { uavtCode: '2000000002' });
  await act(async () => send(premium));
  expect(useDaskStore.in(noArea)).toMatchObject({
    uavtCode: '2000000002',
    grossPremiumTl: 0,
    paymentCacheId: '',
  });
});

describe('a renewal', () => {
  // Runs after the outer setup and replaces its process type 'buy'.
  beforeEach(() => useHousingAndDaskStore.in(noArea).setProcessType('renewal'));

  test('has come with its price, and never shows the address of another home', async () => {
    useHousingStore.in(noArea).setAddress('Another home');
    useDaskStore.setIn(noArea, { conversationId: 'r1', grossPremiumTl: 500, renewalNumber: '2' });
    useHousingAndDaskStore.in(noArea).setInstallmentValuesExceptProposal([way]);
    let send = (_: object) => {};
    const sent = fakeNetwork({ [ADDRESS]: new Promise((resolve) => (send = resolve)) });
    await open();
    // The address is held back while real time passes, so an address wrongly taken from the
    // housing store would have had time to appear.
    await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
    expect(screen.queryByText(/Another home/)).toBeNull();
    await act(async () => send(address));
    await waitFor(() => screen.getByText(/Moda Cad/));
    // The address is the only thing asked for: a renewal that has its price must not be priced
    // again.
    expect(sent.map(({ path }) => path)).toEqual([ADDRESS]);
    await buy();
    expect(handedOver).toMatchObject({
      summary: { price: '500', type: 'renewal' },
      availableInstallments: [way],
      requestData: { paymentCacheId: 'r1', earthQuakeModelDto: { renewal: true } },
      pricing: { request: { renewalNumber: '2' } },
    });
  });

  // 10% of 500 is 50, shown as '-50.00 ₺'. The network gives no address here, so 'Moda' can come
  // only from the riskAddress in the store.
  test('tells what the customer saves by it', async () => {
    fakeNetwork({});
    useDaskStore.setIn(noArea, {
      conversationId: 'r1',
      riskAddress: 'Moda',
      grossPremiumTl: 500,
      isRenewalPolicy: true,
      renewalDiscount: 10,
    });
    await open();
    await waitFor(() => screen.getByText('500 ₺'));
    for (const text of [/Moda/, '-50.00 ₺']) expect(screen.getByText(text)).toBeOnTheScreen();
  });
});

// The price before discounts is worked back from the final one. The rates of 5% and 10% are added
// up, so 850 is 85% of it and the card shows 1000. Taken one after the other they would give about
// 994.
test('a home is paid for as its card says', async () => {
  useHousingAndDaskStore.in(noArea).setInsuranceType('Housing');
  const { proposal } = useHousingStore.in(noArea);
  useHousingStore.setIn(noArea, {
    proposal: {
      ...proposal,
      proposalNumber: 'P1',
      grossPremiumTl: 850,
      affinityValue: 'Meslek',
      affinityDiscountRate: 5,
      renewalDiscount: 10,
      covers: [{ extCode: '2001915', value: '350000' }],
    },
  });
  await open();
  await waitFor(() => screen.getByText('850 ₺'));
  for (const text of ['350000 ₺', 'Meslek indirimi', '%5', 'Yenileme indirimi', '%10', '1000 ₺']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  await buy();
  expect(handedOver).toMatchObject({ summary: { price: '850', number: 'P1' } });
});

// Works on the initial state without rendering a page. The match covers the length of the list
// too, so a renewal discount that is not set may add no entry.
test('a discount has a name, also where the insurer gives none', () => {
  const { residanceCalculatePremium: home, proposal } = useHousingStore.getInitialState();
  const { discounts } = homeCard(home, { ...proposal, affinityDiscountRate: 5 });
  expect(discounts).toMatchObject([{ label: 'Kurum Bağlantısı indirimi', value: '%5' }]);
});
