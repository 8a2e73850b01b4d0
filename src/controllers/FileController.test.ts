/*
 * Reads files through the controller against a map that stands in for the phone's storage. The
 * mocked read, delete and download all work on that map, so what is left in it after a call shows
 * which files were deleted. It is refilled before each test, and a test may then replace a single
 * mock.
 */
import { deleteFile, download, readBase64 } from '../platform/files';
import { FileController } from './FileController';

jest.mock('../platform/files');

let files: Map<string, string>;

beforeEach(() => {
  files = new Map([['file:///yeni%20belge.pdf', 'QQ==']]);
  jest.mocked(readBase64).mockImplementation(async (uri) => {
    const content = files.get(uri);
    if (content === undefined) throw new Error(`no file ${uri}`);
    return content;
  });
  jest.mocked(deleteFile).mockImplementation((uri) => {
    files.delete(uri);
  });
  jest.mocked(download).mockImplementation(async (address) => {
    files.set('file:///temporary', `content of ${address}`);
    return 'file:///temporary';
  });
});

const read = (uri: string) => FileController().getBase64FromFileUri(uri);

test('a picked file is read and deleted', async () => {
  expect(await read('file:///yeni%20belge.pdf')).toBe('QQ==');
  expect(files.size).toBe(0);
  await expect(read('file:///yeni%20belge.pdf')).rejects.toThrow('no file');
});

test('a web address is fetched as it was given, and its temporary copy deleted', async () => {
  // Decoding would turn `%2F` into a slash and `%C5%9F` into a letter. The mocked content repeats
  // the address it was given, so the comparison holds only if `download` gets it unchanged.
  const address = 'https://velmira.example/a%2Fb.pdf?name=%C5%9Fart';

  expect(await read(address)).toBe(`content of ${address}`);
  expect([...files.keys()]).toEqual(['file:///yeni%20belge.pdf']);
});

test('a file that cannot be deleted has been read all the same', async () => {
  jest.mocked(deleteFile).mockImplementation(() => {
    throw new Error('in use');
  });
  expect(await read('file:///yeni%20belge.pdf')).toBe('QQ==');
});
