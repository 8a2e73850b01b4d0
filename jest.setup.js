// What the measuring services would be told is of no interest in a test's output.
jest.spyOn(console, 'debug').mockImplementation(() => {});

// There is no page whose focus could move.
jest.mock('./src/platform/windowFocus', () => jest.requireActual('./src/platform/windowFocus.tsx'));

// The browser's pager is made of elements that no test can draw.
jest.mock('./src/platform/pager', () => jest.requireActual('./src/platform/pager.tsx'));

// Built-ins that the phones' JavaScript engine lacks.
delete global.structuredClone;
delete Array.fromAsync;
delete Array.prototype.toSorted;
delete RegExp.escape;
for (const name of [
  'DisplayNames',
  'ListFormat',
  'PluralRules',
  'RelativeTimeFormat',
  'Segmenter',
]) {
  delete global.Intl?.[name];
}
