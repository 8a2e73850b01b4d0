/*
 * Follows links through handleDeeplink and compares the pages, requests, alerts and stores that
 * come of them. The network is faked and the opened pages are recorded; a few tests render a
 * TestHome because they need screens that are really there. The stores are shared by all tests, so
 * the beforeEach signs out and resets the channel and the product before a test signs in or
 * follows a link. Time is faked too, and `follow` moves it on, since some pages open with a delay.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { type IAlertEvent, subscribe } from '../controllers/eventBus';
import { goBack, isShown } from '../navigation';
import {
  buyer,
  useAuth,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  usePolicies,
  useSalesChannel,
  useUtilStore,
} from '../stores';
import { areaInFront } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { samplePolicy } from '../testing/sampleAnswers';
import { TestHome } from '../testing/TestHome';
import { TestStack } from '../testing/TestStack';
import { watchPages } from '../testing/watchPages';
import { handleDeeplink } from './deeplinkController';
import { announceHome } from './homeArrival';

/**
 * The two differ in every field, so a test can tell whose number was sent and whose record was
 * kept.
 */
const ayse = { tckn: '10000000146', externalContactNumber: '4711', name: 'Ayşe' };
const mehmet = { tckn: '10000000078', externalContactNumber: '4712', name: 'Mehmet' };
const contactPath = '/profile/getContactByTckn';
const membershipPath = '/profile/addAffinityToContact';
const bankPath = '/app-to-app/user-info/';
const activePath = '/policy/getActivePolicies';

/**
 * Pages are compared by the names of their nested screens, from the outermost inwards, joined by '
 * > '.
 */
const home = 'SideMenu > HomeNav';
const details = `${home} > HomeInsuranceDetailsNavigator`;
const categories = `${home} > HomeBuyInsuranceNavigator > CategoriesInsuranceNavigator`;
const offers = `${home} > HomeToUserOffers`;
const policies = `${home} > HomeInsurancePoliciesNavigator`;
const login = 'AuthFlow > LogIn';

/**
 * A function, because the body of a Response can be read only once: each use needs a new one.
 */
const refusal = () => Response.json({ exceptionMsg: 'Olmadı' }, { status: 400 });

let pages: ReturnType<typeof watchPages>;
let alerts: IAlertEvent[];
// One subscription serves all tests. It reads the variable at the moment of the alert, so it fills
// the new array that the beforeEach puts there.
subscribe('is:alert', (alert) => alerts.push(alert));

/** Long enough for what opens with a delay. */
async function follow(link: string) {
  // A short text such as 'kasko' is put behind the insurer's web address. One with '://' goes in
  // as it is, so that other schemes can be tried.
  const done = handleDeeplink(link.includes('://') ? link : `https://www.velmira.example/${link}`);
  // The clock moves before the promise is awaited: a link that waits for a timer would otherwise
  // never finish, as fake timers do not run by themselves.
  await jest.advanceTimersByTimeAsync(5000);
  await done;
}

function signIn() {
  // This token names nobody, so the customer's number can come only from the contact store filled
  // below.
  useAuth.getState().login('token', 'refresh');
  useContact.setState(ayse);
}

beforeAll(announceHome);

beforeEach(() => {
  jest.useFakeTimers();
  pages = watchPages();
  alerts = [];
  // By default no request has an answer. A test that needs some calls fakeNetwork again and gets
  // its own list of what was sent.
  fakeNetwork({});
  useAuth.getState().logout();
  useInsurance.in(areaInFront()).clearInsuranceAndProduct();
  useSalesChannel.getState().setActiveChannel('2000010');
  useUtilStore.setState({ fromTulvarBank: false, fromLink: false });
});

