import { readFileSync } from 'node:fs';

/** Customers can do without these, or the app's own values hold for them, too. */
const optional = [
  'EXPO_PUBLIC_BUILD_ENVIRONMENT',
  'EXPO_PUBLIC_GOOGLE_PLAY_PAGE',
  'EXPO_PUBLIC_IP_SERVICE',
  'EXPO_PUBLIC_GOOGLE_DIRECTIONS',
  'EXPO_PUBLIC_APPLE_DIRECTIONS',
  'EXPO_PUBLIC_MAPS_ADDRESS',
  'EXPO_PUBLIC_MAP_TILES',
  'EXPO_PUBLIC_MAP_TILES_SOURCE',
  // Only testers leave the customers' back-end.
  'EXPO_PUBLIC_API',
  'EXPO_PUBLIC_API_UAT',
  'EXPO_PUBLIC_API_DEV',
  'EXPO_PUBLIC_API_PREP',
  'EXPO_PUBLIC_API_INT',
  'EXPO_PUBLIC_API_LOCAL',
  'EXPO_PUBLIC_API_DEVOCP',
  'EXPO_PUBLIC_PUSH_ID',
];

/** Nobody can call a tow truck without the addresses that it opens. A server in between may add it. */
if (process.env.EXPO_PUBLIC_MAPS_ADDRESS?.trim()) optional.push('EXPO_PUBLIC_MAPS_KEY');

const phoneSettings = [
  'BUILD_NUMBER',
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICES_PLIST',
  'PHONE_MAPS_KEY',
];

export function missingSettings() {
  const source = readFileSync(new URL('../src/settings.ts', import.meta.url), 'utf8');
  const appSettings = new Set(source.match(/(?<=process\.env\.)EXPO_PUBLIC_\w+/g));
  const isWebPage = process.argv.includes('web');
  return [...appSettings, ...(isWebPage ? [] : phoneSettings)].filter(
    (name) => !optional.includes(name) && !process.env[name]?.trim(),
  );
}

/**
 * Ends a build for customers that lacks a setting. In its place they would get what is meant for
 * developers, such as legal texts that nobody can open.
 */
export function requireSettings() {
  const missing = missingSettings();
  if (missing.length === 0) return;
  process.stderr.write(`A production build also needs:\n  ${missing.join('\n  ')}\n`);
  process.exit(1);
}
