// What a phone's native code does for the app, as far as a start, a sign-in and an upload need it. All JavaScript above
// it is the phone's own: the usual preset swaps form data and `fetch` for Node's, which accept more than a phone's do.
const { randomBytes } = require('node:crypto');
const http = require('node:http');
const { SharedObject, modules } = globalThis.expo;

class NativeResponse extends SharedObject {
  get status() {
    return this.answer.status;
  }
  async text() {
    return String(this.answer.body);
  }
}
class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  start(url, { headers, method }, body) {
    return new Promise((resolve, reject) => {
      const sent = { ...Object.fromEntries(headers), 'Content-Length': body?.length ?? 0 };
      this.request = http.request(url, { method, headers: sent, agent: false }, async (answer) => {
        this.response.answer = { status: answer.statusCode, body: Buffer.concat(await answer.toArray()) };
        resolve(this.response);
      });
      this.request.on('error', reject).end(body);
    });
  }
  cancel() {
    this.request?.destroy(new Error('canceled'));
  }
}

// The service runs elsewhere, and reads its clock before that is taken away.
require('../../service/world/time');

// What the phones' engine lacks, or lacked until lately. It knows no time zone by its name either.
for (const lacking of ['DisplayNames', 'ListFormat', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'])
  delete Intl[lacking];
for (const late of ['toReversed', 'toSorted', 'toSpliced']) delete Array.prototype[late];
Intl.DateTimeFormat = class extends Intl.DateTimeFormat {
  constructor(locales, options) {
    if (options?.timeZone?.includes('/')) throw new RangeError('Incorrect timeZone information provided');
    super(locales, options);
  }
};

/** A key, and what was sealed with one. */
class Secret {
  static generate = async () => new Secret(randomBytes(32));
  static fromCombined = (text) => new Secret(Buffer.from(text, 'base64'));
  constructor(bytes) {
    this.bytes = Buffer.from(bytes);
  }
  encoded = (encoding) => this.bytes.toString(encoding);
  combined = this.encoded;
}

const giving = (value) => async () => value;
const events = { addListener: () => ({ remove() {} }), removeListeners() {} };

const saved = { saveAsync: giving({ uri: 'file:///saved.jpg' }) };
const work = { crop: () => work, resize: () => work, renderAsync: giving(saved) };

Object.assign(modules, {
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoSecureStore: { getValueWithKeyAsync: giving(null), setValueWithKeyAsync: giving() },
  ExpoSplashScreen: { setOptions() {}, preventAutoHideAsync: giving(true), hide() {} },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'en-GB' }], ...events },
  ExpoNotificationsHandlerModule: events,
  ExpoNotificationsEmitter: { getLastNotificationResponse: () => null, ...events },
  ExpoNotificationPermissionsModule: { requestPermissionsAsync: giving({ granted: true }) },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: giving({}) },
  ExpoBackgroundNotificationTasksModule: { registerTaskAsync: giving(null) },
  ExpoPushTokenManager: {
    getDevicePushTokenAsync: giving('token'),
    unregisterForNotificationsAsync: giving(),
    ...events,
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: giving(null) },
  ExpoTaskManager: { EVENT_NAME: 'task', isAvailableAsync: giving(true), ...events },
  ExpoBadgeModule: { setBadgeCountAsync: giving(true) },
  ExpoImage: { Image: class {} },
  ExpoImageManipulator: { Context: class {}, Image: class {}, manipulate: () => work },
  ExponentImagePicker: { launchImageLibraryAsync: () => require('./modals').layOverApp() },
});

// Asked for while the code loads, and not used.
const idle =
  'ExpoNotificationChannelGroupManager ExpoNotificationCategoriesModule ExpoNotificationPresenter ExpoNotificationScheduler ExpoTopicSubscriptionModule ExpoCamera ExpoDevice ExpoApplication ExpoKeepAwake ExpoAsset ExpoWebBrowser ExpoLinking ExpoSharing';
for (const name of idle.split(' ')) modules[name] ??= {};

global.FormData = require('react-native/Libraries/Network/FormData').default;
jest.requireActual('../../node_modules/expo/build/winter/FormData').installFormDataPatch(global.FormData);

Object.assign(require('react-native/Libraries/BatchedBridge/NativeModules').default, {
  RNCWebViewModule: events,
  RNCDatePicker: {},
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
});

// The package's own stand-in makes no keys, and a sign-in would never be kept.
const mockAes = {
  EncryptionKey: Secret,
  SealedData: Secret,
  encryptAsync: async (bytes) => new Secret(bytes),
  decryptAsync: async ({ bytes }) => bytes,
};
jest.mock('../../node_modules/expo-crypto/build/aes/ExpoCryptoAES', () => ({ __esModule: true, default: mockAes }));
jest.mock('../../node_modules/expo/build/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
// The toolkit's own modal over what iOS makes of it; its usual stand-in never says that it stands.
jest.mock('react-native/Libraries/Modal/Modal', () => jest.requireActual('react-native/Libraries/Modal/Modal'));
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => ({
  __esModule: true,
  default: require('./modals').ModalHost,
}));
jest.mock('react-native/Libraries/ReactNative/FabricUIManager', () => ({
  getFabricUIManager: () => globalThis.nativeFabricUIManager,
}));
jest.mock('react-native/src/private/webapis/dom/nodes/specs/NativeDOM', () => ({
  __esModule: true,
  default: require('./touches').tree,
}));
jest.mock('react-native-screens/lib/commonjs/fabric/ScreenNativeComponent', () => ({
  __esModule: true,
  default: require('./modals').Screen,
}));
jest.mock('@stripe/stripe-react-native', () => ({ StripeProvider: ({ children }) => children }));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');

// React draws by itself, as on a phone.
global.IS_REACT_ACT_ENVIRONMENT = false;
