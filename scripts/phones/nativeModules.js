// The native modules that the app calls, each function with its answer and the kinds of its arguments (see signatures.js).
const { createCipheriv, createDecipheriv, createHash, randomBytes } = require('node:crypto');
const http = require('node:http');
const { Platform } = require('react-native');
const { layOverApp } = require('./modals');
const { kinds, native, nativeClass, refuse } = require('./signatures');

const { NativeModule, SharedObject, modules } = globalThis.expo;
const { address, binary, bytes, callback, file, flag, isA, list, maybe, number, oneOf, record, text, whole } = kinds;

class NativeResponse extends SharedObject {
  get status() {
    return this.answer.status;
  }
  async text() {
    return String(this.answer.body);
  }
}
const NativeRequest = nativeClass('NativeRequest', {
  start: [
    (request, url, { headers, method }, body) =>
      new Promise((resolve, reject) => {
        const sent = { ...Object.fromEntries(headers), 'Content-Length': body?.length ?? 0 };
        request.sent = http.request(url, { method, headers: sent, agent: false }, async (answer) => {
          request.value.answer = { status: answer.statusCode, body: Buffer.concat(await answer.toArray()) };
          resolve();
        });
        request.sent.on('error', reject).end(body);
      }),
    address,
    record({ credentials: text, headers: list(list(text)), method: text, redirect: text }),
    maybe(bytes),
  ],
  cancel: [({ sent }) => sent?.destroy(new Error('canceled'))],
});

// What a phone keeps when the app ends.
const storage = new Map();
const keychain = new Map();

const [IV, TAG] = [12, 16];
const format = oneOf('bytes', 'base64');
const encoding = oneOf('base64', 'hex');
const toBytes = (value) => (text(value) ? Buffer.from(value, 'base64') : Buffer.from(value));
const formatted = (value, as) => (as === 'base64' ? value.toString(as) : new Uint8Array(value));

const EncryptionKey = nativeClass(
  'EncryptionKey',
  { encoded: [async ({ value }, as) => value.toString(as), encoding] },
  {
    generate: [async () => new EncryptionKey(randomBytes(32)), maybe(oneOf(128, 192, 256))],
    import: [async (key, from) => new EncryptionKey(Buffer.from(key, from)), text, encoding],
  },
);
const sealing = record({ ivLength: whole, tagLength: whole });
const SealedData = nativeClass(
  'SealedData',
  { combined: [async ({ value }, as) => formatted(value, as), maybe(format)] },
  { fromCombined: [(combined) => new SealedData(toBytes(combined)), binary, maybe(sealing)] },
);
const aes = {
  EncryptionKey,
  SealedData,
  encryptAsync: [
    (plain, key) => {
      const iv = randomBytes(IV);
      const cipher = createCipheriv('aes-256-gcm', key.value, iv);
      return new SealedData(Buffer.concat([iv, cipher.update(toBytes(plain)), cipher.final(), cipher.getAuthTag()]));
    },
    binary,
    isA(EncryptionKey),
    maybe(record({ additionalData: binary })),
  ],
  decryptAsync: [
    ({ value }, key, options) => {
      const cipher = createDecipheriv('aes-256-gcm', key.value, value.subarray(0, IV)).setAuthTag(value.subarray(-TAG));
      return formatted(Buffer.concat([cipher.update(value.subarray(IV, -TAG)), cipher.final()]), options?.output);
    },
    isA(SealedData),
    isA(EncryptionKey),
    maybe(record({ output: format, additionalData: binary })),
  ],
};

const keychainOptions = record({
  authenticationPrompt: text,
  keychainAccessible: whole,
  keychainService: text,
  requireAuthentication: flag,
});

class FileSystemFile extends nativeClass('FileSystemFile', {
  validatePath: [({ value }) => file(value) || refuse('FileSystemFile', value)],
  bytes: [async () => Uint8Array.of(1, 2, 3)],
}) {
  size = 3;
}

