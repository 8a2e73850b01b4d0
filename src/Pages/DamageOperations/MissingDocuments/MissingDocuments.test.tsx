/*
 * Walks through the pages of a claim that lacks documents, from its details over the list and the
 * upload to the result. The real pages share one test stack, the network is faked by path, and
 * picker, file reading and upload are mocked modules whose answers a test sets. Pages outside this
 * path are replaced by `Destination`, where the tests read the parameters of the opened route as
 * text.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { goBack } from '../../../navigation';
import type { ClaimPagesRoutes } from '../../../navigation/routes/claimPages';
import { pickDocument } from '../../../platform/documentPicker';
import { readBase64 } from '../../../platform/files';
import { upload } from '../../../platform/upload';
import { useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import { Destination } from '../../../testing/TestStack';
import MessageSuccessOrFail from '../MessageSuccessOrFail';
import AddMissingFile from './AddMissingFile';
import DetailedDamageFile from './DetailedDamageFile';
import DetailedDamageMissingFile from './DetailedDamageMissingFile';

// Jest lifts these calls above the imports, so the pages get the mocks as well.
jest.mock('../../../platform/documentPicker');
jest.mock('../../../platform/files');
jest.mock('../../../platform/upload');

const LINES = '/claim/getClaimDetailsByClaimNumber';
const MISSING = '/claim/getMissingDocument';

const line = { lineStatus: 'Açık', claimNumber: '77', paymentAllTotalAmount: 1250.5 };
const invoice = { fileNoteID: 'N1', docName: 'Fatura', description: 'Onarım faturası' };

async function open(answers: Record<string, unknown>) {
  fakeNetwork(answers);
  const params: ClaimPagesRoutes['DetailedDamageFile'] = { file: { fileNumber: '77' } };
  await openScreens(
    {
      DetailedDamageFile,
      DetailedDamageMissingFile,
      AddMissingFile,
      MessageSuccessOrFail,
      DamageOperationsStack: Destination,
      SideMenu: Destination,
    },
    { params },
  );
  // Lets pending answers settle and render within `act` before a test looks at the screen.
  await act(async () => {});
}

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));

// The tests find this '1' again in the parameters of `DamageFiles` and in the uploaded request.
beforeEach(() => useContact.setState({ tckn: '1' }));

test.each([
  ['the documents it lacks', { missingDocumentDtoList: [invoice] }, 1],
  ['nothing, as it lacks none', { missingDocumentDtoList: [] }, 0],
  ['nothing, as nobody knows', undefined, 0],
])('a claim leads to %s', async (_, missing, ways) => {
  // With `undefined` nothing is spread, so the path gets no answer at all; an empty list, by
  // contrast, is an answer.
  await open({ [LINES]: { lineDetails: [line] }, ...(missing && { [MISSING]: missing }) });
  expect(screen.getByText(/1250.5 TL$/)).toBeVisible();
  expect(screen.queryAllByText(/^Eksik evrak eklemek/)).toHaveLength(ways);
});

test('a claim without lines leads to all claims', async () => {
  await open({ [LINES]: { lineDetails: [] }, [MISSING]: {} });
  await press('Tamam');
  expect(screen.getByText(/"screen":"DamageFiles","params":{"tckn":"1"}/)).toBeVisible();
});

test('a document that was refused is sent again without being chosen anew', async () => {
  await open({
    [LINES]: { lineDetails: [line] },
    [MISSING]: { missingDocumentDtoList: [invoice] },
  });
  await press('Eksik evrak eklemek için bu alana dokunun.');
  await press('Fatura');
  expect(screen.getByTestId(/:confirm$/)).toBeDisabled();

  // The size is shown in millions of bytes with two decimals: 2_345_678 reads 2.35MB.
  const file = { name: 'a.pdf', type: 'application/pdf', uri: 'file:///a', size: 2_345_678 };
  jest.mocked(pickDocument).mockResolvedValue(file);
  // It is gone once it has been read.
  jest.mocked(readBase64).mockResolvedValueOnce('QQ==').mockRejectedValue(new Error('gone'));
  await press('Dosya Ekle');
  await press('Dosya yükleme üst limiti 5 MB’dır.');
  await press('Yükle');
  expect(screen.getByText('Dosya Eklendi (2.35MB)')).toBeVisible();

  const refusal = JSON.stringify({ status: false, resultMessage: 'Dosya okunamadı.' });
  jest.mocked(upload).mockResolvedValueOnce({ status: 200, text: refusal });
  await press('Onayla');
  expect(screen.getByText(/Dosya okunamadı\.$/)).toBeVisible();

  // After a refusal the result page lets 'GO_BACK' pass, so the form below it appears again with
  // its file.
  await act(async () => goBack());
  jest.mocked(upload).mockResolvedValueOnce({ status: 200, text: '{"status":true}' });
  await press('Onayla');
  expect(screen.getByText(/^N1 nolu hasar dosyanızın/)).toBeVisible();
  const [first, second] = jest.mocked(upload).mock.calls;
  // Equal calls mean that the content was kept: a second `readBase64` would have been rejected.
  expect(second).toEqual(first);
  expect(second?.[2]).toEqual([
    { name: 'file', fileName: 'a.pdf', base64: 'QQ==' },
    {
      name: 'request',
      json: { tckn: '1', fileNoteId: 'N1', docName: 'Fatura', description: 'Onarım faturası' },
    },
  ]);

  // After a success the same step is intercepted and leads home, not to the form.
  await act(async () => goBack());
  expect(screen.getByText(/"screen":"Home"/)).toBeVisible();
});