describe('a product link', () => {
  const kasko = `${details} > CascoInsuranceStack > CascoInsurance`;

  // A product is named by the path, by `sale`, or by both. The path 'x' means nothing, so in
  // 'x?sale=dask' the query alone decides. The last two rows name the same product twice and must
  // still open one page.
  test.each([
    ['trafik', 'TRAFİK', `${details} > TrafficInsuranceStack`],
    ['kaskoindirim', 'KASKO', kasko],
    ['yesilkart', 'YEŞİL KART', `${details} > GreenCardStack > GreenCardFlow`],
    ['konut', 'Konut', `${details} > HousingNavigator`],
    ['dask', 'DASK', `${details} > DaskNavigator`],
    ['phoneInsurance', 'Dravo', `${details} > PhoneInsuranceStack`],
    ['yds', 'Yurt Dışı Seyahat', `${details} > TravelStack > TravelAbroad`],
    ['srd', 'Serdo', `${details} > TravelStack > Serdo`],
    ['tss', 'Tamamlayıcı Sağlık Sigortası', `${details} > HealthStackNavigator`],
    ['nlv', 'FERDİ KAZA', `${categories} > OtherInsuranceStack > InsuranceDetails`],
    ['pet', 'Lumvo', `${categories} > PetInsuranceNavigator > PetInsuranceInfo`],
    ['fks', 'FERDİ KAZA', `${categories} > OtherInsuranceStack > InsuranceDetails`],
    ['orm', 'FERDİ KAZA', `${categories} > OtherInsuranceStack > InsuranceDetails`],
    ['x?sale=dask', 'DASK', `${details} > DaskNavigator`],
    ['x?sale=kasko', 'KASKO', kasko],
    ['x?sale=konut', 'Konut', `${details} > HousingNavigator`],
    ['dask?sale=dask', 'DASK', `${details} > DaskNavigator`],
    ['kasko?sale=kasko', 'KASKO', kasko],
  ])('%s begins the purchase of %s', async (link, product, way) => {
    await follow(link);

    expect(pages.map(([opened]) => opened)).toEqual([way]);
    expect(useInsurance.in(areaInFront()).product.name).toBe(product);
  });

  test('names the car', async () => {
    await follow('kasko?plateCity=34&plateCode=AB123');
    // The second link has a longer path and names the product by `sale`, but the plate must arrive
    // in the same way: plateCity as cityCode and plateCode as plate.
    await follow('x/y?sale=kasko&plateCity=06&plateCode=YZ9');

    expect(pages).toEqual([
      [kasko, { cityCode: '34', plate: 'AB123' }],
      [kasko, { cityCode: '06', plate: 'YZ9' }],
    ]);
  });

  test('tells the pages that housing and earthquake insurance share which one they serve', async () => {
    await follow('dask');
    expect(useHousingAndDaskStore.in(areaInFront()).insuranceType).toBe('DASK');
    // Nothing is reset between the two links, so the second has to overwrite the 'DASK' that the
    // first left in the shared store.
    await follow('x?sale=konut');
    expect(useHousingAndDaskStore.in(areaInFront()).insuranceType).toBe('Housing');
  });

  // The links nlv, fks and orm share their page and their product name. The item in the parameters
  // is what tells the packages apart.
  test('names the accident package', async () => {
    await follow('orm');
    expect(pages[0]?.[1]).toMatchObject({ item: { value: 'Ormada Sigortası', code: '3' } });
  });

  // 'phoneInsurance' stands in the path as well as in `redirect`, and both lead to the same
  // purchase, hence the check for a single page.
  test.each(['telefon', 'phoneInsurance'])(
    'names the agency of a phone insurance, which %s begins once',
    async (segment) => {
      // Both values travel as Base64 of their UTF-8 bytes, escaped because Base64 may hold '+',
      // '/' and '='. The Turkish letters in the name would come out garbled if the bytes were
      // taken for single characters.
      const [ac, an] = ['10577', 'Işık Sigorta'].map((text) =>
        encodeURIComponent(Buffer.from(text).toString('base64')),
      );
      await follow(`${segment}?redirect=phoneInsurance&ac=${ac}&an=${an}`);

      expect(pages).toEqual([
        [`${details} > PhoneInsuranceStack > DravoFlow`, { ac: '10577', an: 'Işık Sigorta' }],
      ]);
      expect(useUtilStore.getState().fromLink).toBe(true);
    },
  );
});

// A channel in the link wins, even an empty one. With `sale` or `redirect` but no channel it
// becomes '2000010', and so it does when the value holds a line break or a letter like 'ş'. A
// plain product path such as 'kasko' leaves the channel alone.
test.each([
  ['x?sale=dask&channel=61348472', '61348472'],
  ['x?sale=dask&channel=', ''],
  ['x?sale=dask', '2000010'],
  ['push?redirect=kasko-sales', '2000010'],
  ['kasko', 'before'],
  ['x?sale=dask&channel=2000%0D%0AX-Evil:1', '2000010'],
  ['x?sale=dask&channel=satış', '2000010'],
])('after the link %s, purchases are booked on the channel %j', async (link, channel) => {
  // No link sets this value, so finding it afterwards proves that the channel was not touched.
  useSalesChannel.getState().setActiveChannel('before');
  await follow(link);
  expect(useSalesChannel.getState().activeChannel).toBe(channel);
});

