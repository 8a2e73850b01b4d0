/*
 * Drives requestDeletion with a faked policy check and a mocked upload, and watches the alert
 * events that come of it. One listener is subscribed for the whole run, so its recorded calls have
 * to be cleared before each test. The customer in the store has no e-mail address.
 */
import { subscribe } from '../../controllers/eventBus';
import { upload } from '../../platform/upload';
import { useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { requestDeletion } from './requestDeletion';

jest.mock('../../platform/upload');

const CHECK = '/policy/isContactDeletableByPolicyAndProposalHistory';
const alert = jest.fn();
subscribe('is:alert', alert);

/**
 * Sets what the issue service replies. The status stays 200 even for a refusal, so only the body
 * says whether an issue was created.
 */
const issueAnswer = (answer: object) =>
  jest.mocked(upload).mockResolvedValue({ status: 200, text: JSON.stringify(answer) });

beforeEach(() => {
  // Forgets the recorded calls but keeps what the mocks answer, so a test that needs a certain
  // reply sets it itself.
  jest.clearAllMocks();
  fakeNetwork({ [CHECK]: { deletable: true } });
  useContact.setState({
    tckn: '11111111110',
    externalContactNumber: '1001',
    name: 'Ayşe',
    lastName: 'Yılmaz',
    email: null,
  });
});

test('a customer without an e-mail address can ask for it, too', async () => {
  issueAnswer({ issueCreated: true, issueID: 42 });
  await requestDeletion();

  // The third argument of upload holds the parts of the request. Turning them all into text lets
  // the test look for a field wherever it stands.
  const request = JSON.stringify(jest.mocked(upload).mock.lastCall?.[2]);
  expect(request).toContain('"categoryId":"450"');
  expect(request).not.toContain('customerEmail');
  expect(alert).toHaveBeenCalledWith(
    expect.objectContaining({ type: 'success', message: expect.stringMatching(/^42 takip/) }),
  );
});

test('he is not left to believe in a request that has not come about', async () => {
  issueAnswer({ issueCreated: false });
  await requestDeletion();
  expect(alert).toHaveBeenCalledWith(expect.objectContaining({ type: 'alert', title: 'Uyarı' }));
});

test('who still has a policy reads why his data stay', async () => {
  fakeNetwork({ [CHECK]: { deletable: false, message: 'Devam eden poliçeniz var.' } });
  await requestDeletion();
  expect(upload).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Bilgilendirme', message: 'Devam eden poliçeniz var.' }),
  );
});
