/*
 * Opens the claim file screens against a fake network and checks what they show and send when
 * answers come late, fail or refuse. open() fills the network with plain answers, lets a test
 * override some of them, and returns the network together with the requests sent. Tests then
 * replace entries of that network to change what the next request gets. Uploads, the document
 * picker and file reading are jest mocks instead, and alerts gather in one list shared by the
 * tests.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import type { ClaimFileRoutes } from '../../navigation/routes/claimFile';
import { pickDocument } from '../../platform/documentPicker';
import { readBase64 } from '../../platform/files';
import { upload } from '../../platform/upload';
import { useAuth, useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { Destination } from '../../testing/TestStack';
import { ClaimFileReplacementVehicleExtendTime } from './ClaimFileReplacementVehicleExtendTime';
import { SearchClaimFile } from './SearchClaimFile';

jest.mock('../../platform/documentPicker');
jest.mock('../../platform/files');
jest.mock('../../platform/upload');
jest.mock('../../services/pushRegistration');

const LETTER = '/policyOperations/getDenialLetterByClaimNumber/7';
const DOCUMENTS = '/claim/getMissingDocument';
const PROGRESS = '/claim/getClaimProgressStepByClaimNumber';
const EXPERTS = '/claim/getClaimExpertDetails';
const PAYMENTS = '/claim/getClaimPaymentDetails';
const CAR = '/claim/getClaimAssistanceDetails';

/**
 * The identityNumber '1' differs from the nationalNumber '2' in fromList, so a request body shows
 * which of them was used. The lob is the one for which the replacement car tab exists, and two
 * lines are needed to switch between them.
 */
const claim = {
  claimFileNumber: '7',
  identityNumber: '1',
  lob: 'OTOMOBİL',
  lineDetails: [
    { lineId: '1', cover: 'Çarpışma', fullName: 'Ayşe' },
    { lineId: '2', cover: 'Cam', fullName: 'Ayşe' },
  ],
};

/**
 * sortOrder is text: compared as text '10' comes before '9', compared as numbers it comes after.
 * The steps are listed here with the later one first.
 */
const progress = (longDescription: string) => ({
  longDescription,
  progressStep: 'B',
  progressStepList: [
    { progressStepCode: 'B', longDescription: 'Onarım', sortOrder: '10' },
    { progressStepCode: 'A', longDescription: 'İhbar', sortOrder: '9' },
  ],
});
/**
 * Like progress, these builders put the given text into an answer of the right shape, so that one
 * test can serve three tabs.
 */
const firms = (organizationName: string) => ({ expertServiceDetails: [{ organizationName }] });
const payments = (payeeName: string) => ({ claimAllPaymentDetails: [{ payeeName }] });

const alerts: IAlertEvent[] = [];
// Subscribed once and never emptied, so alerts of earlier tests stay in the list. The tests
// therefore look at the last one.
subscribe('is:alert', (alert) => alerts.push(alert));

const user = userEvent.setup();
const press = async (text: string) => user.press(await screen.findByText(text));
/**
 * An empty async act gives pending promises and the state updates they cause a chance to run.
 */
const settle = () => act(async () => {});

/**
 * The way in by file number and national number. A link carries only a roleId, as in { roleId: '9'
 * }.
 */
const fromList: ClaimFileRoutes['SearchClaimFile'] = {
  fileNumber: '7',
  nationalNumber: '2',
  roleId: null,
};

async function open(answers: Record<string, unknown>, params = fromList) {
  const network: Record<string, unknown> = {
    // Who asks by the number knows it.
    '/claim/getClaimStatus': { ...claim, claimFileNumber: null },
    '/claim/getClaimForLink': claim,
    [LETTER]: { data: '' },
    [DOCUMENTS]: { missingDocumentDtoList: [] },
    [PROGRESS]: progress('İnceleniyor'),
    [EXPERTS]: {},
    [PAYMENTS]: {},
    [CAR]: {},
    ...answers,
  };
  // The same object is returned below, which is why a test can assign to network[path] after the
  // screen is open.
  const sent = fakeNetwork(network);
  await openScreens(
    { SearchClaimFile, ClaimFileReplacementVehicleExtendTime, AuthFlow: Destination },
    { params },
  );
  await settle();
  return { network, sent };
}

