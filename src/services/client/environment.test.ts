/** Starts the app anew, on a device that may remember the choice of a tester. */
function start(buildEnvironment: string, stored?: string) {
  // environment.ts reads the settings and the stored name while it loads, so each case needs fresh
  // modules, with both set before it is required.
  jest.resetModules();
  const { settings } = jest.requireActual<typeof import('../../settings')>('../../settings');
  settings.buildEnvironment = buildEnvironment;
  Object.assign(settings.api, { prod: 'prod', uat: 'uat', dev: 'dev', int: 'int' });
  const { storage } = jest.requireActual<typeof import('../../stores')>('../../stores');
  if (stored !== undefined) storage.set('env', stored);

  const { envFromStorage, getBaseUrl } =
    jest.requireActual<typeof import('./environment')>('./environment');
  return { chosen: envFromStorage, backend: getBaseUrl(), stored: storage.getString('env') };
}

// A stored name missing from the table falls back to dev without being overwritten: plain `int`
// yields dev but stays stored, while `ınt` is known. With nothing stored, dev is written back.
test.each([
  ['prod', 'uat', { chosen: undefined, backend: 'prod', stored: 'uat' }],
  ['uat', undefined, { chosen: 'dev', backend: 'dev', stored: 'dev' }],
  ['dev', 'uat', { chosen: 'uat', backend: 'uat', stored: 'uat' }],
  ['dev', 'ınt', { chosen: 'ınt', backend: 'int', stored: 'ınt' }],
  ['dev', 'int', { chosen: 'dev', backend: 'dev', stored: 'int' }],
])('a "%s" build on a device that remembers %j', (buildEnvironment, stored, outcome) => {
  expect(start(buildEnvironment, stored)).toEqual(outcome);
});
