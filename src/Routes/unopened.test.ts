import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const src = dirname(__dirname);
const pages = join(src, 'Pages');

/**
 * Screens that nothing opens yet are part of the app: do not delete them, and do not polish them before
 * something leads there. They move out of their folder then.
 */
test('just the screens in folders called "unopened" wait for a way to them', () => {
  const files = readdirSync(pages, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !file.includes('.test.'),
  );
  const waiting = findWaiting().map((file) => relative(pages, file));
  expect(waiting.sort()).toEqual(files.filter((file) => /\bunopened\b/.test(file)).sort());
});

interface Screen {
  route: string;
  /** Its stack opens it without being told. */
  isFirst: boolean;
  file?: string;
}

/**
 * The pages that only screens without a way need. Follows the imports from the app's beginning, and from
 * there the screens whose routes are named by code that has been reached. Stacks may share a name: it counts
 * for all of them.
 */
function findWaiting() {
  const followed = new Set<string>();
  const words = new Set<string>();
  let waiting: Screen[] = [];

  function follow(file?: string) {
    if (!file || followed.has(file)) return;
    followed.add(file);
    const code = readFileSync(file, 'utf8');
    for (const [word] of code.matchAll(/(?<=')\w+(?=')/g)) words.add(word);
    const screens = screensOf(file, code);
    waiting.push(...screens);
    const imports =
      code.match(/^(?:import|export) (?!type)[^;]*? from '.+'|import\('.+'\)/gm) ?? [];
    for (const statement of imports) {
      const next = importedBy(file, statement);
      if (!screens.some((screen) => screen.file === next)) follow(next);
    }
  }

  follow(join(src, 'App.tsx'));
  for (;;) {
    const opened = waiting.filter(({ route, isFirst }) => isFirst || words.has(route));
    if (opened.length === 0) break;
    waiting = waiting.filter((screen) => !opened.includes(screen));
    for (const { file } of opened) follow(file);
  }
  const reached = new Set(followed);
  // Whole stacks may lie behind a waiting screen: theirs join the list while it is read.
  for (const { file } of waiting) follow(file);
  return [...followed].filter((file) => file.startsWith(pages) && !reached.has(file));
}

/** `<Stack.Screen name="Offer" component={Offer} />`, or `Offer: { component: Offer }`. */
const screensOf = (file: string, code: string): Screen[] =>
  [...code.matchAll(/(?:name="(\w+)"|(\w+): \{)\s*component(?:=\{|: )(\w+)/g)].map(
    ([, name, key, component], position) => {
      const origin = code.match(new RegExp(`\\b${component}\\b[^;]*`))?.[0] ?? '';
      return {
        route: name ?? key ?? '',
        isFirst: position === 0,
        file: importedBy(file, origin),
      };
    },
  );

function importedBy(file: string, statement: string) {
  const [path] = statement.match(/(?<=')\..+?(?=')/) ?? [];
  return ['', '.ts', '.tsx', '/index.ts', '/index.tsx']
    .map((ending) => join(dirname(file), path ?? '') + ending)
    .find((candidate) => /\.tsx?$/.test(candidate) && existsSync(candidate));
}
