/*
 * Exercises the request form together with the result page it can end with, while picker, file
 * reading, upload and push registration are mocked modules. A test opens the form with parts of a
 * request, confirms it through its visible texts, then looks at what `upload` was given and what
 * the screen shows. Before each test the contact store is filled anew and `upload` is set to
 * succeed; a test that needs another answer replaces it.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import type { IServiceRequest } from '../../navigation/routes/damageReport';
import { pickDocument } from '../../platform/documentPicker';
import { readBase64 } from '../../platform/files';
import { type UploadAnswer, upload } from '../../platform/upload';
import { housingDemandTypes, vehicleDemandTypes } from '../../products/demands';
import { useAuth, useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import MessageSuccessOrFail from '../DamageOperations/MessageSuccessOrFail';
import { AddFile } from './AddFile';

jest.mock('../../platform/documentPicker');
jest.mock('../../platform/files');
jest.mock('../../platform/upload');
jest.mock('../../services/pushRegistration');

/**
 * Taken by its place in the list: the first test expects the key 32 and 'Çekici Talebi' from it.
 */
const [towing] = vehicleDemandTypes;
/**
 * Both answers have status 200; whether a request was accepted is told by `issueCreated` in the
 * body.
 */
const created = { status: 200, text: '{"issueCreated":true,"issueID":4711}' };
const refused = { status: 200, text: '{"issueCreated":false}' };
const SUCCESS = '4711 numaralı bildiriminiz başarıyla oluşturulmuştur.';
const FAILURE = 'İşlem Başarısız Oldu!';

/**
 * Without an argument the route gets no parameters at all, whereas `open({})` still names the
 * towing service and policy '12'.
 */
const open = (request?: Partial<IServiceRequest>) =>
  openScreens(
    { AddFile, MessageSuccessOrFail },
    { params: request && { demand: towing, policyNo: '12', ...request }, leadsTo: ['SideMenu'] },
  );

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
/**
 * The third argument of `upload` holds the parts. Files come first and the request last, hence
 * `at(-1)` below.
 */
const requests = () => jest.mocked(upload).mock.calls.map(([, , parts]) => parts);

beforeEach(() => {
  // This forgets calls but keeps implementations, so the answer of `upload` has to be set again
  // after it.
  jest.clearAllMocks();
  jest.mocked(upload).mockResolvedValue(created);
  useContact.setState({
    tckn: '11111111110',
    name: 'Ayşe',
    lastName: 'Yılmaz',
    email: null,
    phoneNumber: { phoneNumber: '5301111111', type: '', updateDate: '', verified: true },
    externalContactNumber: 'C1',
  });
});

test('the request names the customer, the policy, the service and the place', async () => {
  await open({ address: 'Deniz Sokak 4, İzmir', coordinates: '38.4, 27.1' });
  await user.type(screen.getByLabelText('Mesajınız'), 'Acele ediniz');
  await press('Onayla');
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  // An `email` of null goes out as an empty string. Address and coordinates are appended to the
  // description only when given; without them it ends after the customer's message.
  expect(requests()).toEqual([
    [
      {
        name: 'request',
        json: {
          categoryId: 32,
          customerEmail: '',
          customerName: 'Ayşe',
          customerPhoneNumber: '5301111111',
          customerSurname: 'Yılmaz',
          customerTckn: '11111111110',
          issueDescription:
            "11111111110 TC'li kullanıcı 12no'lu poliçe için Çekici Talebi talebinde bulunmaktadır. Müşteri mesajı: Acele ediniz. Adres: Deniz Sokak 4, İzmir(Koordinat: 38.4, 27.1)",
        },
      },
    ],
  ]);
});

test('a customer whose record could not be loaded before is named, or nothing goes out', async () => {
  const tckn = '11111111110';
  // The middle part of the token carries the `tckn` as Base64 of JSON, so the customer signed in
  // is the one the record below belongs to.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn }))}.x`, 'refresh');
  useContact.setState({ externalContactNumber: '', name: '', lastName: '', isMissing: true });
  // No path has an answer here, so the customer stays unnamed and confirming must not upload
  // anything.
  fakeNetwork({});
  await open({});
  await press('Onayla');
  expect(requests()).toEqual([]);

  const record = { tckn, externalContactNumber: 'C1', name: 'Ayşe', lastName: 'Yılmaz' };
  fakeNetwork({ '/profile/getContactByTckn': record });
  // The same form is confirmed again: the record is now found, and its names must reach the
  // request.
  await press('Onayla');
  const named = { customerTckn: tckn, customerName: 'Ayşe', customerSurname: 'Yılmaz' };
  expect(requests()[0]?.at(-1)).toMatchObject({ json: named });
  // The auth store outlives the test, so the customer is signed out again.
  await act(async () => useAuth.getState().logout());
});

