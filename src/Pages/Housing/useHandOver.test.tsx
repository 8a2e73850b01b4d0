import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import {
  type IBuildingInformation,
  type IHousingQuote,
  useContact,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { BuildingShortInfo } from './BuildingShortInfo';
import { useHandOver } from './useHandOver';

const PREMIUM = '/daskoperation/daskCalculatePremium';
/**
 * The same array is expected back as `availableInstallments`, so the ways to pay must reach the
 * payment unchanged.
 */
const ways = [{ detailValue: '1', value: 'Peşin', extCode: '1', mainDescriptionExtCode: '1080' }];
const premium = {
  grossPremiumTl: 1080,
  conversationId: 'c-1',
  installmentValuesExceptProposal: ways,
};

const choice = (description: string, externalCode: string) => [{ description, externalCode }];
/**
 * Each question has a single possible answer here. The test picks just the year and the floors by
 * hand, yet the codes '4' and '1' of type and damage must reach the request too.
 */
const buildings: Record<keyof IBuildingInformation, object> = {
  InsurerRoles: choice('MALİK', '01'),
  BuildingConstructionUsageType: choice('MESKEN', '6'),
  BuildingType: choice('BETONARME', '4'),
  BuildingYears: choice('2000 - 2006', '3'),
  BuildingFloorSize: choice('4 - 7 ARASI', '2'),
  BuildingStatus: choice('HASARSIZ', '1'),
};

const user = userEvent.setup();
const press = (text: string | RegExp) => user.press(screen.getByText(text));
const shownRoute = () => navigationRef.getCurrentRoute();

/**
 * The hook needs a screen that shows both its button and its `notice`, since the notice is what
 * leads on when an earthquake insurance is needed.
 */
function Offer() {
  const { payHome, notice } = useHandOver();
  return (
    <>
      <RadiusButton innerText="Satın Al" disabled onPress={payHome} />
      {notice}
    </>
  );
}

/**
 * `Offer` takes the route name of the real offer, while the two payment routes are just
 * destinations whose params can be looked at.
 */
const open = () =>
  openScreens(
    { RenewalPolicyInfo: Offer, BuildingShortInfo },
    { leadsTo: ['PaymentDask', 'Payment'] },
  );

const describeHome = (home: Partial<IHousingQuote>) => useHousingStore.in(noArea).setInQuote(home);

const today = dayjs().format('DD-MM-YYYY');

// The order matters: `clearHousing` comes before the proposal and the quote are written, or it
// would wipe them. A test then changes only what sets its case apart.
beforeEach(() => {
  useContact.setState({ tckn: '11111111110', externalContactNumber: '5001' });
  const { product } = useInsurance.getInitialState();
  useInsurance.in(noArea).setProduct({ ...product, extCode: 732 });
  useHousingAndDaskStore.setIn(noArea, { insuranceType: 'Housing', processType: 'buy' });
  useHousingStore.in(noArea).clearHousing();
  // The function form spreads the proposal already in the store, so fields that a test doesn't
  // name keep their initial values. `daskRequired: true` makes the longer way the default.
  useHousingStore.setIn(noArea, ({ proposal }) => ({
    proposal: { ...proposal, proposalNumber: 'H1', revisionNumber: '2', grossPremiumTl: 4870 },
    daskRequired: true,
  }));
  describeHome({
    uavtCode: 'of the home',
    storeyArea: 90,
    agencyCode: '110113',
    externalContactNumber: '5001',
  });
});

/**
 * It is compared with `toMatchObject`, so further fields may be there. The premium 4870 is a
 * number in the store but the text '4870' in the summary, and the `storeyArea` of 90 returns as
 * `grossBuildingArea`.
 */
const homePayment = {
  summary: { title: 'Konut Sigortası', price: '4870', number: 'H1', type: 'buy' },
  productCode: 732,
  agencyCode: '110113',
  requestData: { proposalNumber: 'H1', externalContactNumber: '5001' },
  // It is priced once more as the customer has described it.
  pricing: { revisionNumber: '2', details: { vdkAssetFire: { grossBuildingArea: 90 } } },
};

test('a home with an earthquake insurance is paid at once', async () => {
  useHousingStore.setIn(noArea, { daskRequired: false });
  await open();
  await press('Satın Al');
  expect(shownRoute()).toMatchObject({
    name: 'Payment',
    params: homePayment,
  });
});

test('any other home needs one first, of which the building is asked', async () => {
  const sent = fakeNetwork({
    '/daskoperation/get-building-information': { data: buildings },
    [PREMIUM]: { data: premium },
  });
  await open();
  await press('Satın Al');
  // The first press must not navigate: the notice opens over the offer, and only its 'Tamam' leads
  // on.
  expect(shownRoute()?.name).toBe('RenewalPolicyInfo');
  await press('Tamam');
  expect(await screen.findByText(/Teklif No: H1/)).toBeVisible();
  // Each question is opened by its test ID before the answer can be pressed. The text pressed is
  // the description, while the request carries the code behind it, such as '3' for '2000 - 2006'.
  for (const [field, answer] of [
    ['constructionYear', '2000 - 2006'],
    ['totalFloors', '4 - 7 ARASI'],
  ] as const) {
    await user.press(screen.getByTestId(new RegExp(`:${field}/`)));
    await press(answer);
  }
  await press('Devam');

  await waitFor(() => expect(shownRoute()?.name).toBe('PaymentDask'));
  const building = { constructionDates: '3', constractionFloor: '2', storeyArea: '90' };
  // The building questions were fetched through the same network, so the premium request has to be
  // looked up by its path.
  const request = sent.find(({ path }) => path === PREMIUM)?.body;
  // `toEqual` fails on any additional field with a value, so this also proves that a new insurance
  // sends no `policyNumber`. The term runs from today to the same day next year.
  expect(request).toEqual({
    ...building,
    uavtCode: 'of the home',
    policyStartDate: today,
    policyEndDate: dayjs().add(1, 'year').format('DD-MM-YYYY'),
    constructionType: '4',
    constractionUsageType: '5',
    constractionDamage: '1',
    salesChannel: '2000010',
    agencyCode: '110113',
    externalContactNumber: '5001',
  });
  // `pricing.request` repeats the body just sent, with an empty `renewalNumber` because nothing is
  // renewed. `Object(request)` lets the body be spread whatever its declared type.
  expect(shownRoute()?.params).toMatchObject({
    summary: { title: 'DASK Sigortası', price: '1080', type: 'buy' },
    productCode: 800,
    availableInstallments: ways,
    requestData: {
      fromHousing: true,
      paymentCacheId: 'c-1',
      earthQuakeModelDto: { ...building, uavtCode: 'of the home', renewal: false },
    },
    pricing: { by: 'dask', request: { ...Object(request), renewalNumber: '' } },
    next: homePayment,
  });
});

// Here `daskRenewalInfo` is filled, so no building form comes in between. Of '9/1/0/false', the
// first part is expected as `policyNumber` '9' and the second as `renewalNumber` '1'.
test('one that is due is renewed at once', async () => {
  const sent = fakeNetwork({ [PREMIUM]: { data: premium } });
  useHousingAndDaskStore.setIn(noArea, { processType: 'renewal' });
  describeHome({ daskRenewalInfo: '9/1/0/false', constructionDate: '4', constructionFloor: '1' });
  await open();
  await press('Satın Al');
  await press('Tamam');

  await waitFor(() => expect(shownRoute()?.name).toBe('PaymentDask'));
  const building = { constructionDates: '4', constractionFloor: '1' };
  // An array in `toMatchObject` must have the same length, so this also shows that the premium was
  // the only request: the building was not asked about.
  expect(sent).toMatchObject([{ path: PREMIUM, body: { ...building, policyNumber: '9' } }]);
  expect(shownRoute()?.params).toMatchObject({
    summary: { type: 'renewal' },
    requestData: { earthQuakeModelDto: { ...building, renewal: true } },
    pricing: { request: { renewalNumber: '1' } },
    next: { summary: { type: 'renewal' } },
  });
});
