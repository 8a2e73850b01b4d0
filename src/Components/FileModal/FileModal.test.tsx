/*
 * Runs FileModal together with the real usePickedFiles, while the document picker, the alert and
 * the file reading are mocked. Files are added by pressing the window's own buttons, so the tests
 * see what a customer would: cards, texts and alerts. They cover the size limit, a picker that
 * yields nothing and an upload that is tried twice.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { pickDocument } from '../../platform/documentPicker';
import { readBase64 } from '../../platform/files';
import { systemAlert } from '../../platform/systemAlert';
import { FileModal } from '.';
import { usePickedFiles } from './usePickedFiles';

jest.mock('../../platform/documentPicker');
jest.mock('../../platform/systemAlert');
jest.mock('../../platform/files');

const upload = jest.fn();

/**
 * Joins hook and window as a screen would. A failed read is swallowed here, so upload is called
 * only once every file has its content.
 */
function Owner() {
  const { readFiles, ...picked } = usePickedFiles();
  return (
    <FileModal
      {...picked}
      modalVisible
      setModalVisible={jest.fn()}
      uploadAction={() => readFiles().then(upload, () => {})}
    />
  );
}

const user = userEvent.setup();
const press = (control: string) => user.press(screen.getByTestId(control));

/** The customer chooses a file of this size, which makes it the newest. */
async function add(size: number, name = `${size}.pdf`, type = 'application/pdf') {
  // The answer must be queued before the press that asks for it. The button is Upload while there
  // are no files and AddFile afterwards.
  jest.mocked(pickDocument).mockResolvedValueOnce({ name, type, uri: `file:///${name}`, size });
  await press(screen.queryByTestId('Upload') ? 'Upload' : 'AddFile');
}

beforeEach(() => jest.clearAllMocks());

test.each([
  { sizes: [8_000_000], fits: true },
  { sizes: [8_000_001], fits: false },
  { sizes: [3_000_000, 5_000_000], fits: true },
  { sizes: [3_000_000, 5_000_001], fits: false },
])('files of $sizes bytes fit: $fits', async ({ sizes, fits }) => {
  await render(<Owner />);
  for (const size of sizes) await add(size);
  // A refused file leaves the earlier ones alone: 3_000_000 + 5_000_001 exceeds 8_000_000 by one
  // byte, so one card remains and one alert is shown.
  expect(screen.queryAllByTestId(/^DeleteUpload/)).toHaveLength(sizes.length - (fits ? 0 : 1));
  expect(systemAlert).toHaveBeenCalledTimes(fits ? 0 : 1);
});

test('who chooses no file, or cannot, goes on with those that he has', async () => {
  await render(<Owner />);
  await add(1, 'satis.pdf');
  jest.mocked(pickDocument).mockResolvedValueOnce(undefined);
  await press('AddFile');
  jest.mocked(pickDocument).mockRejectedValueOnce(new Error('no access'));
  await press('AddFile');
  expect(screen.getByText('Dosya adı: satis.pdf')).toBeOnTheScreen();

  await press('DeleteUpload:0');
  expect(screen.getByText('Birden fazla dosya ekleyebilirsiniz.')).toBeOnTheScreen();
});

test('what has been read for an upload that fails can be sent again', async () => {
  // Each content can be read once, as if reading deleted the file. That of b.jpg is absent at
  // first, so the first upload fails after a.pdf has been read.
  const contents = new Map([['file:///a.pdf', 'QQ==']]);
  jest.mocked(readBase64).mockImplementation(async (uri) => {
    const content = contents.get(uri) ?? Promise.reject(new Error('gone'));
    contents.delete(uri);
    return content;
  });
  await render(<Owner />);
  await add(1, 'a.pdf');
  await add(1, 'b.jpg', 'image/jpeg');
  await press('UploadButton');
  expect(upload).not.toHaveBeenCalled();

  // Only b.jpg is put back. The content of a.pdf must therefore come from what the hook kept after
  // the first try.
  contents.set('file:///b.jpg', 'Qg==');
  await press('UploadButton');
  expect(upload).toHaveBeenCalledWith([
    expect.objectContaining({ name: 'a.pdf', base64: 'QQ==' }),
    expect.objectContaining({ name: 'b.jpg', base64: 'Qg==' }),
  ]);
});
