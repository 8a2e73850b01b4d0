/*
 * Exercises writing to the insurer and reading earlier messages, for visitors, signed-in customers
 * and those who come by the bank's link. Real screens run in a navigator over a faked network,
 * while file access, upload and push registration are mocked. The tests steer the replies through
 * one shared table of paths and judge by the current route, the requests sent and the alerts
 * heard. All of this outlives a single test, so it is reset before each.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import type { ReachUsRoutes } from '../../navigation/routes/reachUs';
import { pickDocument } from '../../platform/documentPicker';
import { readBase64 } from '../../platform/files';
import { upload } from '../../platform/upload';
import { type IContact, useAuth, useContact, useInsurance, useLookedUp } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { PreviousMessages } from './PreviousMessages';
import { SendMessageDetailsScreen } from './SendMessageDetailsScreen';
import { SendMessageScreen } from './SendMessageScreen';

jest.mock('../../platform/documentPicker');
jest.mock('../../platform/files');
jest.mock('../../platform/upload');
jest.mock('../../services/pushRegistration');

const LOOKUP = '/profile/getContactByTckn';
const ISSUE = '/ded4edi/issues';
/**
 * One sentence has 54 characters with its closing space, so two make 108 and pass the minimum of
 * ninety.
 */
const NOTE = 'Poliçemin yenilenmesi hakkında bilgi almak istiyorum. '.repeat(2);
const CAN = '33333333330';
const DENIZ = '44444444440';

/**
 * The same shape serves as a lookup reply and, in signIn, as the stored contact. By default the
 * phone number is masked.
 */
const person = (tckn: string, name: string, phoneNumber = '530*****33') => ({
  tckn,
  name,
  lastName: 'Kaya',
  externalContactNumber: `key of ${name}`,
  email: null,
  phoneNumber: { phoneNumber },
});

const issue = (issueID: string, customerResolutionStatusName = 'Açık') => ({
  issueID,
  customerResolutionStatus: { customerResolutionStatusName },
});

/**
 * Replies by path. Tests change entries after the network is set up, which lets a reply differ
 * between two requests of one test.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;
/**
 * Collects alerts for the single subscription below, so it is emptied in place and never replaced.
 */
const alerts: IAlertEvent[] = [];
subscribe('is:alert', (alert) => alerts.push(alert));

const user = userEvent.setup();
const control = (name: string) => screen.getByTestId(`:${name}`);
const press = (name: string) => user.press(control(name));
const shown = (name: string) => control(name).props.value;
/** What the last message says beside its files. */
const request = () => {
  // The files come first and the JSON last, hence at(-1).
  const part = jest.mocked(upload).mock.lastCall?.[2].at(-1);
  return part && 'json' in part ? part.json : undefined;
};
const route = () => navigationRef.getCurrentRoute();

async function choose(field: string, choice: string) {
  await press(field);
  await user.press(await screen.findByText(choice));
}

/** The keyboard would type each digit by itself. */
const type = async (field: string, text: string) => {
  await user.clear(control(field));
  await user.paste(control(field), text);
};

/**
 * Opens one screen directly with its parameters. The names in leadsTo can be reached by navigation
 * though their real pages are not part of the test.
 */
async function open<Name extends keyof ReachUsRoutes>(name: Name, params?: ReachUsRoutes[Name]) {
  await openScreens(
    {
      SendMessage: SendMessageScreen,
      SendMessageDetails: SendMessageDetailsScreen,
      PreviousMessages,
    },
    { routes: [{ name, params }], leadsTo: ['MessageSuccessOrFail', 'SideMenu'] },
  );
  // Lets replies that are already waiting settle before the test looks at the screen.
  await act(async () => {});
}

/**
 * Fields passed in win over the defaults, so signIn({ email: null }) gives a customer without an
 * address.
 */
function signIn(record: Partial<IContact> = {}) {
  useAuth.getState().login('token', 'refresh');
  const email = { email: 'can@ornek.com' };
  useContact.setState({ ...person(CAN, 'Can', '5303333333'), email, ...record } as IContact);
}

beforeEach(() => {
  // Resets the behaviour of the mocks as well as their calls, so an upload reply from one test
  // does not reach the next.
  jest.resetAllMocks();
  alerts.length = 0;
  useAuth.getState().logout();
  // Removes what the last test added, then restores the basic replies.
  for (const path of Object.keys(network)) delete network[path];
  Object.assign(network, {
    [LOOKUP]: person(CAN, 'Can'),
    '/ded4edi/issue-relations': { 2: 'Eşi', 1: 'Kendisi' },
    '/ded4edi/main-categories': [
      { categoryID: '503', categoryName: 'Şikayet' },
      { categoryID: '688', categoryName: 'Banka' },
    ],
  });
  sent = fakeNetwork(network);
});

