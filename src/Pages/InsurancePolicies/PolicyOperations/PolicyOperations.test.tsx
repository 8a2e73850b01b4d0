/*
 * Runs the operations page of a policy inside a real navigator and checks what the customer sees,
 * which requests go out and which events are logged. Only the edges are replaced: the network, the
 * analytics and the PDF view. Each test sets up the answers it needs, opens the page through
 * `open` and then presses texts as a customer would. Alerts do not have to be on the screen to be
 * checked, as they are collected from the event bus.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../../controllers/eventBus';
import { open as lead, navigationRef } from '../../../navigation';
import { logEvent } from '../../../platform/analytics';
import { type IPolicy, noPolicy, useAuth, useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { TestHome } from '../../../testing/TestHome';
import { Destination, TestStack } from '../../../testing/TestStack';
import PolicyOperationsPage from '.';

// Jest hoists these calls above the imports, so the page already gets the replacements when it
// loads.
jest.mock('../../../platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('../../../platform/pdfView', () => ({ PdfView: 'PdfView' }));

/**
 * Paths that `fakeNetwork` can answer. A test lists just those it expects to succeed; a request
 * without an answer fails.
 */
const PDF = '/policyOperations/getPdf';
const MAIL = '/policyOperations/sendPolicyByEmail';
const CANCELLATION = '/policyOperations/sendPolicyRepailMail';
const COLLECTION = '/vehicle/traffic/getVsosPaymentInfo';

/**
 * The subscription lasts for the whole file and keeps pushing to this one array. It must therefore
 * be emptied in place between tests, not replaced.
 */
const alerts: IAlertEvent[] = [];
subscribe('is:alert', (alert) => alerts.push(alert));

/**
 * Renders the navigator first and navigates afterwards, since the policy reaches the page as a
 * route parameter. The endorsement `00` makes the PDF open without a list unless `change`, which
 * is spread last, says otherwise. The policy is returned for comparison with what later pages
 * receive.
 */
async function open(extCode: string, change: Partial<IPolicy> = {}) {
  const policy = {
    ...noPolicy(),
    policyNumber: 'P1',
    policyName: 'SİGORTA',
    policyType: { extCode, value: '' },
    endorsementNumber: '00',
    ...change,
  };
  await render(
    <TestHome>
      <TestStack.Screen name="PolicyOperations" component={PolicyOperationsPage} />
      <TestStack.Screen name="TrafficCancel" component={Destination} />
    </TestHome>,
  );
  await act(async () => lead('PolicyOperations', { policy }));
  return policy;
}

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));
const shown = () => navigationRef.getCurrentRoute();
/**
 * Just the names, in the order in which they were logged.
 */
const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

// Login and contact data are set anew each time because the stores outlive a single test, and the
// requests and the mail window read from them.
beforeEach(() => {
  jest.clearAllMocks();
  alerts.length = 0;
  useAuth.getState().login('token', 'refresh');
  useContact.setState({
    tckn: '11111111110',
    email: { email: 'ayse@ornek.com', emailType: '', updateDate: '', verified: true },
  });
});

// With `02` the list offers the policy and two endorsements, and `Ek 1` must ask for `01`, not for
// the latest one.
test('the document of a policy opens at once, or one of its endorsements', async () => {
  const sent = fakeNetwork({ [PDF]: 'https://velmira.example/police.pdf' });
  await open('701');
  await press('Pdf Görüntüle');
  expect(screen.getByLabelText('Belge')).toBeOnTheScreen();

  await screen.unmount();
  await open('701', { endorsementNumber: '02' });
  await press('Pdf Görüntüle');
  await press('Ek 1');
  expect(sent).toMatchObject([
    { body: { endorsementNumber: '00' } },
    { body: { endorsementNumber: '01' } },
  ]);
});

test('a document that does not come is told of', async () => {
  fakeNetwork({});
  await open('701');
  await press('Pdf Görüntüle');
  expect(screen.queryByLabelText('Belge')).toBeNull();
  expect(alerts).toMatchObject([{ title: 'Hata' }]);
});

// Clearing the field must not bring the known address back. With `ali` alone the button sends
// nothing, so exactly two requests are expected although it is pressed three times.
test('a policy goes to the address of the customer, or to another one once that is whole', async () => {
  const sent = fakeNetwork({ [MAIL]: {} });
  await open('762');
  await press('Poliçemi e-posta adresime gönder');
  await press('Gönder');
  await press('Tamam');
  await press('Poliçemi e-posta adresime gönder');
  const field = screen.getByTestId(/:email$/);
  await user.clear(field);
  await user.type(field, 'ali');
  await press('Gönder');
  await user.type(field, '@ornek.com');
  await press('Gönder');
  expect(sent).toMatchObject([
    { body: { email: 'ayse@ornek.com', productCode: '762' } },
    { body: { email: 'ali@ornek.com' } },
  ]);
});

// Nothing is sent before the question is answered. The page stays in place behind the
// confirmation, and only closing that leads home.
test('the request for a cancellation leads home once it has arrived', async () => {
  const sent = fakeNetwork({ [CANCELLATION]: {} });
  await open('732');
  await press('Poliçemi İptal Et');
  expect(sent).toEqual([]);
  await press('Devam Et');
  expect(sent).toMatchObject([{ body: { policyNumber: 'P1', policyTypeExtCode: '732' } }]);
  expect(events()).toEqual(['policy_actions', 'policy_cancellation_click', 'policy_cancelled']);
  expect(shown()?.name).toBe('PolicyOperations');
  await press('Tamam');
  expect(shown()?.name).toBe('Home');
});

// The message in the answer of the backend is used twice: as `error_type` in the log and as the
// text of the alert.
test('a request for a cancellation that fails is not said to have arrived', async () => {
  fakeNetwork({ [CANCELLATION]: Response.json({ exceptionMsg: 'Olmadı' }, { status: 400 }) });
  await open('732');
  await press('Poliçemi İptal Et');
  await press('Devam Et');
  expect(screen.queryByText('Bildirim')).toBeNull();
  expect(logEvent).toHaveBeenLastCalledWith('policy_cancellation_error', {
    policy_name: 'sigorta',
    error_type: 'Olmadı',
  });
  await waitFor(() => expect(alerts).toMatchObject([{ message: 'Olmadı' }]));
});

test('a traffic policy that was paid by card is cancelled in the app', async () => {
  fakeNetwork({ [COLLECTION]: { collectionMethod: '4' } });
  const policy = await open('415');
  await press('Poliçemi İptal Et');
  expect(shown()).toMatchObject({ name: 'TrafficCancel', params: { policy } });
  expect(alerts).toEqual([]);
});

// The alert arrives as an event, so its first button is pressed by calling its action. The two
// requests are the look-up of the payment and then the cancellation.
test('every other traffic policy is cancelled by the insurer', async () => {
  const sent = fakeNetwork({ [COLLECTION]: { collectionMethod: '1' }, [CANCELLATION]: {} });
  await open('410');
  await press('Poliçemi İptal Et');
  await waitFor(() => expect(alerts).toHaveLength(1));
  expect(shown()?.name).toBe('PolicyOperations');
  const [question] = alerts;
  await act(async () => question && 'buttons' in question && question.buttons?.[0]?.action());
  await waitFor(() => expect(sent).toHaveLength(2));
  expect(await screen.findByText('Bildirim')).toBeOnTheScreen();
});
