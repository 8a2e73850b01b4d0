/*
 * Checks what is sent with files to the insurer and how each answer is read. The platform's upload
 * is mocked: a test sets its status and text, makes the call, and then looks either at the
 * address, headers and parts handed over or at the way the promise ended. The services differ in
 * what counts as a failure, so each has its own table of answers.
 */
import { upload } from '../platform/upload';
import { useAuth, useContact } from '../stores';
import { fakeNetwork } from '../testing/fakeNetwork';
import { saveMileageNotification } from './casco';
import { uploadMissingFile } from './claim';
import { createCancelTrafficIssue } from './issueRequest';
import { createIssue } from './issues';

jest.mock('../platform/upload');
jest.mock('../platform/files');

/**
 * Holds for each later upload until it is set anew.
 */
const answerWith = (status: number, text: string) =>
  jest.mocked(upload).mockResolvedValue({ status, text });

const lastSent = () => {
  // Without any upload there is no last call. The empty list then gives undefined fields, so the
  // comparison fails and not the destructuring.
  const [url, headers, parts] = jest.mocked(upload).mock.lastCall ?? [];
  return { url, headers, parts };
};

/**
 * Turns both endings into a plain value, so that one table can list answers and failures side by
 * side.
 */
const outcome = (call: Promise<unknown>) =>
  call.then(
    (answer) => ({ answer }),
    (failure) => ({ failure }),
  );

/**
 * A rejection without a reason, as for the HTML page of a 502: there is no JSON to pass on.
 */
const unheard = { failure: undefined };

describe('documents of a sold car', () => {
  const request = {
    policyNumber: '1',
    renewalNumber: '0',
    customerTckn: '10000000146',
    customerName: 'Ayşe',
    customerSurname: 'Yılmaz',
    externalContactNumber: '7',
    errorMessage: 'Satış bulunamadı.',
  };
  const files = [
    { name: 'satis.pdf', base64: 'QQ==' },
    { name: 'noter.jpg', base64: 'Qg==' },
  ];

  test('go with the branch of a bank customer and without the token', async () => {
    // The code of this branch must come back as the agency-code header, in place of the 10040 that
    // goes out for a customer without a branch.
    useContact.getState().setKormoBranch({ branchCode: '555', branchName: 'Kadıköy' });
    answerWith(200, '{"opResult":true}');
    await createCancelTrafficIssue(files, request);

    expect(lastSent()).toEqual({
      url: expect.stringMatching(/\/isssue-request\/createTrafficCancelIssueRequest$/),
      headers: { 'agency-code': '555', 'sales-channel': '2000021' },
      parts: [
        { name: 'files', fileName: 'satis.pdf', base64: 'QQ==' },
        { name: 'files', fileName: 'noter.jpg', base64: 'Qg==' },
        { name: 'request', json: request },
      ],
    });
  });

  // A refusal with status 200 is still an answer, so the caller has to look at opResult. With
  // status 500 the promise rejects with the parsed body.
  test.each([
    [200, '{"opResult":false}', { answer: { opResult: false } }],
    [500, '{"resultMessage":"Hata"}', { failure: { resultMessage: 'Hata' } }],
    [502, '<html>', unheard],
  ])('answered with %d %s', async (status, text, expected) => {
    answerWith(status, text);
    expect(await outcome(createCancelTrafficIssue(files, request))).toEqual(expected);
  });
});

describe('a request to the insurer', () => {
  const request = {
    categoryId: 32,
    customerTckn: '10000000146',
    customerName: 'Ayşe',
    customerSurname: 'Yılmaz',
    customerPhoneNumber: '5301111111',
    issueDescription: 'Aracım yolda kaldı.',
  };

  test('goes with its files, without the token', async () => {
    answerWith(200, '{"issueCreated":true}');
    // A token is there, so its absence from the headers below is the doing of the call.
    useAuth.setState({ authToken: 'token' });
    // Drops the branch that an earlier test has set, which would change both headers.
    useContact.setState(useContact.getInitialState());
    const photo = { name: 'foto.jpg', base64: 'QQ==' };
    // The same photo twice: both must go out, as nothing is merged by name.
    await createIssue([photo, photo], request);

    const part = { name: 'files', fileName: 'foto.jpg', base64: 'QQ==' };
    expect(lastSent()).toEqual({
      url: expect.stringMatching(/\/contact-us\/createIssueForCustomer$/),
      headers: { 'agency-code': '10040', 'sales-channel': '2000010' },
      parts: [part, part, { name: 'request', json: request }],
    });
  });

  // Here issueCreated decides and not the status: a 500 that reports a created issue is a success,
  // a 200 that denies it fails. The number 7 comes out as the text "7".
  test.each([
    [500, '{"issueCreated":true,"issueID":7}', { answer: { issueCreated: true, issueID: '7' } }],
    [200, '{"issueCreated":false,"issueID":7}', { failure: expect.any(Error) }],
    [200, 'null', { failure: expect.any(Error) }],
    [502, '<html>', unheard],
  ])('answered with %d %s', async (status, text, expected) => {
    answerWith(status, text);
    expect(await outcome(createIssue([], request))).toEqual(expected);
  });
});

