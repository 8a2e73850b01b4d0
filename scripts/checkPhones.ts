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
  EXPO_PUBLIC_LINK_HOSTS: 'www.poliksa.example, poliksa.example',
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
  checkAndroid();
  // Expo generates none on Windows.
  if (process.platform !== 'win32') checkIos();
  await checkBundling();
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

function read(file: string) {
  return readFileSync(join(folder, file), 'utf8');
}

function expect(text: string, part: string, failure: string) {
  if (!text.includes(part)) failures.push(failure);
}

function fontFamilies() {
  return new Set(read('src/theme/fonts.ts').match(/(?<=fontFamily: ').*?(?=')/g));
}

function checkAndroid() {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const start = read('android/app/src/main/java/com/velmirasigorta/poliksa/MainApplication.kt');

  expect(
    read('android/app/build.gradle'),
    'com.google.gms.google-services',
    'Android does not start Firebase',
  );
  expect(
    read('android/gradle.properties'),
    'org.gradle.jvmargs=-Xmx4096m',
    'A release for Android runs out of memory',
  );
  expect(manifest, 'android:scheme="poliksa"', 'Android opens no poliksa:// links');
  expect(manifest, 'android:host="poliksa.example"', 'Android opens links of the first host alone');
  expect(
    manifest,
    'android:pathPrefix="/kasko"',
    'Android opens in the app what only the web site knows',
  );
  expect(manifest, 'android:allowBackup="false"', 'Android backs up the encrypted storage');
  expect(
    manifest,
    'android:dataExtractionRules="@xml/secure_store_data_extraction_rules"',
    'Android copies the encrypted storage to a new phone, but not its key',
  );
  for (const name of ['CALL_PHONE', 'READ_CONTACTS', 'READ_PHONE_STATE', 'SYSTEM_ALERT_WINDOW']) {
    expect(
      manifest,
      `"android.permission.${name}" tools:node="remove"`,
      `Android asks customers for ${name}`,
    );
  }
  expect(
    read('node_modules/react-native-pdf/android/build.gradle'),
    'io.legere:pdfiumandroid',
    'The classes that show documents have other names than plugins/android.ts keeps',
  );
  for (const family of fontFamilies()) {
    expect(start, `"${family}"`, `Android lacks the font ${family}`);
  }
}

function checkIos() {
  const info = read('ios/Poliksa/Info.plist');
  const entitlements = read('ios/Poliksa/Poliksa.entitlements');

  expect(
    read('ios/Poliksa/AppDelegate.swift'),
    'FirebaseApp.configure()',
    'iOS does not start Firebase',
  );
  expect(entitlements, 'aps-environment', 'iOS accepts no notifications');
  expect(
    entitlements,
    '<string>applinks:poliksa.example',
    'iOS opens links of the first host alone',
  );
  expect(info, 'ExpoLocationFullAccuracy', 'iOS cannot ask where exactly the customer is');
  expect(info, '<string>poliksa</string>', 'iOS opens no poliksa:// links');
  if (info.includes('NSContacts')) failures.push('iOS asks customers for their contacts');
  for (const family of fontFamilies()) {
    expect(info, `${family}.ttf`, `iOS lacks the font ${family}`);
  }
}

/** The projects here are for customers: a build that knows nothing of that would be for developers. */
async function checkBundling() {
  const { output } = await run(
    'expo export:embed --platform android --entry-file index.ts --bundle-output app.js',
    { EXPO_PUBLIC_BUILD_ENVIRONMENT: 'dev' },
    folder,
  );
  expect(output, 'npx expo prebuild --clean', 'Customers can get an app for developers');
}