describe('a visitor', () => {
  test('sends his own name with his number, whatever he has typed before', async () => {
    await open('SendMessage');
    await type('tckn', CAN);
    expect(shown('name')).toBe('Can');

    // Holds back the reply for the second number, so that it can arrive after the reply for the
    // third.
    let answerLate = (_: unknown) => {};
    network[LOOKUP] = new Promise((resolve) => {
      answerLate = resolve;
    });
    await type('tckn', '11111111110');
    // The old name has to go as soon as the number changes, before any reply is there.
    expect(shown('name')).toBe('');
    network[LOOKUP] = person(DENIZ, 'Deniz');
    await type('tckn', DENIZ);
    // Ayşe's reply comes last but belongs to a number no longer in the field, so Deniz must stay.
    await act(async () => answerLate(person('11111111110', 'Ayşe')));

    await choose('relative', 'Eşi');
    await press('confirmButton');
    // The id "2" is the key of "Eşi" among the relations, and the null address of the lookup
    // becomes an empty text.
    expect(route()).toMatchObject({
      name: 'SendMessageDetails',
      params: { tckn: DENIZ, name: 'Deniz', relative: 'Eşi', contactDetailId: '2', email: '' },
    });
  });

  test.each([
    [
      'nobody is found',
      () => Response.json({ exceptionCode: 'GD2000633' }, { status: 400 }),
      /kullanıcı bulunamadı/,
    ],
    ['the connection fails', () => undefined, /internet bağlantınızı/],
  ])('hears once that %s', async (_, answer, message) => {
    network[LOOKUP] = answer();
    // A path without an entry makes the request fail, which plays the part of a lost connection.
    if (!network[LOOKUP]) delete network[LOOKUP];
    await open('SendMessage');
    await type('tckn', CAN);
    await waitFor(() => expect(alerts).toHaveLength(1));
    // Waits half a second so that a second alert, if one came, would be counted.
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(alerts).toMatchObject([{ message: expect.stringMatching(message) }]);
    expect(shown('name')).toBe('');
  });

  test('whom the insurer could not look up can be looked up again', async () => {
    delete network[LOOKUP];
    await open('SendMessage');
    await type('tckn', CAN);
    network[LOOKUP] = person(CAN, 'Can');
    // With no name yet, the button repeats the lookup.
    await press('confirmButton');
    expect(shown('name')).toBe('Can');
  });

  test('needs the number of a message to read it', async () => {
    await open('SendMessage', { forPreviousMessages: true });
    await type('tckn', CAN);
    await choose('relative', 'Kendisi');
    expect(control('confirmButton')).toBeDisabled();
    // Only the digits are kept, so "51-20x7" is sent as "51207".
    await type('issueId', '51-20x7');
    network[ISSUE] = issue('51207');
    await press('confirmButton');
    // toEqual on the body also makes sure that nothing else is sent.
    expect(sent.at(-1)).toEqual({ path: ISSUE, body: { issueId: '51207', tckn: CAN } });
    expect(screen.getByText(/51207/)).toBeOnTheScreen();
  });
});

describe('the link of the partner bank', () => {
  const link = { forPreviousMessages: false, isBankRequest: true };

  test('leads a customer straight to his message, but once', async () => {
    signIn();
    await open('SendMessage', link);
    expect(route()).toMatchObject({
      name: 'SendMessageDetails',
      params: { relative: 'Sigortalı', contactDetailId: undefined },
    });
    // Going back must stay on the first page; forwarding again would trap the customer.
    await act(async () => navigationRef.goBack());
    expect(route()?.name).toBe('SendMessage');
  });

  test('says what it is about, and who has to read it', async () => {
    signIn();
    useContact.getState().setKormoBranch({ branchCode: '611042', branchName: 'Kızılay' });
    await open('SendMessageDetails', { relative: 'Sigortalı', isBankRequest: true });
    expect(control('category')).toHaveTextContent('Banka');
    // The link has settled the category, so it cannot be changed.
    expect(control('category')).toBeDisabled();

    await type('messageInput', NOTE);
    await press('sendButton');
    // The branch goes in front of the customer's own words, and 688 is the id listed for "Banka".
    expect(request()).toMatchObject({
      categoryId: '688',
      issueDescription: `ownerBranchCode:611042,ownerBranchName:Kızılay,${NOTE}`,
    });
  });

  test('has no say where another link has led to a purchase', async () => {
    // The purchase carries its own mark of a link. Without isBankRequest in the parameters it must
    // neither skip the first page nor preset the category.
    useInsurance.in(noArea).setIsFromLink(true);
    signIn();
    await open('SendMessage', { forPreviousMessages: false });
    expect(route()?.name).toBe('SendMessage');
    await choose('relative', 'Eşi');
    await press('confirmButton');
    expect(control('category')).not.toHaveTextContent('Banka');
  });
});

test('a customer whose record has not come can ask for it again', async () => {
  delete network[LOOKUP];
  // The middle of the three parts carries the identity number, the only thing known of the
  // customer while his record is missing.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn: CAN }))}.x`, 'refresh');
  useContact.setState({ isMissing: true });
  await open('SendMessage');
  await choose('relative', 'Eşi');
  network[LOOKUP] = person(CAN, 'Can');
  // The first press fetches the record and fills in the name; only the second leads on.
  await press('confirmButton');
  expect(shown('name')).toBe('Can');
  await press('confirmButton');
  expect(route()?.name).toBe('SendMessageDetails');
});

