/**
 * Generates the Android and iOS projects and bundles the app for both, in a temporary folder. Then
 * looks in the projects for what a phone would miss without a word.
 */
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { missingSettings } from './requireSettings.ts';
import { root, run } from './tools.ts';

const folder = mkdtempSync(join(tmpdir(), 'poliksa-phones-'));
const failures: string[] = [];

// Expo generates the projects beside the app's sources, where a developer may have his own.
for (const file of ['package.json', 'app.config.ts']) cpSync(join(root, file), join(folder, file));
for (const name of ['node_modules', 'plugins', 'scripts', 'src']) {
  symlinkSync(join(root, name), join(folder, name), 'junction');
}

// The projects are those that customers get.
const production = {
  ...Object.fromEntries(missingSettings().map((name) => [name, '7'])),
  EXPO_PUBLIC_BUILD_ENVIRONMENT: 'prod',
  GOOGLE_SERVICES_JSON: './plugins/firebase/google-services.json',
  GOOGLE_SERVICES_PLIST: './plugins/firebase/GoogleService-Info.plist',
};

const [projects, bundles] = await Promise.all([
  run(`expo prebuild "${folder}" --no-install`, production),
  run(`expo export --platform android --platform ios --output-dir "${join(folder, 'dist')}"`),
]);

if (!bundles.succeeded) failures.push(`The app cannot be bundled for phones:\n${bundles.output}`);
if (projects.succeeded) {
  // A line with "»" tells of a setting or a plugin that could not do its part.
  failures.push(...(projects.output.match(/» .*/g) ?? []));
  checkProjects();
} else {
  failures.push(`The phone projects cannot be generated:\n${projects.output}`);
}
await checkModules();

rmSync(folder, { recursive: true });
for (const failure of failures) process.stdout.write(`${failure}\n`);
process.exitCode = failures.length > 0 ? 1 : 0;

/** The builds leave out a module of the project's own if they find no native code as it describes. */
async function checkModules() {
  const modules = readdirSync(join(root, 'modules')).map((name) => {
    const description = readFileSync(
      join(root, 'modules', name, 'expo-module.config.json'),
      'utf8',
    );
    return { name, platforms: JSON.parse(description).platforms };
  });
  for (const platform of ['android', 'apple']) {
    const { output } = await run(`expo-modules-autolinking resolve --platform ${platform}`);
    for (const { name, platforms } of modules) {
      if (platforms.includes(platform) && !output.includes(`'${name}'`)) {
        failures.push(`The ${platform} project lacks modules/${name}`);
      }
    }
  }
}

function checkProjects() {
  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const android = {
    manifest: read('android/app/src/main/AndroidManifest.xml'),
    build: read('android/app/build.gradle'),
    start: read('android/app/src/main/java/com/velmirasigorta/poliksa/MainApplication.kt'),
  };
  const ios = {
    info: read('ios/Poliksa/Info.plist'),
    entitlements: read('ios/Poliksa/Poliksa.entitlements'),
    start: read('ios/Poliksa/AppDelegate.swift'),
  };
  const expect = (text: string, part: string, failure: string) => {
    if (!text.includes(part)) failures.push(failure);
  };

  expect(android.build, 'com.google.gms.google-services', 'Android does not start Firebase');
  expect(ios.start, 'FirebaseApp.configure()', 'iOS does not start Firebase');
  expect(ios.entitlements, 'aps-environment', 'iOS accepts no notifications');
  expect(ios.info, 'ExpoLocationFullAccuracy', 'iOS cannot ask where exactly the customer is');
  expect(android.manifest, 'android:scheme="poliksa"', 'Android opens no poliksa:// links');
  expect(ios.info, '<string>poliksa</string>', 'iOS opens no poliksa:// links');
  expect(
    android.manifest,
    'android:pathPrefix="/kasko"',
    'Android opens in the app what only the web site knows',
  );
  expect(android.manifest, 'android:allowBackup="false"', 'Android backs up the encrypted storage');
  expect(
    android.manifest,
    'android:dataExtractionRules="@xml/secure_store_data_extraction_rules"',
    'Android copies the encrypted storage to a new phone, but not its key',
  );
  for (const name of ['CALL_PHONE', 'READ_CONTACTS', 'READ_PHONE_STATE', 'SYSTEM_ALERT_WINDOW']) {
    expect(
      android.manifest,
      `"android.permission.${name}" tools:node="remove"`,
      `Android asks customers for ${name}`,
    );
  }
  if (ios.info.includes('NSContacts')) failures.push('iOS asks customers for their contacts');
  expect(
    read('node_modules/react-native-pdf/android/build.gradle'),
    'io.legere:pdfiumandroid',
    'The classes that show documents have other names than plugins/android.ts keeps',
  );

  const textStyles = read('src/theme/fonts.ts');
  for (const family of new Set(textStyles.match(/(?<=fontFamily: ').*?(?=')/g))) {
    expect(android.start, `"${family}"`, `Android lacks the font ${family}`);
    expect(ios.info, `${family}.ttf`, `iOS lacks the font ${family}`);
  }
}