// The kind comes from the path or from `from`: 'bireysel' with from=WhatsApp is whatsappToProposal
// on channel 2000030, with from=sms it is smsToProposal, and without `from` it is mailToProposal.
// The title names the insurance only for the casco and residence links.
test.each([
  [
    'cascoSmsProposal?operationId=77&proposalNumber=5',
    'smsIdProposal',
    '2000010',
    'Kasko Sigortası',
  ],
  ['residenceSmsProposal?operationId=77', 'smsIdProposal', '2000010', 'Konut Sigortası'],
  ['callOperatorProposal?operationId=', 'callOperatorProposal', '2000013', 'Sigorta Satın Al'],
  ['bireysel?proposalNumber=5&from=WhatsApp', 'whatsappToProposal', '2000030', 'Sigorta Satın Al'],
  [
    'bireysel/whatsappToProposal?proposalNumber=5',
    'whatsappToProposal',
    '2000030',
    'Sigorta Satın Al',
  ],
  ['bireysel?proposalNumber=5&from=sms', 'smsToProposal', '2000010', 'Sigorta Satın Al'],
  ['bireysel?proposalNumber=5', 'mailToProposal', '2000010', 'Sigorta Satın Al'],
])('%s opens a proposal of the kind %s', async (link, type, salesChannel, headerTitle) => {
  await follow(link);

  // Read from the link itself, so that each row states it once. An empty operationId stays '',
  // while a missing one, which `get` reports as null, is expected as undefined.
  const operationId = new URLSearchParams(link.split('?')[1]).get('operationId') ?? undefined;
  expect(pages).toEqual([[`${offers} > ProposalUserDetails`, expect.anything()]]);
  expect(pages[0]?.[1]).toMatchObject({ type, salesChannel, headerTitle });
  expect(pages[0]?.[1]).toHaveProperty('smsId', operationId);
});

// Tokens must arrive whole: 'a/b=' keeps its slash and equals sign, and 'x%2By' becomes 'x+y', not
// 'x y'. For verifyMail a missing token and the quoted word 'null' both lead to the home page,
// whereas verifyKVKK opens its page with null. A proposal link with from=email also ends at home.
test.each([
  ['bireysel?proposalNumber=5&from=email', `${home} > Home`],
  ['siber', home],
  ['policelerim', home],
  [
    'createMipTarim',
    `${home} > ReachUs > SendMessage`,
    { forPreviousMessages: false, isBankRequest: true },
  ],
  [
    'hasar-dosyasi-sorgulama?claim=123',
    `${home} > DamageOperationsStack > ClaimFileStack > SearchClaimFile`,
    { roleId: '123' },
  ],
  [
    'a/verifyMail?token=a/b=',
    `${home} > EPostaTeyitlemeStack > EPostaTeyitleme`,
    { token: 'a/b=' },
  ],
  ["verifyMail?token='null'", `${home} > Home`],
  ['verifyMail', `${home} > Home`],
  ['a/verifyKVKK?token=x%2By', `${home} > SmsKvkkTeyitStack`, { token: 'x+y' }],
  ['verifyKVKK', `${home} > SmsKvkkTeyitStack`, { token: null }],
])('%s opens %s', async (link, way, params: object = {}) => {
  // A row without a third entry expects the page to be opened with empty parameters.
  await follow(link);
  expect(pages).toEqual([[way, params]]);
});

test('a claim stays open below that of another link, but none is shown twice', async () => {
  // Takes back the spies set so far: this test needs pages that really open and close in the
  // rendered home.
  jest.restoreAllMocks();
  const { Navigator, Screen } = TestStack;
  // Wraps a page in a navigator with one screen. Nested three times it yields ClaimFileStack,
  // SearchClaimFile and Tab, so that the link finds each level of its path.
  const inside = (name: string, page: () => ReactElement | null) => () => (
    <Navigator>
      <Screen name={name}>{page}</Screen>
    </Navigator>
  );
  const claim = inside(
    'ClaimFileStack',
    inside(
      'SearchClaimFile',
      inside('Tab', () => null),
    ),
  );
  await render(
    <TestHome>
      <Screen name="DamageOperationsStack">{claim}</Screen>
    </TestHome>,
  );
  // The repeated '456' is the point: it must not be laid on top of itself. One step back then has
  // to show '123'; with a duplicate it would show '456' again.
  for (const roleId of ['123', '456', '456']) {
    await act(() => follow(`hasar-dosyasi-sorgulama?claim=${roleId}`));
    expect(isShown({ roleId })).toBe(true);
  }
  await act(async () => goBack());
  expect(isShown({ roleId: '123' })).toBe(true);
});