describe('a message', () => {
  test('waits for an address, a category and ninety letters', async () => {
    signIn({ email: null });
    await open('SendMessageDetails', { relative: 'Eşi' });
    await choose('category', 'Şikayet');
    await type('email', 'can@ornek.com');
    // One letter short of the limit, with everything else filled in, so the length alone keeps the
    // button disabled.
    await type('messageInput', 'x'.repeat(89));
    expect(control('sendButton')).toBeDisabled();
    await press('sendButton');
    expect(screen.getByRole('alert')).toHaveTextContent('Lütfen kontrol ediniz.');
    await type('messageInput', 'x'.repeat(90));
    expect(control('sendButton')).toBeEnabled();
  });

  test('that fails can be sent again with its files, and ends with its number', async () => {
    signIn();
    await open('SendMessageDetails', { relative: 'Eşi', contactDetailId: '2' });
    await choose('category', 'Şikayet');
    await type('messageInput', NOTE);
    jest
      .mocked(pickDocument)
      .mockResolvedValue({ name: 'a.pdf', type: 'application/pdf', uri: 'file:///a', size: 1 });
    // The file can be read once only. Sending again therefore succeeds only if the content from
    // the first reading was kept.
    jest.mocked(readBase64).mockResolvedValueOnce('QQ==').mockRejectedValue(new Error('gone'));
    await press('fileCard');
    await press('fileModalUpload');
    await press('fileModalUploadButton');

    jest.mocked(upload).mockResolvedValue({ status: 500, text: '{}' });
    await press('sendButton');
    expect(route()).toMatchObject({ name: 'MessageSuccessOrFail', params: { success: false } });
    // Back on the form, the second attempt is made without filling in anything again.
    await act(async () => navigationRef.goBack());

    jest
      .mocked(upload)
      .mockResolvedValue({ status: 200, text: '{"issueCreated":true,"issueID":5120}' });
    await press('sendButton');
    // The service gives the number as 5120, and the route carries it as text.
    expect(route()?.params).toEqual({ success: true, issueId: '5120' });
    expect(jest.mocked(upload).mock.lastCall?.[2][0]).toMatchObject({ base64: 'QQ==' });
    // The exact comparison shows that the customer's details come from the stored contact and that
    // no further field slips in.
    expect(request()).toEqual({
      categoryId: '503',
      customerTckn: CAN,
      customerName: 'Can',
      customerSurname: 'Kaya',
      customerPhoneNumber: '5303333333',
      customerEmail: 'can@ornek.com',
      externalContactNumber: 'key of Can',
      contactDetailId: '2',
      issueDescription: NOTE,
    });
  });

  test.each([
    ['no phone number', null],
    [
      'one that no message can carry',
      { phoneNumber: '05303333333', type: '', updateDate: '', verified: true },
    ],
  ])('is open to a customer whose record has %s', async (_, phoneNumber) => {
    // In both cases the field has to take a typed number rather than stay fixed on the record.
    signIn({ phoneNumber });
    await open('SendMessageDetails', { relative: 'Eşi' });
    await type('phoneNumber', '5301234567');
    expect(shown('phoneNumber')).toBe('5301234567');
  });

  test('of a visitor says nothing of whom a purchase has asked about', async () => {
    // Puts another person into the purchase's store; the page must show the one from its
    // parameters instead.
    useLookedUp.in(noArea).changePerson({ tckn: DENIZ, name: 'Deniz' });
    const visitor = { tckn: CAN, name: 'Can', lastName: 'Kaya', externalContactNumber: '' };
    await open('SendMessageDetails', { ...visitor, relative: 'Eşi', phoneNumber: '', email: '' });
    expect(screen.getByText('Can Kaya')).toBeOnTheScreen();
    expect(screen.getByText(`TC Kimlik No: ${CAN}`)).toBeOnTheScreen();
  });
});

describe('earlier messages', () => {
  /** How many messages both tabs show together. */
  const numbers = () =>
    screen.queryAllByText(/^Bildirim numarası/, { includeHiddenElements: true }).length;

  test('that could not be loaded can be asked for again', async () => {
    signIn();
    await open('PreviousMessages', { single: false });
    // A failed load must not read like an empty list.
    expect(screen.queryByText(/bulunmamaktadır/)).toBeNull();
    // One closed and one open message, so each tab shows one and the total is 2.
    network['/ded4edi/issues-without-health'] = [issue('1', 'Kapatıldı'), issue('2')];
    await press('again');
    expect(numbers()).toBe(2);
  });

  test('of somebody who has signed out are gone', async () => {
    signIn();
    network['/ded4edi/issues-without-health'] = [issue('1')];
    await open('PreviousMessages', { single: false });
    expect(numbers()).toBe(1);
    // Signing out while the page is open has to clear the messages and lead away from it.
    await act(async () => useAuth.getState().logout());
    expect(numbers()).toBe(0);
    expect(route()?.name).toBe('SideMenu');
  });
});