test.each([
  ['Hasar Statüsü', PROGRESS, progress],
  ['Eksper / Servis Bilgileri', EXPERTS, firms],
  ['Ödeme Bilgileri', PAYMENTS, payments],
])('%s of the chosen line alone are shown, however late', async (tab, path, answer) => {
  // The resolver is taken out of the promise, so that the test itself decides when the answer for
  // the first line arrives.
  let arrive = (_: unknown) => {};
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const { network } = await open({ [path]: late });
  await press(tab);
  // The three tabs each have a field for the line, found in tab order. For PAYMENTS the position
  // is 2, the third field.
  const position = [PROGRESS, EXPERTS, PAYMENTS].indexOf(path);
  const choose = async (line: number) => {
    const shown = screen.getAllByTestId(':claimLine')[position];
    if (shown) await user.press(shown);
    await user.press(screen.getByTestId(`:claimLine:scroll/${line}`));
    await settle();
  };

  // Set before the second line is chosen, while the request for the first is still open. The first
  // answer then arrives last and must not replace the second.
  network[path] = answer('of the second');
  await choose(1);
  arrive(answer('of the first'));
  await settle();
  expect(screen.getByText(/of the second/)).toBeOnTheScreen();
  expect(screen.queryByText(/of the first/)).toBeNull();

  // Going back to the first line now fails. The text of the second line must disappear and not
  // stand under the wrong line.
  network[path] = new Response('', { status: 500 });
  await choose(0);
  expect(screen.queryByText(/of the second/)).toBeNull();
  expect(screen.getByText('Tekrar Dene')).toBeOnTheScreen();
});

test.each([LETTER, DOCUMENTS])(
  'what the insurer waits for is asked again after a failure of %s',
  async (path) => {
    const document = { fileNoteID: '5', docName: 'Fatura', description: 'Onarım faturası' };
    // [path] stands after [DOCUMENTS], so when both are the same key the failure wins over the
    // list.
    const { network } = await open({
      [DOCUMENTS]: { missingDocumentDtoList: [document] },
      [path]: new Response('', { status: 500 }),
    });
    expect(screen.queryByText('Onarım faturası')).toBeNull();

    // Both are put right, whichever failed, because one press has to be enough to bring the
    // document.
    network[LETTER] = { data: '' };
    network[DOCUMENTS] = { missingDocumentDtoList: [document] };
    await press('Tekrar Dene');
    expect(await screen.findByText('Onarım faturası')).toBeOnTheScreen();
    expect(screen.queryByText('Tekrar Dene')).toBeNull();
  },
);

test.each([LETTER, DOCUMENTS])('the state of a claim does not wait for %s', async (path) => {
  // A promise that never settles: the progress text can appear only if it does not depend on this
  // answer.
  await open({ [path]: new Promise(() => {}) });
  expect(await screen.findByText(/İnceleniyor/)).toBeOnTheScreen();
});

test('a document that was refused is sent again without being picked anew', async () => {
  const document = { fileNoteID: '5', docName: 'Fatura', description: 'Onarım faturası' };
  const { network } = await open({ [DOCUMENTS]: { missingDocumentDtoList: [document] } });
  const file = { name: 'fatura.pdf', type: 'application/pdf', uri: 'file:///1', size: 1 };
  jest.mocked(pickDocument).mockResolvedValue(file);
  // The content can be read once, and any further reading fails. The second upload succeeds only
  // if the content from the first attempt was kept.
  jest.mocked(readBase64).mockResolvedValueOnce('QQ==').mockRejectedValue(new Error('gone'));
  const answer = (text: string) => jest.mocked(upload).mockResolvedValue({ status: 200, text });

  // The refusal comes with HTTP status 200, so it can be told only from the status field in the
  // body.
  answer('{"status":false,"resultMessage":"Belge okunamadı."}');
  await press('Dosya yüklemek için tıklayınız.');
  await user.press(screen.getByTestId(':missingDocumentUpload'));
  await press('Yükle');
  expect(alerts.at(-1)).toMatchObject({ title: 'Hata', message: 'Belge okunamadı.' });

  answer('{"status":true}');
  // The list is empty from now on, so the document vanishes from the screen only if it is asked
  // for again after the upload.
  network[DOCUMENTS] = { missingDocumentDtoList: [] };
  await press('Dosya yüklemek için tıklayınız.');
  await press('Yükle');
  await settle();
  // The third argument of upload holds the parts. The tckn is '2', the number the file was opened
  // with, not the claim's '1'.
  expect(jest.mocked(upload).mock.lastCall?.[2]).toEqual([
    { name: 'file', fileName: 'fatura.pdf', base64: 'QQ==' },
    {
      name: 'request',
      json: { tckn: '2', fileNoteId: '5', docName: 'Fatura', description: 'Onarım faturası' },
    },
  ]);
  expect(alerts.at(-1)).toMatchObject({ type: 'success' });
  expect(screen.queryByText('Onarım faturası')).toBeNull();
});

