// What a phone's native code does for the app, as far as the tests need it. All JavaScript above it is the phone's own: the
// usual preset swaps much of it for Node's, which accepts more than a phone does.
require('./nativeModules');
const { refused } = require('./signatures');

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

global.FormData = require('react-native/Libraries/Network/FormData').default;
jest.requireActual('../../node_modules/expo/build/winter/FormData').installFormDataPatch(global.FormData);

// Expo's own way to its native code, without the stand-ins that its packages bring along.
jest.unmock('expo-modules-core');
jest.mock('../../node_modules/expo/build/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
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
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
require('react-native-gesture-handler/jestSetup');

// React draws by itself, as on a phone.
global.IS_REACT_ACT_ENVIRONMENT = false;

afterEach(() => expect(refused.splice(0)).toEqual([]));
