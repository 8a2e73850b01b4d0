import type { ExpoConfig } from 'expo/config';
import { requireProjectFor } from './plugins/environment.ts';
import { privacyManifest } from './plugins/privacyManifest.ts';
import { requireSettings } from './scripts/requireSettings.ts';
import { confirmationPaths, linkPaths } from './src/linkPaths.ts';
import { settings } from './src/settings.ts';
import { GlobalFonts } from './src/theme/fonts.ts';

const isForCustomers = settings.buildEnvironment === 'prod';
requireProjectFor(settings.buildEnvironment);
if (isForCustomers) requireSettings();

/**
 * Only the phone apps need these: the number that grows with each upload to a store, and the two
 * files that the Firebase console gives for the app. Without them the apps build and run, but no
 * analytics, crash reports or measurements arrive anywhere.
 */
const {
  BUILD_NUMBER = '1',
  GOOGLE_SERVICES_JSON = './plugins/firebase/google-services.json',
  GOOGLE_SERVICES_PLIST = './plugins/firebase/GoogleService-Info.plist',
} = process.env;

const BRAND_COLOR = '#1099ff';

const permissions = {
  camera:
    'Belge ve hasar fotoğrafı çekip gönderebilmeniz ve ruhsatınızdaki QR kodu okutabilmeniz için kameranıza erişim gerekir.',
  photos:
    'Galerinizdeki belge ve hasar fotoğraflarını gönderebilmeniz için fotoğraflarınıza erişim gerekir.',
  contacts:
    'Cep telefonu sigortanızın ekran testini yapabilmeniz için rehberinize erişim gerekebilir.',
  location: 'Size en yakın servis ve acenteleri gösterebilmemiz için konumunuza erişim gerekir.',
  exactLocation:
    'Size gelecek çekicinin, servisin veya kuryenin sizi bulabilmesi için kesin konumunuz gerekir.',
  tracking: 'İzin verirseniz reklamlarımızın başarısını ölçer, size uygun olanları gösteririz.',
};

/** For the test of a phone's screen, which only sample phones come to. Customers are never asked. */
const permissionsOfPhoneTest = [
  'android.permission.CALL_PHONE',
  'android.permission.READ_CONTACTS',
  'android.permission.READ_PHONE_STATE',
  'android.permission.SYSTEM_ALERT_WINDOW',
];

/** Without a key the map's library ends the app, with a wrong one the map stays empty. */
const mapsKey = process.env.PHONE_MAPS_KEY || 'none';

const fonts = Object.values(GlobalFonts).map(({ fontFamily, fontWeight }) => ({
  fontFamily,
  fontWeight,
  path: `./src/assets/fonts/${fontFamily}.ttf`,
}));

const config: ExpoConfig = {
  name: 'Poliksa',
  slug: 'poliksa',
  scheme: 'poliksa',
  version: '1.0.0',
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: 'com.velmirasigorta.poliksa',
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      backgroundColor: BRAND_COLOR,
    },
    // The key of the app's encrypted storage never leaves the phone.
    allowBackup: false,
    permissions: [
      'android.permission.POST_NOTIFICATIONS',
      ...(isForCustomers ? [] : permissionsOfPhoneTest),
    ],
    // The generated project and libraries bring some of them along.
    blockedPermissions: isForCustomers ? permissionsOfPhoneTest : [],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [
          { scheme: 'https' },
          ...settings.linkHosts.map((host) => ({ host })),
          // The partner bank's link says all that it has to say after its "?".
          { path: '/' },
          ...linkPaths.map((path) => ({ pathPrefix: `/${path}` })),
          ...confirmationPaths.map((path) => ({ pathPattern: `/.*/${path}` })),
        ],
      },
    ],
    googleServicesFile: GOOGLE_SERVICES_JSON,
  },
  ios: {
    bundleIdentifier: 'com.velmirasigorta.poliksa',
    buildNumber: BUILD_NUMBER,
    associatedDomains: settings.linkHosts.map((host) => `applinks:${host}`),
    // Xcode turns it into "production" when it exports the app for the store.
    entitlements: { 'aps-environment': 'development' },
    infoPlist: {
      CFBundleDevelopmentRegion: 'tr',
      CFBundleLocalizations: ['tr'],
      ...(isForCustomers ? {} : { NSContactsUsageDescription: permissions.contacts }),
      UIBackgroundModes: ['remote-notification'],
      // Firebase would measure each request a second time, under its whole address.
      firebase_performance_instrumentation_enabled: false,
      // The App Store, for updates of the app.
      LSApplicationQueriesSchemes: ['itms-apps'],
    },
    config: { usesNonExemptEncryption: false },
    privacyManifests: privacyManifest,
    googleServicesFile: GOOGLE_SERVICES_PLIST,
  },
  plugins: [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    './plugins/android.ts',
    './plugins/ios.ts',
    ['./plugins/environment.ts', settings.buildEnvironment],
    [
      'expo-splash-screen',
      {
        image: './src/assets/app/splash.png',
        imageWidth: 120,
        backgroundColor: BRAND_COLOR,
      },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: fonts.map(({ fontFamily, fontWeight, path }) => ({
            fontFamily,
            fontDefinitions: [
              {
                path,
                weight: Number(fontWeight),
                style: fontFamily.endsWith('Italic') ? 'italic' : 'normal',
              },
            ],
          })),
        },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: permissions.camera,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: permissions.camera,
        photosPermission: permissions.photos,
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: permissions.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: permissions.exactLocation,
        motionUsagePermission: false,
      },
    ],
    [
      'react-native-permissions',
      { iosPermissions: isForCustomers ? ['Notifications'] : ['Contacts', 'Notifications'] },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: permissions.tracking }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }],
    [
      'react-native-fbsdk-next',
      {
        appID: settings.socialNetwork.appId,
        clientToken: settings.socialNetwork.clientToken,
        displayName: 'Poliksa',
        autoLogAppEventsEnabled: false,
      },
    ],
  ],
};

export default config;