const ImageRef = nativeClass('ImageRef', {
  saveAsync: [
    (_image, { base64 }) => ({ uri: 'file:///saved.jpg', width: 10, height: 10, base64: base64 ? 'AQID' : null }),
    record({ base64: flag, compress: number, format: oneOf('jpeg', 'png', 'webp') }),
  ],
});
const ImageContext = nativeClass('ImageManipulatorContext', {
  crop: [(context) => context, record({ originX: number, originY: number, width: number, height: number })],
  resize: [(context) => context, record({ width: whole, height: whole })],
  renderAsync: [() => new ImageRef()],
});
const pickerOptions = record({
  allowsEditing: flag,
  aspect: list(whole),
  mediaTypes: list(oneOf('images', 'videos', 'livePhotos')),
  quality: number,
});

const permission = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };

/** Whoever is asked there signs in, and is sent back. */
function signedInAt(page) {
  const { redirect_uri, state } = Object.fromEntries(new URL(page).searchParams);
  return `${redirect_uri}?access_token=token&code=code&state=${state}`;
}
/** On Android a browser of its own, from which a link leads back. */
function openBrowser(page) {
  const { AppState, Linking } = require('react-native');
  setTimeout(() => {
    for (const [, hear] of jest.mocked(Linking.addEventListener).mock.calls) hear({ url: signedInAt(page) });
    for (const [, change] of jest.mocked(AppState.addEventListener).mock.calls) change('active');
  });
  return { type: 'opened' };
}

const EXPO = {
  ExpoAppleAuthentication: {
    requestAsync: [
      { user: 'apple', authorizationCode: 'code', identityToken: 'token', fullName: null, email: null },
      record({ requestedScopes: list(whole), requestedOperation: whole }),
    ],
    getCredentialStateAsync: [1, text],
  },
  ExpoApplication: { applicationId: 'se.zeltora.app', nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
  ExpoAsset: { downloadAsync: ['file:///asset', text, maybe(text), text] },
  ExpoBackgroundNotificationTasksModule: { registerTaskAsync: [null, text] },
  ExpoBadgeModule: { setBadgeCountAsync: [true, whole] },
  ExpoCamera: { getCameraPermissionsAsync: [permission], requestCameraPermissionsAsync: [permission] },
  ExpoCrypto: {
    getRandomValues: [(values) => values.set(randomBytes(values.length)), bytes],
    digestStringAsync: [
      (algorithm, data, options) => createHash(algorithm.replace('-', '')).update(data).digest(options.encoding),
      text,
      text,
      record({ encoding }),
    ],
  },
  ExpoCryptoAES: aes,
  ExpoDevice: { manufacturer: 'Maker' },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoFontLoader: { getLoadedFonts: [[]], loadAsync: [null, text, text] },
  ExpoImage: { Image: class {} },
  ExpoImageManipulator: {
    Context: ImageContext,
    Image: ImageRef,
    manipulate: [() => new ImageContext(), address, maybe(record({ maxWidth: whole, maxHeight: whole }))],
  },
  ExpoLocalization: { getLocales: [[{ languageTag: 'en-GB' }]] },
  ExpoNotificationChannelManager: {
    setNotificationChannelAsync: [{}, text, record({ name: text, importance: whole }, 'name')],
  },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: [permission],
    requestPermissionsAsync: [
      // Only the phone's settings allow pushes.
      { ...permission, granted: false },
      Platform.OS === 'ios' ? record({ allowAlert: flag, allowBadge: flag, allowSound: flag }) : maybe(record({})),
    ],
  },
  ExpoNotificationPresenter: { dismissAllNotificationsAsync: [null] },
  ExpoNotificationsHandlerModule: {
    handleNotificationAsync: [
      null,
      text,
      record({ shouldShowBanner: flag, shouldShowList: flag, shouldPlaySound: flag, shouldSetBadge: flag }),
    ],
  },
  ExpoNotificationsEmitter: { getLastNotificationResponse: [null], clearLastNotificationResponse: [null] },
  ExpoPushTokenManager: { getDevicePushTokenAsync: ['token'], unregisterForNotificationsAsync: [null] },
  ExpoSecureStore: {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: Platform.OS === 'ios' ? 1 : undefined,
    getValueWithKeyAsync: [(key) => keychain.get(key) ?? null, text, keychainOptions],
    setValueWithKeyAsync: [(value, key) => keychain.set(key, value) && null, text, text, keychainOptions],
  },
  ExpoSharing: { shareAsync: [layOverApp, file, record({ mimeType: text, UTI: text, dialogTitle: text })] },
  ExpoSplashScreen: {
    setOptions: [null, record({ duration: whole, fade: flag })],
    preventAutoHideAsync: [true],
    hide: [null],
    hideAsync: [null],
  },
  ExpoTaskManager: {
    EVENT_NAME: 'TaskManager.executeTask',
    isAvailableAsync: [true],
    notifyTaskFinishedAsync: [null, text, record({ eventId: text, result: () => true }, 'eventId')],
  },
  ExpoWebBrowser:
    Platform.OS === 'ios'
      ? { openAuthSessionAsync: [(page) => ({ type: 'success', url: signedInAt(page) }), address, address, record({})] }
      : { openBrowserAsync: [openBrowser, address, record({})] },
  ExponentConstants: { executionEnvironment: 'bare' },
  ExponentImagePicker: {
    requestCameraPermissionsAsync: [permission],
    launchCameraAsync: [() => layOverApp(), pickerOptions],
    launchImageLibraryAsync: [() => layOverApp(), pickerOptions],
  },
  FileSystem: {
    FileSystemFile,
    FileSystemDirectory: SharedObject,
    FileSystemDownloadTask: SharedObject,
    FileSystemUploadTask: SharedObject,
    FileSystemWatcher: SharedObject,
  },
  NotificationsServerRegistrationModule: { getRegistrationInfoAsync: [null] },
};
for (const [name, members] of Object.entries(EXPO)) {
  modules[name] = Object.assign(new NativeModule(), { __expo_module_name__: name }, native(name, members));
}