describe('a document that a claim lacks', () => {
  const request = { fileNoteId: '7', docName: 'Fatura', description: 'Onarım faturası' };
  // The token is handed over by the caller.
  const send = (token: string) =>
    uploadMissingFile([{ name: 'fatura.pdf', base64: 'QQ==' }], request, token);

  // Only the boolean true counts. The text "true" is a failure even with status 200, and the
  // parsed answer is the reason given.
  test.each([
    [200, '{"status":true}', { answer: { status: true } }],
    [200, '{"status":"true"}', { failure: { status: 'true' } }],
    [500, '{"exceptionMsg":"Hata"}', { failure: { exceptionMsg: 'Hata' } }],
    [502, '<html>', unheard],
  ])('answered with %d %s', async (status, text, expected) => {
    answerWith(status, text);
    expect(await outcome(send('token'))).toEqual(expected);
  });

  test('can come from a visitor, who has no token', async () => {
    answerWith(200, '{"status":true}');
    await send('');
    // Without a token the Authorization header is left out altogether. The file goes as "file"
    // here, not as "files".
    expect(lastSent()).toEqual({
      url: expect.stringMatching(/\/claim\/addMissingDocument$/),
      headers: {},
      parts: [
        { name: 'file', fileName: 'fatura.pdf', base64: 'QQ==' },
        { name: 'request', json: request },
      ],
    });
  });
});

describe('mileage report', () => {
  const request = { contactNumber: '7', mileage: 48_200, policyNumber: '1', renewalNumber: '0' };
  const report = () => saveMileageNotification('QQ==', request, 'token');

  test('goes with the photo and the token', async () => {
    answerWith(200, '{"data":{"statusCode":0}}');
    await report();

    expect(lastSent()).toEqual({
      url: expect.stringMatching(/\/vehicle\/casco\/saveMileageNotification$/),
      headers: { Authorization: 'Bearer token' },
      parts: [
        { name: 'file', fileName: expect.stringMatching(/^dial_photo_.+/), base64: 'QQ==' },
        { name: 'request', json: request },
      ],
    });
  });

  // An exception code with status 400 resolves, unlike in the tables above, so the caller must
  // look for it in the answer.
  test.each([
    [400, '{"exceptionCode":"GD1"}', { answer: { exceptionCode: 'GD1' } }],
    [502, '<html>', unheard],
  ])('answered with %d %s', async (status, text, expected) => {
    answerWith(status, text);
    expect(await outcome(report())).toEqual(expected);
  });

  test('goes once more with a new token when that has run out meanwhile', async () => {
    // The second argument is the refresh token, which the session needs to obtain a new one.
    useAuth.getState().login('token', 'renewal');
    fakeNetwork({ '/login/refreshToken': { token: 'new token' } });
    // Serves the first upload only, and goes before the lasting answer set next. The same body
    // with status 400 is handed to the caller, so it is the 403 that leads to the renewal.
    jest.mocked(upload).mockResolvedValueOnce({ status: 403, text: '{"exceptionCode":"GD1"}' });
    answerWith(200, '{"data":{"statusCode":0}}');
    expect(await outcome(report())).toEqual({ answer: { data: { statusCode: 0 } } });
    // The last upload is the repeated one, and it must carry the new token although the caller
    // passed the old one.
    expect(lastSent().headers).toEqual({ Authorization: 'Bearer new token' });
  });
});
