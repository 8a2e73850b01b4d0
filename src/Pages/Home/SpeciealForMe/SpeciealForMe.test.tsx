/*
 * Renders the whole row of special cards with one part filled at a time, and checks what each card
 * shows and where its presses lead. Navigation, analytics and the renewal are mocked, while the
 * stores are real and are filled through their own setters. Contact store and mocks are reset
 * before each test. Dates count from today, so that policies and vouchers are still running
 * whenever the tests run.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import dayjs from '../../../dayjs';
import { go, push } from '../../../navigation';
import { logEvent } from '../../../platform/analytics';
import {
  type IGiftCodeCampaign,
  type IPolicy,
  noPolicy,
  type PolicyGroup,
  useContact,
  usePolicies,
} from '../../../stores';
import { SpeciealForMe } from '.';

/**
 * Jest moves the mocks above the imports and lets a factory use an outer variable only if its name
 * begins with "mock".
 */
const mockRenew = jest.fn();
jest.mock('../../../navigation', () => ({ go: jest.fn(), push: jest.fn() }));
jest.mock('../../../platform/analytics', () => ({ logEvent: jest.fn() }));
// mockRenew is read when RenewalRouter is called, not when the factory runs. At that earlier
// moment the constant would not be initialised yet.
jest.mock('../../../journeys/RenewalRouter', () => ({
  RenewalRouter: () => ({ handleRenewalPressWithPolicyExtCodeAndNumber: mockRenew }),
}));

const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

/**
 * What a test passes in more comes last and wins over the defaults. The number follows from the
 * type, so 762 gives P762, and the end lies nine days ahead, near enough for a renewal card.
 */
const policy = (
  policyGroup: PolicyGroup,
  extCode: string,
  more: Partial<IPolicy> = {},
): IPolicy => ({
  ...noPolicy(),
  policyNumber: `P${extCode}`,
  renewalNumber: '1',
  policyGroup,
  policyType: { extCode, value: '' },
  endDate: inDays(9),
  assets: { licencePlateCityCode: '34', licencePlate: 'KRT35' },
  ...more,
});

/**
 * Props that give no card at all. The approval part is true because consent already given needs no
 * card, while undefined brings it up.
 */
const nothing = {
  campaignPart: [],
  renewalPart: [],
  servicePart: [],
  kmNotificationPart: [],
  campaignApprovalPart: true,
};

const voucher = (more: Partial<IGiftCodeCampaign> = {}): IGiftCodeCampaign => ({
  campaignType: 'MAVURO',
  campaignCode: 'MVR',
  startDate: '05-03-2026T10:00:00',
  endDate: `${inDays(3)}T23:59:59`,
  ...more,
});

const press = (text: string) => userEvent.press(screen.getByText(text));

beforeEach(() => {
  jest.clearAllMocks();
  // The branch and the campaigns that a test puts into the contact would otherwise reach the next
  // one.
  useContact.setState(useContact.getInitialState());
});

test('consent is asked for until it is given', async () => {
  await render(<SpeciealForMe {...nothing} campaignApprovalPart={undefined} />);
  await press('Hemen İzin Ver');
  expect(go).toHaveBeenCalledWith('mainPermissionsPage');

  // Updates the mounted component instead of making a new one, so the card has to go when the prop
  // changes.
  await screen.rerender(<SpeciealForMe {...nothing} />);
  expect(screen.queryByText('Hemen İzin Ver')).toBeNull();
});

test('the mileage card leads to the report of its policy', async () => {
  await render(<SpeciealForMe {...nothing} kmNotificationPart={[policy('VEHICLE', '762')]} />);
  await press('KM Bilgisi Paylaş');

  expect(push).toHaveBeenCalledWith('TarvoCascoInsuranceStack', {
    screen: 'TarvoCascoMileage',
    params: expect.objectContaining({ policyNumber: 'P762', renewalNumber: '1' }),
  });
  expect(logEvent).not.toHaveBeenCalled();
});

test('one card adds up the vouchers that still run, also when they arrive late', async () => {
  // Rendered before there are vouchers, so the card can only appear if the component follows the
  // store.
  await render(<SpeciealForMe {...nothing} />);
  expect(screen.queryByText('İNCELE')).toBeNull();

  // The store changes outside of a press or a render, and act waits until React has drawn the
  // result.
  await act(async () =>
    useContact
      .getState()
      .setCampaignList([
        voucher({ endDate: inDays(0) }),
        voucher(),
        voucher({ campaignType: 'OTHER' }),
        voucher(),
      ]),
  );

  // Two of the four count, 100 each. The first ends today without a time of day, and the third is
  // of another type. The two equal ones are added up, not merged into one.
  expect(screen.getByText('200 TL')).toBeTruthy();
  // The end moves with the day of the run, so only the start is compared.
  expect(screen.getByText(/^05 MAR - /)).toBeTruthy();
  await press('NORVİ KASKO SİGORTANIZA 200 TL MAVURO HEDİYE ÇEKİ FIRSATI');
  expect(logEvent).toHaveBeenCalledWith('view_special_offers_click', {
    detail: 'Norvi Kasko Sigortanıza 200 TL Mavuro Hediye Çeki Fırsatı',
  });
});