describe('what only a customer may see', () => {
  test.each([
    ['proposals', `${offers} > UserOffers`],
    ['sepetim', `${offers} > UserOffers`],
    ['push?redirect=kasko-sales', `${details} > CascoInsuranceStack`],
  ])('%s opens at once for him, and after the sign-in for everybody else', async (link, way) => {
    await follow(link);
    expect(pages).toEqual([[login, expect.objectContaining({ isFromAnotherPage: true })]]);
    // Empties the array in place, because the recorder goes on writing to this very one. A new
    // array would stay empty.
    pages.length = 0;

    signIn();
    await follow(link);
    expect(pages).toEqual([[way, {}]]);
  });

  // The link carries the number of somebody else. A visitor is sent to the sign-in without any
  // request, and once a customer is signed in, the request must bear his own number and not that
  // of the link.
  test('a link cannot make anybody a bank employee but the customer himself', async () => {
    const sent = fakeNetwork({ [membershipPath]: {}, [contactPath]: ayse });
    await follow('tulvarProfile?tckn=10000000078');
    expect(sent).toEqual([]);
    expect(pages).toEqual([[login, expect.anything()]]);
    pages.length = 0;

    signIn();
    await follow('tulvarProfile?tckn=10000000078');
    // Membership comes first and the record is read after it, so that the record can already show
    // the change. Later requests are left open.
    expect(sent.slice(0, 2)).toEqual([
      { path: membershipPath, body: expect.objectContaining({ extCode: '916', tckn: ayse.tckn }) },
      { path: contactPath, body: { tckn: ayse.tckn } },
    ]);
    expect(pages).toEqual([[`${home} > ProfileNavigator > MembershipInfo`, {}]]);
  });

  test('a customer whose record is missing becomes a bank employee under his own number', async () => {
    const sent = fakeNetwork({ [membershipPath]: {} });
    // The contact store is not filled here, so the number has to come out of the token.
    useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn: ayse.tckn }))}.x`, 'refresh');
    await follow('tulvarProfile');
    expect(sent[0]?.body).toMatchObject({ extCode: '916', tckn: ayse.tckn });
  });
});

describe('a debt', () => {
  const policy = (policyNumber: string, extCode: string) =>
    samplePolicy({ policyNumber, policyGroup: 'VEHICLE', policyType: { extCode, value: '' } });
  const payment = `${policies} > PaymentInformations`;
  const list = `${policies} > InsurancePoliciesDetailsStack > InsurancePolicyViewPage`;

  // The policies held are 701 and 762, both casco, and 410, the only traffic policy. So 'trafik'
  // can mean just policy 3 and opens its payment, 'kasko' could mean two and opens the list, and
  // 'dask' matches none and opens the list of homes. Without a product no page opens.
  test.each([
    ['debtpayment-trafik', [payment, expect.objectContaining({ policyNo: '3' })]],
    ['debtpayment-kasko', [list, expect.objectContaining({ category: 'VEHICLE' })]],
    ['debtpayment-dask', [list, expect.objectContaining({ category: 'RESIDENCE' })]],
    ['debtpayment', undefined],
  ])('%s opens the one policy that it can mean, or else the list', async (link, page) => {
    const VEHICLE = [policy('1', '701'), policy('2', '762'), policy('3', '410')];
    const sent = fakeNetwork({ [activePath]: { activePoliciesMap: { VEHICLE } } });
    signIn();
    await follow(link);

    // The policies are loaded before the choice, since the list at hand might be empty or old.
    // This happens for the bare 'debtpayment' too.
    expect(sent[0]).toEqual({ path: activePath, body: { nationalId: ayse.tckn } });
    expect(usePolicies.getState().activePolicies.VEHICLE).toHaveLength(3);
    expect(pages).toEqual(page ? [page] : []);
  });
});

// A visitor has no number to ask with, so no request may go out before the sign-in.
test('a debt link leads a visitor to his policies, once he has signed in', async () => {
  const sent = fakeNetwork({});
  await follow('debtpayment-kasko');
  expect(sent).toEqual([]);
  expect(pages).toEqual([[login, expect.objectContaining({ isFromAnotherPage: true })]]);
});

test('a debt link whose policies cannot be loaded ends with a word', async () => {
  fakeNetwork({ [activePath]: refusal() });
  signIn();
  await follow('debtpayment-kasko');
  // The alert repeats the message of the refused call, and no page opens on policies that are not
  // there.
  expect([pages, alerts]).toMatchObject([[], [{ message: 'Olmadı' }]]);
});

describe("a customer of the partner bank's app", () => {
  // Only `state` and `code` together make a visit from the bank; the rest of the link still says
  // where the customer wants to go.
  const link = 'kasko?state=kormo&code=222222';
  // The user name is the customer's number, by which his record is then loaded.
  const visitor = { token: 'new', refreshToken: 'refresh 2', userName: mehmet.tckn };
  const branch = { ownerBranchCode: '611042', ownerBranchName: 'Kızılay' };

  test('is signed in, and gets where he wanted', async () => {
    const sent = fakeNetwork({ [bankPath]: { ...visitor, ...branch }, [contactPath]: mehmet });
    await follow(link);

    // The bank's word is checked before anything else is sent. `code` from the link is called
    // authCode in the request.
    expect(sent[0]).toEqual({ path: bankPath, body: { state: 'kormo', authCode: '222222' } });
    expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: true, authToken: 'new' });
    expect(useContact.getState()).toMatchObject({
      ...mehmet,
      kormoBranchInfo: { branchCode: '611042', branchName: 'Kızılay' },
    });
    expect(useUtilStore.getState().fromTulvarBank).toBe(true);
    expect(useSalesChannel.getState().activeChannel).toBe('2000021');
    expect(pages).toEqual([[`${details} > CascoInsuranceStack > CascoInsurance`, {}]]);
  });

  /** A token that names its customer. */
  const tokenOf = ({ tckn }: { tckn: string }) => `.${btoa(JSON.stringify({ tckn }))}.`;

  // The old token names the same customer as the bank does, so nobody needs to be asked. The new
  // token still replaces the old one.
  test('notices nothing when he is signed in already', async () => {
    useAuth.getState().login(tokenOf(mehmet), 'refresh');
    fakeNetwork({ [bankPath]: visitor, [contactPath]: mehmet });
    await follow(link);

    expect(alerts).not.toContainEqual(expect.objectContaining({ type: 'warning' }));
    expect(useAuth.getState().authToken).toBe('new');
  });

  test('takes the place of another one only if she wants it', async () => {
    signIn();
    useAuth.getState().login(tokenOf(ayse), 'refresh');
    // The records in the order in which they are asked for: first that of the customer who is
    // signed in, then twice that of the visitor. The getter below takes the next one at each
    // request, where a plain value would give the same one again.
    const contacts = [ayse, mehmet, mehmet];
    fakeNetwork({
      [bankPath]: visitor,
      get [contactPath]() {
        return contacts.shift();
      },
    });
    await follow(link);

    const [question] = alerts;
    expect(question?.message).toMatch(/^Ayşe .* Mehmet /);
    // Until she has answered, nothing may have changed: not the token, not the channel, and no
    // page may be open.
    expect(useAuth.getState().authToken).toBe(tokenOf(ayse));
    expect(useSalesChannel.getState().activeChannel).toBe('2000010');
    expect(pages).toEqual([]);

    // The second button is the one that agrees to the change. The check of the type is for the
    // compiler, as not every alert has buttons; were it no warning, the expectations below would
    // fail.
    if (question?.type === 'warning') question.buttons?.[1]?.action();
    await jest.advanceTimersByTimeAsync(1000);
    expect(useAuth.getState().authToken).toBe('new');
    expect(useSalesChannel.getState().activeChannel).toBe('2000021');
    expect(pages).toHaveLength(1);
  });

  // A null branch code becomes empty texts and not null. The sign-in itself goes through, but the
  // visit does not count as one from the bank.
  test('who belongs to no branch buys as everybody else does', async () => {
    fakeNetwork({ [bankPath]: { ...visitor, ownerBranchCode: null }, [contactPath]: mehmet });
    await follow(link);

    expect(useContact.getState().kormoBranchInfo).toEqual({ branchCode: '', branchName: '' });
    expect(useUtilStore.getState().fromTulvarBank).toBe(false);
  });

  test('whom the insurer does not know yet registers first', async () => {
    // The beginning 'REGISTER:' sets this refusal apart from others of the same status. With a
    // message like 'Olmadı' the customer gets an alert instead of the registration.
    const refusal = Response.json({ exceptionMsg: 'REGISTER: yok' }, { status: 400 });
    fakeNetwork({ [bankPath]: refusal });
    await follow(link);

    expect(useUtilStore.getState().fromTulvarBank).toBe(true);
    expect(pages).toEqual([
      ['AuthFlow > Registration', expect.objectContaining({ isFromAnotherPage: true })],
    ]);
  });

  // A failed check must not cost him the session he had: token and record stay, the veil is shown
  // and lifted once, and the refusal is told in a single alert.
  test('stays who he was, and is told so, when the bank’s word is not good', async () => {
    fakeNetwork({ [bankPath]: refusal() });
    const veil = jest.fn();
    const end = subscribe('is:loading', veil);
    signIn();
    await follow(link);
    end();

    expect(useAuth.getState().authToken).toBe('token');
    expect(useContact.getState().tckn).toBe(ayse.tckn);
    expect(veil.mock.calls).toEqual([[true], [false]]);
    expect(pages).toEqual([]);
    expect(alerts).toMatchObject([{ message: 'Olmadı' }]);
  });
});

// Texts that a careless reading would trip over. '__proto__' finds something in any plain object
// used as a table, '%zz' makes decodeURIComponent throw, and a line break is not allowed in the
// value of an HTTP header. The last row, with a million question marks, also has to be read in
// reasonable time.
test.each([
  ['no address at all', 'merhaba'],
  ['nothing', ''],
  ['an address without a path', 'poliksa://kasko'],
  ['another page of the insurer', 'hakkimizda?tckn=10000000078'],
  ['a word that every object knows', '__proto__'],
  ['the same for a notification', 'push?redirect=__proto__'],
  ['broken escapes', 'x%E0%A4%A?tckn=%E0%A4%A&code=%zz'],
  ['an agency that is not Base64', 'x?redirect=phoneInsurance&ac=%00%ff&an=%%%'],
  [
    'an agency that no header can hold',
    `x?redirect=phoneInsurance&ac=${btoa('1\r\nX: 1')}&an=QQ==`,
  ],
  ['half of a pair from the bank', 'x?state=kormo&code='],
  ['a text without end', `kasko?plateCode=${'?'.repeat(1_000_000)}`],
])('%s opens nothing, sends nothing and leaves the customer alone', async (_, link) => {
  signIn();
  // A copy, so that a change made to the stored object itself would show as well.
  const before = { ...useContact.getState() };
  const sent = fakeNetwork({});
  await follow(link);

  expect(pages).toEqual([]);
  expect(sent).toEqual([]);
  expect(useContact.getState()).toEqual(before);
  // With the product cleared beforehand, 0 means that none has been chosen.
  expect(useInsurance.in(areaInFront()).product.extCode).toBe(0);
});

describe('a number in the link to a purchase', () => {
  const link = `kasko?tckn=${ayse.tckn}`;
  // The path is empty here, so the purchase is found by `sale` alone and the number must be picked
  // up on that way too.
  const saleLink = `?sale=kasko&tckn=${ayse.tckn}`;

  // The purchase needs a screen to open in: the buyer is read from the area in front, which is the
  // one that the link has opened.
  beforeEach(() =>
    render(
      <TestHome>
        <TestStack.Screen name="HomeInsuranceDetailsNavigator">{() => null}</TestStack.Screen>
      </TestHome>,
    ),
  );

  test.each([link, saleLink])('spares a visitor some typing: %s', async (followed) => {
    await act(() => follow(followed));
    // Only the number is filled in. The empty contact number shows that the visitor is not taken
    // for a known customer.
    expect(buyer(areaInFront())).toMatchObject({ tckn: ayse.tckn, externalContactNumber: '' });
  });

  // The link names another number than that of the customer who is signed in. His own record has
  // to win, or he would buy in the name of somebody else.
  test('makes nobody else of a customer', async () => {
    useAuth.getState().login('token', 'refresh');
    useContact.setState(mehmet);
    await act(() => follow(link));
    expect(buyer(areaInFront())).toMatchObject(mehmet);
  });
});
