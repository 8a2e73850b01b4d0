/*
 * Runs the package screen and the additional covers together in a navigator, against real stores
 * and a fake network. Each test presses its way through and then looks at three things: the route
 * reached with its parameters, the requests sent, and what the stores hold. The shared network
 * object is filled before each test, and a test replaces single answers in it to bring about a
 * failure or a new price.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { goBack, navigationRef } from '../../navigation';
import { useAgency, useAuth, useContact, useDataApproval, useHealth } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { HealthAdditionalGuarentees } from './HealthAdditionalGuarentees';
import { HealthPacketOffers } from './HealthPacketOffers';

jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

const ALL = '/health/createProposals';
const ONE = '/health/createProposal';
const CONSENT = '/profile/updateContactPersonalDataApproval';

/**
 * Name and cache key are built from the number, so an assertion can tell which proposal a value
 * came from: 'P1' gives 'Paket P1' and 'key of P1'.
 */
const proposal = (proposalNumber: string, grossPremiumTl: number) => ({
  packageName: `Paket ${proposalNumber}`,
  proposalNumber,
  revisionNumber: '1',
  grossPremiumTl,
  paymentCacheId: `key of ${proposalNumber}`,
  availableInstallments: [],
  covers: [{ value: 'Yatarak Tedavi', extCode: '0.0', mainDescriptionExtCode: null }],
});

const user = userEvent.setup();
/**
 * One object for the whole run. Tests change its entries after the screens are open, and the next
 * request is meant to get the new answer.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;

const press = (text: string) => user.press(screen.getByText(text));
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
const paid = () => navigationRef.getCurrentRoute()?.params;
/**
 * The bodies of all requests to one path, in the order in which they were sent.
 */
const asked = (path: string) => sent.filter((call) => call.path === path).map(({ body }) => body);
const consent = () => screen.getByTestId(':healthPermission/0');

/** The covers whose boxes are ticked. */
const added = () =>
  screen
    .queryAllByRole('checkbox', { checked: true })
    .map(({ props }) => ['birth', 'ivf'][Number(props.testID.at(-1))]);

/**
 * The default gender leads from the packages to the additional covers, and 'Erkek' leads past them
 * to the payment.
 */
async function open(gender = 'Kadın') {
  useContact.setState({ gender: { extCode: '', value: gender } });
  await openScreens(
    { HealthPacketOffers, HealthAdditionalGuarentees },
    { leadsTo: ['HealthInsurancePayment'] },
  );
}

async function openCovers() {
  await open();
  // Pressing before the tick is there would do nothing, as the choice is disabled without consent.
  await waitFor(() => expect(consent()).toBeChecked());
  await press('Seç');
  await arriveAt('HealthAdditionalGuarentees');
}

beforeEach(() => {
  signInBuyer();
  useAgency.in(noArea).setSelectedAgency({ agencyName: 'Moda', agencyNumber: '110113' });
  // A package type left from an earlier choice, which the first test expects not to be sent when
  // all packages are priced.
  useHealth.setIn(noArea, ({ healthRequest }) => ({
    healthRequest: { ...healthRequest, height: 170, packageTypeVORef: '2000005' },
  }));
  Object.assign(network, {
    [ALL]: [proposal('P1', 1234.5), proposal('P2', 9000)],
    [CONSENT]: {},
    '/profile/getContactDataApprovalStatus/1001': {
      campaignApproval: true,
      personalApproval: true,
    },
  });
  sent = fakeNetwork(network);
});

test('a man pays for the package that he takes', async () => {
  await open('Erkek');
  await waitFor(() => expect(screen.getByText('1,234.5 ₺')).toBeVisible());
  await press('Seç');
  await arriveAt('HealthInsurancePayment');

  expect(asked(ALL)).toEqual([expect.not.objectContaining({ packageTypeVORef: '2000005' })]);
  // The press took the first card, so the stored type has changed from '2000005' to '2000004'.
  expect(useHealth.in(noArea).healthRequest.packageTypeVORef).toBe('2000004');
  // The price goes on as a plain number in text, '1234.5', whereas the card shows it grouped as
  // '1,234.5 ₺'.
  expect(paid()).toMatchObject({
    summary: { title: 'Paket P1', price: '1234.5' },
    packageLine: 'Network Tamamlayıcı, Yatışlı',
    agencyCode: '110113',
    pricing: { healthInfo: { height: 170, packageTypeVORef: '2000004' } },
    requestData: {
      policyTypeExtCode: '956',
      proposalNumber: 'P1',
      paymentCacheId: 'key of P1',
      externalContactNumber: '1001',
    },
  });
});

