/*
 * Plays the choice of a casco package from the cards to the payment, with or without the step for
 * added covers. Proposals are put straight into the store, the real screens ChoosePolicy and
 * CollateralUpdate are opened, and a small Payment screen records the parameters it is given. The
 * tests compare those parameters with the chosen card, and go back to see what the store and the
 * screens have kept. The network is faked just where a cover is quoted.
 */
import { useRoute } from '@react-navigation/native';
import { act, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { products } from '../../products';
import {
  emptyPolicyAssetDetails,
  type ICascoProposal,
  useInsurance,
  useTempCascoStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { ChoosePolicy } from './ChoosePolicy';
import { CollateralUpdate } from './CollateralUpdate';

jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

/**
 * A complete proposal from which each test changes what matters to it. Unchanged, it has number
 * 900, costs 20000 and is of package type 1, which takes no added covers.
 */
const proposal = (change: Partial<ICascoProposal>): ICascoProposal => ({
  proposalNumber: '900',
  revisionNumber: '1',
  grossPremiumTl: 20000,
  paymentCacheId: 'cache',
  availableInstallments: [],
  packageType: '1',
  packageName: 'Genişletilmiş',
  cascoProductName: 'Kasko',
  policyTypeCode: '701',
  covers: [{ value: 'Cam', extCode: '1', coverExtCode: '1000517' }],
  ...change,
});

/**
 * Package type 2 is the one that leads through CollateralUpdate, provided that a cover is on offer
 * and the purchase is no renewal.
 */
const extensible = proposal({ packageType: '2', packageName: 'Birleşik' });
const norvi = proposal({ policyTypeCode: '718', packageName: 'Dar', proposalNumber: '901' });

/**
 * Written whenever Payment renders and not reset between tests, so a test has to reach Payment
 * before it reads this.
 */
let handedOver: object | undefined;
function Payment() {
  handedOver = useRoute().params;
  return null;
}

const open = (policyDetail: object = emptyPolicyAssetDetails()) =>
  openScreens(
    { ChoosePolicy, CollateralUpdate, Payment },
    { params: { policyDetail: [policyDetail] } },
  );

const user = userEvent.setup();
const choose = () => user.press(screen.getByText('Seç'));

// The product must be set before the screen opens: ChoosePolicy remembers the one it finds at its
// first rendering and returns to it later.
beforeEach(() => {
  useInsurance.in(noArea).setProduct(products.casco);
  useTempCascoStore.in(noArea).clearCascoObject();
});

test('the package on show is paid for, and names the product without changing the catalogue', async () => {
  useTempCascoStore.setIn(noArea, {
    proposals: [extensible, norvi],
    selectedAgencyNumber: '110113',
  });
  await open();
  await user.press(screen.getByLabelText('2 / 2'));
  await choose();

  // Two codes go out side by side. The chosen proposal has type 718, which becomes the product
  // code, while policyTypeExtCode keeps 701, the product the proposals were asked for.
  expect(handedOver).toMatchObject({
    summary: { title: 'Kasko Sigortası', price: '20000' },
    packageLine: 'Norvi Dar Kasko',
    productCode: 718,
    requestData: { proposalNumber: '901', policyTypeExtCode: '701' },
    // The agency that has made the proposals.
    pricing: { seller: { agencyCode: '110113' } },
  });
  expect(useInsurance.in(noArea).product.extCode).toBe(718);
  // The chosen code is written to a copy of the product. Writing it to the shared catalogue entry
  // would make later purchases start from 718.
  expect(products.casco.extCode).toBe(701);

  // Who comes back can have another car priced: he has not chosen yet.
  await act(async () => navigationRef.goBack());
  // Getting the focus back restores the remembered product, so 718 from the abandoned choice gives
  // way to 701.
  expect(useInsurance.in(noArea).product.extCode).toBe(701);
  // The covers are still explained to him.
  expect(screen.getAllByLabelText('Cam?')).toHaveLength(2);
});

test('a renewal of the usage-based casco is paid under its own name', async () => {
  const renewal = proposal({ policyTypeCode: '762', packageType: '5' });
  useTempCascoStore.in(noArea).setProposals([renewal]);
  // The proposal itself is passed as the policy detail. Its policyTypeCode is what marks the
  // purchase as a renewal; the empty vehicle details used by default have no such property.
  await open(renewal);
  expect(screen.getByText(/dijital satış kanalı/)).toBeOnTheScreen();
  await choose();
  expect(handedOver).toMatchObject({ summary: { title: 'Tarvo Kasko' } });
});

test('the boxes of added covers show what the price holds', async () => {
  const addCover = '/vehicle/casco/createProposal';
  const withGlass = { ...extensible, grossPremiumTl: 21500, proposalNumber: '902' };
  // One valid cover is enough to open the step for covers. The extensible package stands second,
  // so a mix-up with the first position would show.
  useTempCascoStore.setIn(noArea, {
    proposals: [norvi, extensible],
    isValidGlassDamageCover: true,
  });
  await open();
  await user.press(screen.getByLabelText('2 / 2'));
  await choose();
  const [glass, liability] = screen.getAllByRole('checkbox');
  if (!glass || !liability) throw new Error('No boxes');

  // Faked only now, after the choice, to catch the request that touching the box sends.
  const sent = fakeNetwork({ [addCover]: withGlass });
  await user.press(glass);
  // The request states both covers, the untouched one as false, and gives the package type as a
  // number although the proposal holds it as text.
  expect(sent[0]?.body).toMatchObject({
    packageType: 2,
    glassDamageCoverAdded: true,
    increasedFinancalResponsibilityCoverAdded: false,
  });
  expect(glass).toBeChecked();
  expect(screen.getByText('21500 ₺')).toBeOnTheScreen();

  // The insurer refuses: neither the box nor the price changes.
  fakeNetwork({ [addCover]: Response.json({}, { status: 400 }) });
  await user.press(liability);
  expect(liability).not.toBeChecked();
  expect(glass).toBeChecked();

  // Back at the packages the card has the new price, and the choice still holds the cover.
  await act(async () => navigationRef.goBack());
  // The quote has replaced the proposal in the store, which is where the card reads its price:
  // 20000 has become 21500.
  expect(screen.getByText('21500 ₺')).toBeOnTheScreen();
  await choose();
  // The added covers are kept with the proposal, so the box is still checked when the screen is
  // opened anew.
  expect(screen.getAllByRole('checkbox')[0]).toBeChecked();
  await user.press(screen.getByText('Devam'));
  expect(handedOver).toMatchObject({ productCode: 701, requestData: { proposalNumber: '902' } });
});

test('with a cover or without, the chosen package is paid for and not its neighbour', async () => {
  const wide = proposal({ proposalNumber: '903', grossPremiumTl: 27000 });
  // The chosen package, 900, stands between 901 and 903, so an index that is off by one in either
  // direction pays for a wrong number.
  useTempCascoStore.setIn(noArea, {
    proposals: [norvi, extensible, wide],
    isValidGlassDamageCover: true,
  });
  fakeNetwork({
    '/vehicle/casco/createProposal': {
      ...extensible,
      grossPremiumTl: 21500,
      proposalNumber: '902',
      revisionNumber: '4',
      paymentCacheId: 'cache with glass',
    },
  });
  await open();
  await user.press(screen.getByLabelText('2 / 3'));
  await choose();
  await user.press(screen.getByText('Devam'));
  // No box has been touched yet, so the original proposal is paid for although a cover was on
  // offer.
  expect(handedOver).toMatchObject({ requestData: { proposalNumber: '900' } });

  await act(async () => navigationRef.goBack());
  const [glass] = screen.getAllByRole('checkbox');
  if (!glass) throw new Error('No box');
  await user.press(glass);
  await user.press(screen.getByText('Devam'));
  // Number, revision and payment cache have to come from the same quote. Keeping one of them from
  // proposal 900 would mix two proposals in a single payment.
  expect(handedOver).toMatchObject({
    summary: { price: '21500', number: '902' },
    requestData: {
      proposalNumber: '902',
      revisionNumber: '4',
      paymentCacheId: 'cache with glass',
    },
  });
});