// Titles go out with capitals only at the start of words, by Turkish rules: 'I' becomes 'ı' in
// 'Kırılması', 'İ' becomes 'i' in 'Servisi'.
test.each([
  ['İKAME ARAÇ', 'İkame Araç'],
  ['CAM KIRILMASI YARDIM', 'Cam Kırılması Yardım'],
  ['KOMBİ - KLİMA SERVİSİ', 'Kombi - Klima Servisi'],
])('the insurer reads %s as "%s"', async (title, expected) => {
  // A title found in neither list gives `undefined`, which overrides the towing service in `open`
  // and does not fall back to it.
  const demand = [...vehicleDemandTypes, ...housingDemandTypes].find((row) => row.title === title);
  await open({ demand });
  await press('Onayla');
  expect(requests()[0]?.at(-1)).toMatchObject({
    json: {
      categoryId: demand?.key,
      issueDescription: `11111111110 TC'li kullanıcı 12no'lu poliçe için ${expected} talebinde bulunmaktadır. Müşteri mesajı: `,
    },
  });
});

test('a request that is refused keeps its files, and can be sent again', async () => {
  jest
    .mocked(pickDocument)
    .mockResolvedValueOnce({ name: 'a.pdf', type: 'application/pdf', uri: 'file:///a', size: 9e6 })
    .mockResolvedValueOnce({ name: 'b.jpg', type: 'image/jpeg', uri: 'file:///b', size: 250_000 });
  // What has been read is gone.
  jest.mocked(readBase64).mockRejectedValue(new Error('gone'));
  // These two answers are used up in order, a.pdf before b.jpg; a third read would be rejected.
  jest.mocked(readBase64).mockResolvedValueOnce('QQ==').mockResolvedValueOnce('Qg==');
  await open({});
  await press('Dosya Ekle');
  await press('Dosya yükleme üst limiti 5 MB’dır.');
  await user.press(screen.getByTestId(/AddFile$/));
  await press('Yükle');
  // The sizes are added up: 9,000,000 and 250,000 bytes read 9.25MB.
  expect(screen.getByText('Dosya Eklendi (9.25MB)')).toBeOnTheScreen();

  jest.mocked(upload).mockResolvedValueOnce(refused);
  await press('Onayla');
  expect(screen.getByText(FAILURE)).toBeOnTheScreen();
  await press('Tekrar Dene');
  await press('Onayla');
  expect(screen.getByText(SUCCESS)).toBeOnTheScreen();
  const [first, second] = requests();
  // Equal parts, contents included, show that the second sending used what had been read for the
  // first.
  expect(second).toEqual(first);
  expect(second).toMatchObject([{ base64: 'QQ==' }, { base64: 'Qg==' }, { name: 'request' }]);
});

test('pressed twice, one request goes out, even while its files are still being read', async () => {
  // Replaced by the promise's own `resolve` below, so the test decides when reading ends.
  let read = (_content: string) => {};
  const file = { name: 'a.pdf', type: 'application/pdf', uri: 'file:///a', size: 1 };
  jest.mocked(pickDocument).mockResolvedValue(file);
  jest.mocked(readBase64).mockReturnValue(
    new Promise((resolve) => {
      read = resolve;
    }),
  );
  await open({});
  await press('Dosya Ekle');
  await press('Dosya yükleme üst limiti 5 MB’dır.');
  await press('Yükle');
  await press('Onayla');
  // The first press is still waiting for the file, so no upload has begun that could hold this one
  // back.
  await press('Onayla');
  await act(async () => read('QQ=='));
  expect(requests()).toHaveLength(1);
});

// In each row it stays open whether the request has arrived. The customer is therefore led to his
// earlier messages with one alert, since sending again at once might create a second request.
test.each<[string, () => Promise<UploadAnswer>]>([
  ['gets no answer', () => Promise.reject(new Error('no connection'))],
  ['is given up by a gateway', async () => ({ status: 504, text: '{"message":"Time-out"}' })],
  ['gets no number', async () => ({ status: 200, text: '{"issueCreated":true}' })],
])(
  'who sends a request that %s sees what has arrived before he sends another',
  async (_, answer) => {
    const alert = jest.fn();
    // Alerts pass through the event bus, so the test listens there; `stop` ends this, as the bus
    // is shared between tests.
    const stop = subscribe('is:alert', alert);
    jest.mocked(upload).mockImplementation(answer);
    await open({});
    await press('Onayla');
    expect(JSON.stringify(navigationRef.getCurrentRoute()?.params)).toMatch(/"PreviousMessages"/);
    expect(alert.mock.calls).toEqual([
      [expect.objectContaining({ message: expect.stringContaining('ulaşmış olabilir') })],
    ]);
    stop();
  },
);

test('without a service and a policy nothing can be asked for', async () => {
  await open();
  expect(screen.getByTestId(/:confirm$/)).toBeDisabled();
});

test('the answer to a customer who has signed out is not shown to the next one', async () => {
  let answer = (_answer: UploadAnswer) => {};
  jest.mocked(upload).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await open({});
  await press('Onayla');
  // Signing out comes first and the answer second, so the answer arrives when its customer is
  // already gone.
  await act(async () => {
    useAuth.getState().logout();
    answer(created);
  });
  expect(screen.queryByText(SUCCESS)).toBeNull();
});