test('nobody finds the consent of somebody else ticked, and without it nothing is bought', async () => {
  // The approvals in the store carry another contact number than 1003, so the comparison in
  // hasHealthConsent fails and the box starts empty.
  useContact.setState({ externalContactNumber: '1003' });
  await open();
  await waitFor(() => expect(consent()).not.toBeChecked());
  expect(screen.getByTestId(':continueButton/0')).toBeDisabled();
  await user.press(consent());
  await press('Seç');
  await arriveAt('HealthAdditionalGuarentees');
  expect(asked(CONSENT)).toEqual([expect.objectContaining({ externalContactNumber: '1003' })]);
});

test('a visitor leaves no consent behind', async () => {
  const { approvals } = useDataApproval.getState();
  useAuth.getState().loggedoutFlow('token', 'refresh');
  await open();
  await waitFor(() => expect(consent()).toBeChecked());
  // The answer now differs from what the store holds, so any write to the approvals would show in
  // the last comparison.
  network['/profile/getContactDataApprovalStatus/1001'] = {
    campaignApproval: false,
    personalApproval: false,
  };
  await press('Seç');
  // Waits until the approvals are asked for again. Compared earlier, they would be unchanged
  // merely because nothing had happened yet.
  await waitFor(() => expect(sent.at(-1)?.path).toContain('getContactDataApprovalStatus'));
  expect(useDataApproval.getState().approvals).toEqual(approvals);
});

test('who gets no price is told why, and can ask again', async () => {
  network[ALL] = Response.json({ exceptionMsg: 'Fiyat hesaplanamadı.' }, { status: 400 });
  await open();
  await waitFor(() => expect(screen.getByText('Fiyat hesaplanamadı.')).toBeVisible());
  expect(screen.getByTestId(':continueButton/0')).toBeDisabled();
  // Has to be in place before the press, since that sends the request anew.
  network[ALL] = [proposal('P1', 1234.5)];
  await press('Tekrar Dene');
  await waitFor(() => expect(screen.getByText('Paket P1')).toBeVisible());
});

test('the boxes show the covers that are in the price, also after a failure and after going back', async () => {
  await openCovers();
  network[ONE] = proposal('P3', 8000);
  await press('Doğum Teminatı ');
  await waitFor(() => expect(added()).toEqual(['birth']));

  // The second cover is refused. Its request carried both covers, but the boxes must go on showing
  // birth alone, the one contained in the price of 8000.
  network[ONE] = new Response('{}', { status: 500 });
  await press('Tüp Bebek Teminatı ');
  await waitFor(() => expect(asked(ONE)).toHaveLength(2));
  expect(added()).toEqual(['birth']);
  expect(asked(ONE)).toEqual([
    expect.objectContaining({
      packageTypeVORef: '2000004',
      birthCoverageAdded: true,
      ivfCoverageAdded: false,
    }),
    expect.objectContaining({ birthCoverageAdded: true, ivfCoverageAdded: true }),
  ]);

  await press('Devam');
  await arriveAt('HealthInsurancePayment');
  // The title is still that of the chosen package P1, while price and cache key come from P3, the
  // answer priced with the birth cover.
  expect(paid()).toMatchObject({
    summary: { title: 'Paket P1', price: '8000' },
    requestData: { paymentCacheId: 'key of P3' },
  });
  await act(async () => goBack());
  expect(added()).toEqual(['birth']);
  expect(screen.getByText('8,000 ₺')).toBeVisible();

  // Back at the packages, a new choice starts without covers and at the package's own price, so
  // the 8000 from before must not return.
  await act(async () => goBack());
  await press('Seç');
  await arriveAt('HealthAdditionalGuarentees');
  expect(added()).toEqual([]);
  // The package screen beneath can show the same price, so the last match is taken, the one on the
  // covers screen.
  expect(screen.getAllByText('1,234.5 ₺').at(-1)).toBeVisible();
});