test.each([
  ['VEHICLE', '701', 'KASKO, YENİLEME'],
  ['VEHICLE', '718', 'KASKO, YENİLEME'],
  ['VEHICLE', '762', 'TARVO KASKO, YENİLEME'],
  ['VEHICLE', '410', 'ARAÇ, YENİLEME'],
  ['RESIDENCE', '732', 'KONUT, YENİLEME'],
  ['RESIDENCE', '800', 'DASK, YENİLEME'],
] as const)('a due %s policy of type %s is offered as "%s"', async (group, extCode, title) => {
  await render(<SpeciealForMe {...nothing} renewalPart={[policy(group, extCode)]} />);

  await press(title);
  expect(logEvent).toHaveBeenCalledWith('view_special_offers_click', { detail: title });
  // A press on the card is logged but starts no renewal.
  expect(mockRenew).not.toHaveBeenCalled();

  await press('Yenile');
  expect(mockRenew).toHaveBeenCalledWith(extCode, `P${extCode}`);
  // Still the one from the title: the link's press must not reach the card around it.
  expect(logEvent).toHaveBeenCalledTimes(1);
});

test('policies that are renewed elsewhere have no card, and no heading over nothing', async () => {
  // Group and type decide together: 701 has a card as a vehicle policy but none under HEALTH.
  const elsewhere = [policy('VEHICLE', '746'), policy('HEALTH', '701'), policy('PET', '255')];
  // showHeader is set, so the heading is missing because there are no cards and not because nobody
  // asked for it.
  await render(<SpeciealForMe {...nothing} showHeader renewalPart={elsewhere} />);
  expect(screen.queryByText(/Gün Kaldı/)).toBeNull();
  expect(screen.queryByText('BANA ÖZEL')).toBeNull();
});

const fromBank = /^Poliçenizi Kormo uygulaması/;
const fromHere = /Yenile butonuna tıklayınız/;

// Each row gives the changes to the policy, the customer's branch, the expected text and the
// number of links. Agent 1190000001 still counts as a branch of the bank, 1190010001 no longer
// does.
test.each([
  ['sold by a branch of the bank', { agentNumber: '1100000001' }, '', fromBank, 0],
  ['sold by its last branch', { agentNumber: '1190000001' }, '', fromBank, 0],
  ['sold by an agency', { agentNumber: '1190010001' }, '', fromHere, 1],
  ['sold by nobody known', { agentNumber: '' }, '', fromHere, 1],
  ['of a customer of the bank', { agentNumber: '1100000001' }, '611042', fromHere, 1],
  ['that cannot be renewed', { disablePolicyRenewal: true }, '', fromHere, 0],
])('a housing policy %s', async (_, more, branchCode, text, links) => {
  // Set before the render, so the first drawing already knows the branch.
  useContact.getState().setKormoBranch({ branchCode, branchName: '' });
  await render(<SpeciealForMe {...nothing} renewalPart={[policy('RESIDENCE', '722', more)]} />);

  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByText('Yenile')).toHaveLength(links);
});

test('a service card explains its service, and opens the request with the policies to choose from', async () => {
  const casco = policy('VEHICLE', '701');
  // Two vehicle policies are active, yet the request below expects only the casco: the other
  // doesn't include the service.
  usePolicies.getState().setActivePolicies({ VEHICLE: [policy('VEHICLE', '410'), casco] });
  await render(<SpeciealForMe {...nothing} servicePart={[casco, policy('PET', '255')]} />);
  // The casco brings four service cards and the PET policy none.
  expect(screen.getAllByText('ARAÇ POLİÇESİ')).toHaveLength(4);

  const [explainDriver] = screen.getAllByText('Detayları Gör');
  // Tells the compiler that the link exists, and gives a clearer failure than a press on
  // undefined.
  if (!explainDriver) throw new Error('the driver card explains nothing');
  await userEvent.press(explainDriver);
  expect(screen.getByText(/Vale hizmetimizden/)).toBeTruthy();
  // The link lies inside the pressable card, whose own press would have opened the request.
  expect(go).not.toHaveBeenCalled();

  // This text is not the service's title, so the press lands on the card itself and not on the row
  // at its foot.
  await press('ÇEKİCİ HİZMETİ HAKKINIZ BULUNMAKTA!');
  expect(go).toHaveBeenCalledWith('DamageOperationsStack', {
    screen: 'DamageOperationsPage',
    params: {
      demand: expect.objectContaining({ key: 32, title: 'ÇEKİCİ TALEBİ' }),
      policyNo: 'P701',
      policies: [casco],
      fromSpecial: true,
    },
  });
});
