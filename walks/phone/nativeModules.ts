import { randomUUID } from 'node:crypto';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { report } from './faults';

/** What the customer answers to the phone's own questions. */
export const answers = { day: new Date(), choice: '' };

/** What the phone remembers of links. */
export const links: { last: string | null } = { last: null };

/** The customer allows whatever he is asked. */
const allow = async () => ({ status: 'granted', granted: true, canAskAgain: true });

/** An iPhone tells no more than the neighbourhood until he allows that, too. */
const place = { isExact: Platform.OS === 'android' };
const allowLocation = async () => ({
  ...(await allow()),
  ios: { accuracy: place.isExact ? 'full' : 'reduced' },
});

/** Of a document or a photo of his the app gets a copy. */
function copyOf(name: string, mimeType: string) {
  const file = new File(Paths.cache, randomUUID());
  file.create({ overwrite: true });
  file.write(name);
  return { uri: file.uri, name, fileName: name, mimeType, size: file.size };
}
const copyOfPhoto = () => copyOf('photo.png', 'image/png');
const pickPhoto = async () => ({ assets: [copyOfPhoto()] });

const image = {
  resize: () => image,
  renderAsync: async () => image,
  saveAsync: async () => ({ ...copyOfPhoto(), base64: btoa('photo') }),
  release: () => {},
};

export const expoModules = {
  ExpoCamera: {
    getCameraPermissionsAsync: allow,
    requestCameraPermissionsAsync: allow,
    ViewPrototypes: { ExpoCamera: { takePicture: async () => copyOfPhoto() } },
  },
  ExpoDevice: { isDevice: true, osVersion: '17' },
  ExpoDocumentPicker: {
    getDocumentAsync: async () => ({ assets: [copyOf('document.pdf', 'application/pdf')] }),
  },
  ExpoImageManipulator: { manipulate: () => image },
  ExpoSecureStore: { getValueWithKeySync: () => null, setValueWithKeySync: () => {} },
  ExponentImagePicker: {
    requestCameraPermissionsAsync: allow,
    launchCameraAsync: pickPhoto,
    launchImageLibraryAsync: pickPhoto,
  },
  LocationModuleNext: {
    async requestForegroundPermissions() {
      place.isExact = true;
      return { accuracy: 'full' };
    },
  },
};

/** For stand-ins that come with their libraries, but answer nothing. */
export const additions = {
  'expo-crypto/mocks/ExpoCrypto': { randomUUID },
  'expo-linking/mocks/ExpoLinking': {
    getLinkingURL: () => links.last,
    clearInitialURL: () => {
      links.last = null;
    },
  },
  'expo-location/mocks/ExpoLocation': {
    hasServicesEnabledAsync: async () => true,
    getForegroundPermissionsAsync: allowLocation,
    requestForegroundPermissionsAsync: allowLocation,
    getCurrentPositionAsync: async () => ({
      coords: { latitude: place.isExact ? 39.9 : 39.98, longitude: 32.86 },
    }),
  },
};

type Tell = (error: string | null, ...outcome: unknown[]) => void;

type Transfer<Body> = [
  options: { path?: string },
  task: string,
  method: string,
  address: string,
  headers: Record<string, string>,
  body: Body,
  tell: Tell,
];

interface FormPart {
  name: string;
  type?: string;
  filename?: string;
  data: string;
}

/** Sends forms, and fetches documents into files. */
const transfers = {
  getConstants: () => ({}),
  addListener: () => {},
  removeListeners: () => {},
  enableProgressReport: () => {},
  enableUploadProgressReport: () => {},
  stat: (_file: string, tell: Tell) => tell('There is no such file'),
  unlink: (_file: string, tell: Tell) => tell(null, true),
  mv: (_file: string, _target: string, tell: Tell) => tell(null),
  writeFile: async () => {},
  async fetchBlob(...[{ path }, , method, address, headers, , tell]: Transfer<string>) {
    const { status } = await fetch(address, { method, headers });
    tell(null, 'path', path, { status });
  },
  async fetchBlobForm(...[, , method, address, headers, parts, tell]: Transfer<FormPart[]>) {
    const body = new FormData();
    for (const { name, type, filename, data } of parts) {
      const content = filename ? Buffer.from(data, 'base64') : data;
      body.append(name, new Blob([content], { type }), filename);
    }
    const { 'Content-Type': _, ...others } = headers;
    const answer = await fetch(address, { method, headers: others, body });
    tell(null, 'utf8', await answer.text(), { status: answer.status });
  },
};

/** On the walks nothing happens that the app shows the system's own dialog for. */
const reportAlert = (alert: object) => report(JSON.stringify(alert));

export const turboModules: Record<string, object> = {
  ActionSheetManager: {
    showActionSheetWithOptions: (
      { options }: { options: string[] },
      choose: (at: number) => void,
    ) => choose(options.indexOf(answers.choice)),
  },
  AlertManager: { alertWithArgs: reportAlert },
  DialogManagerAndroid: { getConstants: () => ({}), showAlert: reportAlert },
  PermissionsAndroid: {
    shouldShowRequestPermissionRationale: async () => false,
    requestPermission: async () => 'granted',
  },
  ReactNativeBlobUtil: transfers,
  RNCDatePicker: {
    open: async () => ({ action: 'dateSetAction', timestamp: answers.day.getTime() }),
  },
};
