/*
 * Checks two promises of the claim routes with requests to the server, both starting from the
 * claim that a MISSING_DOC notification of a signed-in customer names. The first test compares the
 * list of missing documents before and after an upload. The second asks for the status of one
 * claim with the owner's session, another customer's, and none.
 */
import { server } from './server.ts';
import { post, signIn } from './testClient.ts';

beforeEach(() => jest.spyOn(process.stdout, 'write').mockReturnValue(true));

const ayse = { tckn: '11111111110', phoneNumber: '5301111111' };
const mehmet = { tckn: '22222222220', phoneNumber: '5302222222' };

async function claimOfNotification() {
  const { bearer, externalContactNumber } = await signIn(ayse);
  const owner = { nationalId: ayse.tckn, externalContactNumber };
  const { notificationList } = (await post('/notifications/checkNotifications', owner, bearer))
    .body;
  const { claimNumber } = notificationList.find(
    ({ classType }: { classType: string }) => classType === 'MISSING_DOC',
  );
  return { bearer, claimNumber };
}

test('a document that a notification asks for is missing no more once it has been uploaded', async () => {
  const { claimNumber } = await claimOfNotification();
  const missing = async () =>
    (await post('/claim/getMissingDocument', { claimNumber })).body.missingDocumentDtoList;

  // Takes the first document for the upload and keeps the rest as the expected remainder, so the
  // claim must start with at least one missing.
  const [{ fileNoteID, docName, description }, ...others] = await missing();
  const form = new FormData();
  form.append('file', new File(['A'], 'fatura.pdf'));
  form.append('request', JSON.stringify({ fileNoteId: fileNoteID, docName, description }));
  await server.request('/claim/addMissingDocument', { method: 'POST', body: form });

  expect(await missing()).toEqual(others);
});

test('a claim is shown to its customer and to nobody else without the link to it', async () => {
  const { bearer, claimNumber } = await claimOfNotification();
  // The null role id stands for a request without a link, which leaves the session to decide.
  const ask = (headers?: object) =>
    post('/claim/getClaimStatus', { claimNumber, involvementRoleId: null }, headers);

  expect((await ask(bearer)).body).toMatchObject({ claimFileNumber: claimNumber });
  expect((await ask((await signIn(mehmet)).bearer)).status).toBe(400);
  expect((await ask()).status).toBe(403);
});
