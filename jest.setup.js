// What the measuring services would be told is of no interest in a test's output.
jest.spyOn(console, 'debug').mockImplementation(() => {});

// There is no page whose focus could move.
jest.mock('./src/platform/windowFocus.web', () => ({ WindowFocus: ({ children }) => children }));
jest.mock('./src/platform/screenTitle', () => jest.requireActual('./src/platform/screenTitle.ts'));

// The browser's pager is made of elements that no test can draw.
jest.mock('./src/platform/pager', () => jest.requireActual('./src/platform/pager.tsx'));
jest.mock('./src/platform/sidePages', () => jest.requireActual('./src/platform/sidePages.tsx'));

// A phone without notches and system bars.
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));

// What the app plans for later keeps no finished test from ending.
const plan = setTimeout;
global.setTimeout = (...task) => plan(...task).unref();