// Asked for while the code loads, and not used.
const idle =
  'ExpoNotificationChannelGroupManager ExpoNotificationCategoriesModule ExpoNotificationScheduler ExpoTopicSubscriptionModule ExpoKeepAwake ExpoLinking';
for (const name of idle.split(' ')) modules[name] ??= new NativeModule();

const pickDate = [
  async ({ value }) => ({ action: 'dateSetAction', timestamp: value, utcOffset: 0 }),
  record({
    value: whole,
    minimumDate: whole,
    maximumDate: whole,
    display: text,
    is24Hour: flag,
    dialogButtons: () => true,
  }),
];
const REACT_NATIVE = {
  RNCAsyncStorage: {
    multiGet: [
      (keys, tell) =>
        tell(
          null,
          Array.from(keys, (key) => [key, storage.get(key)]),
        ),
      list(text),
      callback,
    ],
    multiSet: [
      (entries, tell) => tell(entries.forEach(([key, value]) => void storage.set(key, value))),
      list(list(text)),
      callback,
    ],
    multiRemove: [(keys, tell) => tell(keys.forEach((key) => void storage.delete(key))), list(text), callback],
  },
  RNCDatePicker: { open: pickDate },
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCTimePicker: { open: pickDate },
  RNCWebViewModule: { shouldStartLoadWithLockIdentifier: [null, flag, number] },
  RNViewShot: {
    captureRef: [
      async () => 'file:///shot.png',
      whole,
      record({
        format: text,
        quality: number,
        result: text,
        snapshotContentContainer: flag,
        handleGLSurfaceViewOnAndroid: flag,
      }),
    ],
  },
  StripeSdk: {
    getConstants: [{ API_VERSIONS: {}, SYSTEM_INFO: {} }],
    initialise: [
      async () => null,
      record(
        {
          publishableKey: text,
          appInfo: record({ name: text, partnerId: text, url: text, version: text }),
          stripeAccountId: text,
          merchantIdentifier: text,
          urlScheme: text,
        },
        'publishableKey',
        'appInfo',
      ),
    ],
    initPaymentSheet: [
      async () => ({}),
      record(
        {
          paymentIntentClientSecret: text,
          merchantDisplayName: text,
          allowsDelayedPaymentMethods: flag,
          returnURL: address,
          applePay: record({ merchantCountryCode: text }, 'merchantCountryCode'),
          googlePay: record({ merchantCountryCode: text, currencyCode: text, testEnv: flag }),
        },
        'merchantDisplayName',
      ),
    ],
    presentPaymentSheet: [() => layOverApp(), record({ timeout: number })],
    handleURLCallback: [async () => true, address],
  },
};
const { default: reactNative } = require('react-native/Libraries/BatchedBridge/NativeModules');
for (const [name, members] of Object.entries(REACT_NATIVE)) {
  Object.defineProperty(reactNative, name, { value: native(name, members) });
}
