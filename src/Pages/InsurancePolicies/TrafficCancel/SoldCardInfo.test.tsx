/*
 * Drives the screen for a sold car through its whole course: the refund is calculated on arrival,
 * then either confirmed or replaced by an upload of the sale document. The network, the document
 * picker, the file reader and the upload are faked, while navigation and stores are real. Each
 * test checks where the customer ends up, which alerts he saw and what was sent. Most change the
 * faked answer between two steps, because calculation and cancellation use the same path.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../../controllers/eventBus';
import { open as lead, navigationRef } from '../../../navigation';
import { pickDocument } from '../../../platform/documentPicker';
import { readBase64 } from '../../../platform/files';
import { upload } from '../../../platform/upload';
import { noPolicy, useAuth, useContact, usePolicies } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { TestHome } from '../../../testing/TestHome';
import { Destination, TestStack } from '../../../testing/TestStack';
import SoldCardInfo from './SoldCardInfo';

// Jest lifts these calls above the imports, so the screen gets the mocks. They return undefined
// until a test gives them a value.
jest.mock('../../../platform/documentPicker');
jest.mock('../../../platform/files');
jest.mock('../../../platform/upload');

const CANCEL = '/vehicle/traffic/cancelPolicy';
/**
 * A function, because the body of a Response can be read only once and each use needs a fresh one.
 */
const failed = () => new Response('', { status: 500 });
const refused = () => Response.json({ exceptionMsg: 'Satış bulunamadı.' }, { status: 400 });

let alerts: IAlertEvent[] = [];
// Subscribed once for all tests. The callback looks the variable up at each event, so alerts land
// in whatever array was assigned last.
subscribe('is:alert', (alert) => alerts.push(alert));

async function open(answer: unknown) {
  // The caller gets this object back and may change or delete the answer; the next request then
  // meets the new state.
  const answers = { [CANCEL]: answer };
  const sent = fakeNetwork(answers);
  const policy = { ...noPolicy(), policyNumber: 'P1', renewalNumber: '0' };
  await render(
    <TestHome>
      <TestStack.Screen name="TrafficCancel" component={Destination} />
      <TestStack.Screen name="SoldCarInfo" component={SoldCardInfo} />
      <TestStack.Screen name="ReachUs" component={Destination} />
      <TestStack.Screen name="HomeInsurancePoliciesNavigator" component={Destination} />
    </TestHome>,
  );
  // The screen before has to be on the stack, since several failures go back to it.
  await act(async () => lead('TrafficCancel'));
  await act(async () => lead('SoldCarInfo', { policy }));
  return { answers, sent };
}

const user = userEvent.setup();
/**
 * The end anchor matters: 'saleDocumentUpload' must not match the button
 * 'saleDocumentUploadButton' as well.
 */
const press = (control: string) => user.press(screen.getByTestId(new RegExp(`:${control}$`)));
const shown = () => navigationRef.getCurrentRoute()?.name;
const premium = () => screen.getByTestId(/:premium$/).props.value;
/** Presses a button of the first warning. */
const answerFirst = ([warning]: IAlertEvent[], button = 0) =>
  act(async () => warning && 'buttons' in warning && warning.buttons?.[button]?.action());
const confirm = () => screen.getByTestId(/:confirm$/);

beforeEach(() => {
  jest.clearAllMocks();
  // A new array for each test, so that counts and the first warning belong to that test alone.
  alerts = [];
  useAuth.getState().login('token', 'refresh');
  // Starts as false, so that a true at the end can only come from the cancellation.
  usePolicies.getState().setIsIncomplete(false);
  useContact.setState({ tckn: '1', name: 'Ayşe', lastName: 'Yılmaz', externalContactNumber: 'C1' });
});

// The sign is dropped, so -2601.5 is shown as 2601.5. Zero is a refund like any other, but an
// answer that lacks the amount or the date is none.
test.each([
  [{ vehicleSaleDate: '29-12-2026', grossPremiumTl: -2601.5 }, '2601.5'],
  [{ vehicleSaleDate: '29-12-2026', grossPremiumTl: 0 }, '0'],
  [{ vehicleSaleDate: '29-12-2026', grossPremiumTl: null }, ''],
  [{ grossPremiumTl: 100 }, ''],
  [{}, ''],
])('%j is a refund of "%s"', async (answer, expected) => {
  await open(answer);
  expect(premium()).toBe(expected);
  // '0' is a string that is not empty and thus truthy, so a refund of nothing can still be
  // confirmed.
  if (expected) expect(confirm()).toBeEnabled();
  else expect(confirm()).toBeDisabled();
  expect(alerts).toHaveLength(expected ? 0 : 1);
});

test('after the cancellation the policies are asked for again', async () => {
  const { answers, sent } = await open({ vehicleSaleDate: '29-12-2026', grossPremiumTl: 100 });
  // Set after the refund has been calculated, so only the cancellation itself gets this answer.
  answers[CANCEL] = '';
  await press('confirm');
  // The same path is called twice: on arrival to calculate only, and on confirmation to cancel.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { justCalculatePremium: true },
    { justCalculatePremium: false, policyNumber: 'P1' },
  ]);
  expect(usePolicies.getState().isIncomplete).toBe(true);
  expect(shown()).toBe('Home');
  expect(alerts).toMatchObject([{ type: 'success' }]);
});

test('a cancellation that fails is told of, and can be tried again', async () => {
  const { answers } = await open({ vehicleSaleDate: '29-12-2026', grossPremiumTl: 100 });
  answers[CANCEL] = refused();
  await press('confirm');
  expect(alerts).toMatchObject([
    { title: 'Hata', message: expect.stringContaining('gerçekleştiremiyoruz') },
  ]);
  // The refund is kept after a refusal, which leaves the button alive for another try.
  expect(confirm()).toBeEnabled();
});

