// What the measuring services would be told is of no interest in a test's output.
jest.spyOn(console, 'debug').mockImplementation(() => {});

// There is no page whose focus could move.
jest.mock('./src/platform/windowFocus', () => jest.requireActual('./src/platform/windowFocus.tsx'));

// The browser's pager is made of elements that no test can draw.
jest.mock('./src/platform/pager', () => jest.requireActual('./src/platform/pager.tsx'));

// What the phones' JavaScript engine lacks of the built-ins.
const { getCanonicalLocales, Collator, DateTimeFormat, NumberFormat } = Intl;
global.Intl = { getCanonicalLocales, Collator, DateTimeFormat, NumberFormat };
delete global.structuredClone;
delete Array.fromAsync;
delete Array.prototype.toSorted;
delete RegExp.escape;
