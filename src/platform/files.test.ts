/**
 * Checks which cache entries are deleted by their names, and that one failing deletion doesn't
 * stop the others. Each entry has its own spy for delete, whose calls show what was tried.
 */
const mockCache = [
  'Camera',
  'DocumentPicker',
  'ImageManipulator',
  'ImagePicker',
  '9f86d081884c7d659a2feaa0c55ad015a3bf4f1b.pdf',
  '2c26b46b68ffc68ff99b453c1d30413413422d70.pdf.tmp',
  'rnfb-form-tmp7415',
  'WebView',
  'com.crashlytics.data',
].map((name) => ({ name, delete: jest.fn() }));
jest.mock('expo-file-system', () => ({ Paths: { cache: { list: () => mockCache } } }));

const { deleteCopies } = jest.requireActual<typeof import('./files')>('./files.ts');

test('copies of what the customer has picked and opened are deleted, even if one of them resists', async () => {
  // The first entry throws, so the later ones are reached only if the loop goes on.
  mockCache[0]?.delete.mockImplementation(() => {
    throw new Error('in use');
  });
  await deleteCopies();
  const left = mockCache.filter((entry) => entry.delete.mock.calls.length === 0);
  expect(left.map(({ name }) => name)).toEqual(['WebView', 'com.crashlytics.data']);
});