test('a cancellation that gets no answer may have gone through: the policies tell', async () => {
  const { answers } = await open({ vehicleSaleDate: '29-12-2026', grossPremiumTl: 100 });
  // Without an entry the request gets no answer, and the app cannot know whether the policy was
  // cancelled.
  delete answers[CANCEL];
  await press('confirm');
  expect(shown()).toBe('Home');
  // Makes the home screen ask for the policies again, which settles what the lost answer left
  // open.
  expect(usePolicies.getState().isIncomplete).toBe(true);
  expect(alerts).toMatchObject([{ message: expect.stringContaining('iptal edilmiş olabilir') }]);
  await answerFirst(alerts);
  expect(shown()).toBe('HomeInsurancePoliciesNavigator');
});

test('who loses the connection is asked for no document, and can try again', async () => {
  const { answers } = await open(undefined);
  expect(alerts).toMatchObject([{ message: expect.stringContaining('internet bağlantınızı') }]);
  answers[CANCEL] = { vehicleSaleDate: '29-12-2026', grossPremiumTl: 100 };
  // With no connection the first button is the retry; the way to the documents is not offered at
  // all.
  await answerFirst(alerts);
  expect(premium()).toBe('100');
});

test('an insurer who fails without a word can be asked again, too', async () => {
  const { answers } = await open(failed());
  expect(alerts).toMatchObject([
    { buttons: [{ label: 'Devam et' }, { label: 'Tekrar Dene' }, { label: 'Geri' }] },
  ]);
  answers[CANCEL] = { vehicleSaleDate: '29-12-2026', grossPremiumTl: 100 };
  // Here the retry is the second button, since the first one leads on to the documents.
  await answerFirst(alerts, 1);
  expect(premium()).toBe('100');
});

describe('without a refund', () => {
  test('who presses the button all the same is told why it is dead', async () => {
    await open(refused());
    // The button is disabled, yet a press on it brings up the explanation.
    await press('confirm');
    expect(screen.getByText(/^Prim iadeniz hesaplanamadı/)).toBeVisible();
  });

  /** The customer takes the way that the warning offers, and sends the document of the sale. */
  async function sendDocument(answer: unknown) {
    await open(answer);
    await answerFirst(alerts);
    // Nothing has been picked yet, so there is nothing to send.
    expect(screen.getByTestId(/UploadButton$/)).toBeDisabled();
    const document = { name: 'satis.pdf', type: 'application/pdf', uri: 'file:///1', size: 1 };
    jest.mocked(pickDocument).mockResolvedValue(document);
    jest.mocked(readBase64).mockResolvedValue('QQ==');
    await press('saleDocumentUpload');
    // Drops the warning that led here, so that the tests see only what the upload brings about.
    alerts = [];
    await press('saleDocumentUploadButton');
  }
  // The third argument of the upload is the list of its parts, and the JSON with the request comes
  // last.
  const request = () => jest.mocked(upload).mock.lastCall?.[2].at(-1);

  // A message from the insurer is passed on word for word. An empty answer and a bare 500 carry
  // none, so the standard text about the rule takes its place.
  test.each([
    ['the reason of the insurer', refused, /^Satış bulunamadı\.$/],
    ['the rule', () => ({}), /^Aracın satış tarihi poliçe başlangıç/],
    ['the rule, too, if he fails without a word', failed, /^Aracın satış tarihi/],
  ])('the document of the sale goes with %s', async (_, answer, errorMessage) => {
    jest.mocked(upload).mockResolvedValue({ status: 200, text: '{"opResult":true}' });
    await sendDocument(answer());
    expect(request()).toEqual({
      name: 'request',
      json: {
        policyNumber: 'P1',
        renewalNumber: '0',
        customerTckn: '1',
        customerName: 'Ayşe',
        customerSurname: 'Yılmaz',
        externalContactNumber: 'C1',
        errorMessage: expect.stringMatching(errorMessage),
      },
    });
    expect(shown()).toBe('Home');
    expect(alerts).toMatchObject([{ type: 'success' }]);
  });

  // The insurer's own message is shown whether it comes with status 200 or 500. An answer that is
  // not JSON has none, and the general apology is shown.
  test.each([
    [
      'is refused',
      { status: 200, text: '{"opResult":false,"resultMessage":"Olmadı"}' },
      /^Olmadı$/,
    ],
    ['fails', { status: 500, text: '{"resultMessage":"Olmadı"}' }, /^Olmadı$/],
    ['is answered with a page', { status: 500, text: '<html>' }, /gerçekleştiremiyoruz/],
  ])('an upload that %s leads back with a word', async (_, answer, message) => {
    jest.mocked(upload).mockResolvedValue(answer);
    await sendDocument(refused());
    expect(alerts).toMatchObject([{ title: 'Hata', message: expect.stringMatching(message) }]);
    expect(shown()).toBe('TrafficCancel');
  });

  test('nothing is uploaded for a customer whose record does not come: he can begin again', async () => {
    // Without this number the customer is not fully known, and the request stops before the
    // upload.
    useContact.setState({ externalContactNumber: '' });
    await sendDocument(refused());
    expect(upload).not.toHaveBeenCalled();
    expect(shown()).toBe('TrafficCancel');
  });

  test('an upload that gets no answer leads to what has arrived', async () => {
    jest.mocked(upload).mockRejectedValue(new Error('no connection'));
    await sendDocument(refused());
    // The documents may have got through, so the customer is led to where he can see that instead
    // of being told to repeat it.
    expect(alerts).toMatchObject([{ message: expect.stringContaining('ulaşmış olabilir') }]);
    expect(shown()).toBe('ReachUs');
  });
});