// By number, the tckn '2' goes along with each request. By link there is only the role: payments
// take the tckn '1' from the claim, and the car is asked for without one.
test.each([
  {
    params: fromList,
    ofStatus: { claimNumber: '7', tckn: '2', involvementRoleId: null },
    ofPayments: { tckn: '2', involvementRoleId: null },
    ofCar: { claimNumber: '7', tckn: '2', involvementRoleId: null },
  },
  {
    params: { roleId: '9' },
    ofLink: { involvementRoleId: '9' },
    ofPayments: { tckn: '1', involvementRoleId: '9' },
    ofCar: { claimNumber: '7', involvementRoleId: '9' },
  },
])('a file opened with $params is asked for by that alone', async (road) => {
  const { sent } = await open({}, road.params);
  // Gives undefined for a path that was never asked. As the first case has no ofLink and the
  // second no ofStatus, the comparisons below also prove that the other way was not used.
  const bodyOf = (wanted: string) => sent.find(({ path }) => path === wanted)?.body;
  expect(bodyOf('/claim/getClaimStatus')).toEqual(road.ofStatus);
  expect(bodyOf('/claim/getClaimForLink')).toEqual(road.ofLink);
  expect(bodyOf(PAYMENTS)).toEqual({ claimNumber: '7', lineId: '1', ...road.ofPayments });
  // The replacement car is not asked for until its tab is opened, as the second look after the
  // press shows.
  expect(bodyOf(CAR)).toBeUndefined();

  await press('İkame Araç Bilgileri');
  await settle();
  expect(bodyOf(CAR)).toEqual(road.ofCar);
});

test('a link to a file without its number leads nowhere', async () => {
  await open({ '/claim/getClaimForLink': { ...claim, claimFileNumber: null } }, { roleId: '9' });
  expect(screen.getByText('Tekrar Dene')).toBeOnTheScreen();
});

test('a visitor signs in before he asks for more days with the replacement car', async () => {
  await open(
    { [CAR]: { deliveryDate: '01-01-2027', availableForExtension: true } },
    { roleId: '9' },
  );
  await press('İkame Araç Bilgileri');
  await press('Süreyi Uzat');
  // The sign-in screen has to carry the target along. The link held only the role, so the file
  // number '7' comes from the claim.
  expect(
    screen.getByText(/"screen":"LogIn".*ExtendTime","params":{"fileNumber":"7"}/),
  ).toBeVisible();
});

test('who asks for more days with the replacement car sees how the file stands then', async () => {
  const tckn = '11111111110';
  // The middle part of such a token holds its claims as base64 JSON, and the tckn is the only
  // claim set here.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn }))}.x`, 'refresh');
  // His record could not be loaded, and comes when it is needed.
  useContact.setState({ isMissing: true });
  const car = { deliveryDate: '01-01-2027', numOfReqDay: 7, availableForExtension: true };
  const { network } = await open({
    [CAR]: car,
    '/profile/getContactByTckn': {
      tckn,
      externalContactNumber: '1001',
      name: 'Ayşe',
      lastName: 'Yılmaz',
      email: { email: 'ayse@ornek.com' },
      phoneNumber: { phoneNumber: '5301111111' },
    },
    '/ded4edi/vehicle-issue-relations/': {
      data: [
        { code: '2', value: 'Parça bekleniyor' },
        { code: '1', value: 'Onarım sürüyor' },
      ],
    },
  });
  await press('İkame Araç Bilgileri');
  await press('Süreyi Uzat');
  const send = await screen.findByTestId(':continueButton');
  const reason = screen.getByTestId(':extensionReason');
  await waitFor(() => expect(reason).toBeEnabled());
  await user.press(reason);
  await press('Parça bekleniyor');
  await user.type(screen.getByTestId(':requestedDay'), '3');
  await user.type(screen.getByTestId(':description'), 'Servis bitiremedi.');
  // Ten digits, but with a leading zero, keep the button disabled. The number typed next is as
  // long, starts with 5 and can be sent.
  await user.type(screen.getByTestId(':alternativePhoneNumber'), '0530111111');
  expect(send).toBeDisabled();
  await user.clear(screen.getByTestId(':alternativePhoneNumber'));
  await user.type(screen.getByTestId(':alternativePhoneNumber'), '5302222222');

  // Again a refusal with HTTP status 200. The form keeps what was typed, so the second press sends
  // it without new input.
  jest.mocked(upload).mockResolvedValue({ status: 200, text: '{"issueCreated":false}' });
  await user.press(send);
  expect(alerts.at(-1)).toMatchObject({ title: 'Uyarı' });

  jest.mocked(upload).mockResolvedValue({ status: 200, text: '{"issueCreated":true}' });
  // Changed from 7 to 10 before the request is sent again, so that the 10 at the end can come only
  // from a fresh reading of the car.
  network[CAR] = { ...car, numOfReqDay: 10 };
  await user.press(send);
  await settle();
  // vehicleDetailId '2' is the code of the chosen reason, and the days stay text. The customer's
  // fields come from the record loaded during this test, since the store had none.
  expect(jest.mocked(upload).mock.lastCall?.[2]).toEqual([
    {
      name: 'request',
      json: {
        categoryId: '116',
        vehicleDetailId: '2',
        requestedDaysOfCarExtension: '3',
        alternativePhoneNumber: '5302222222',
        claimNumber: '7',
        issueDescription: 'Servis bitiremedi.',
        customerTckn: '11111111110',
        externalContactNumber: '1001',
        customerName: 'Ayşe',
        customerSurname: 'Yılmaz',
        customerEmail: 'ayse@ornek.com',
        customerPhoneNumber: '5301111111',
      },
    },
  ]);
  expect(await screen.findByText('10')).toBeOnTheScreen();
});
