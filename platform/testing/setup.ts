// Mocks the native libraries with a simulated phone, so that this package runs unchanged in tests.
import { type ActionSheetIOSOptions, Alert, AppState, Linking, NativeModules, Vibration } from 'react-native';
import Toast from 'react-native-toast-message';
import { replaceFetch } from '../http/replaceFetch';
import { networkingModule } from './networking';
import { phone as mockPhone } from './phone';
import './timers';
import { visitSignInPage as mockVisitSignInPage } from './visitSignInPage';

/**
 * Here "denied" means that the system may still ask. Asking turns it into "granted" or "blocked",
 * and a later request changes neither. The name starts with `mock` because Jest moves `jest.mock`
 * calls above the imports and only lets their factories use outer variables with this prefix.
 */
function mockPermission(name: string, isAsking: boolean) {
  if (isAsking && mockPhone.permissions[name] === 'denied') {
    mockPhone.permissions[name] = mockPhone.allowsWhenAsked ? 'granted' : 'blocked';
  }
  const status = mockPhone.permissions[name];
  return Promise.resolve({
    granted: status === 'granted' || status === 'limited',
    canAskAgain: status === 'denied',
    accessPrivileges: status,
    ios: { accuracy: mockPhone.isLocationPrecise ? 'full' : 'reduced' },
  });
}

/** Android reports "denied" even if the customer wasn't asked yet (NotificationPermissionsModule.kt). */
function mockPush(isAsking: boolean) {
  if (isAsking && mockPhone.pushStatus === -1) mockPhone.pushStatus = mockPhone.allowsWhenAsked ? 1 : 0;
  const unasked = mockPhone.isAndroid() ? 'denied' : 'undetermined';
  // The status runs from -1 to 1, so adding 1 gives the index: -1 picks the platform's word for
  // "not asked yet", 0 picks "denied" and 1 picks "granted".
  const status = [unasked, 'denied', 'granted'][mockPhone.pushStatus + 1];
  return Promise.resolve({ granted: status === 'granted', status });
}

// The functions below read `mockPhone` when they are called. Don't copy its maps or lists in a
// factory, because `reset` replaces them with new ones before each test.
jest.mock('expo-location', () => ({
  Accuracy: {},
  hasServicesEnabledAsync: async () => mockPhone.isLocationOn,
  getForegroundPermissionsAsync: () => mockPermission('location', false),
  requestForegroundPermissionsAsync: () => mockPermission('location', true),
  async getLastKnownPositionAsync({ maxAge }: { maxAge: number }) {
    // Without a `positionAge`, the age is infinite and no finite `maxAge` accepts it. With an age
    // of 30000, a `maxAge` of 60000 returns the position, and 10000 returns null.
    const { position, positionAge = Number.POSITIVE_INFINITY } = mockPhone;
    return position && positionAge <= maxAge ? { coords: position } : null;
  },
  async getCurrentPositionAsync() {
    // Waits before the checks, so that a test can change the permission or the position while the
    // search is running.
    await mockPhone.positionSearch;
    if (mockPhone.permissions.location !== 'granted') throw new Error('Location permission was not granted');
    if (!mockPhone.position) throw new Error('Current location is unavailable');
    return { coords: mockPhone.position };
  },
}));

jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: () => mockPermission('camera', false),
  requestCameraPermissionsAsync: () => mockPermission('camera', true),
  // With no photos, `assets` is an empty list, whereas the camera below resolves with `undefined`.
  launchImageLibraryAsync: async () => ({ assets: mockPhone.photos.slice(0, 1) }),
  UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
}));

jest.mock('expo-camera', () => ({
  CameraView({ ref, ...props }: { ref: never }) {
    const { createElement, useImperativeHandle } = require('react');
    useImperativeHandle(ref, () => ({ takePictureAsync: async () => mockPhone.photos[0] }));
    return createElement('CameraView', props);
  },
}));

jest.mock('expo-notifications', () => ({
  getPermissionsAsync: () => mockPush(false),
  requestPermissionsAsync: () => mockPush(true),
}));

jest.mock('expo-haptics', () => {
  // `selectionAsync` is called without an argument, so the default names its entry in `haptics`.
  const feel = async (kind = 'selection') => void mockPhone.haptics.push(kind);
  return {
    ImpactFeedbackStyle: { Light: 'impactLight', Medium: 'impactMedium', Heavy: 'impactHeavy' },
    NotificationFeedbackType: { Success: 'success', Warning: 'warning', Error: 'error' },
    selectionAsync: feel,
    impactAsync: feel,
    notificationAsync: feel,
  };
});

jest.mock('react-native-view-shot', () => ({
  /** A URL on Android, and a path on iPhones, as in the real library. Only the URL contains `fileName`. */
  async captureRef(_view: unknown, { fileName, format }: Record<string, string>) {
    const name = `${require('node:crypto').randomUUID()}.${format}`;
    const path = mockPhone.isAndroid() ? `/cache/${fileName}${name}` : `/tmp/ReactNative/${name}`;
    mockPhone.cache.add(`file://${path}`);
    return mockPhone.isAndroid() ? `file://${path}` : path;
  },
}));

jest.mock('expo-sharing', () => ({
  shareAsync: async (url: string) => {
    if (!mockPhone.canShare || !mockPhone.cache.has(url)) throw new Error('The share sheet did not open');
    mockPhone.sharedFiles.push(url);
  },
}));

jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ isConnected: mockPhone.isOnline }),
  getIpAddressAsync: async () => (mockPhone.isOnline ? '192.0.2.7' : '0.0.0.0'),
  // `subscribe` returns the function that ends the subscription, so it can serve as `remove`
  // directly.
  addNetworkStateListener: (listener: (state: object) => void) => ({
    remove: mockPhone.events.network.subscribe((isConnected) => listener({ isConnected })),
  }),
}));

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockPhone.keyValues.get(key) ?? null,
  setItem: async (key: string, text: string) => void mockPhone.keyValues.set(key, text),
  removeItem: async (key: string) => void mockPhone.keyValues.delete(key),
}));

jest.mock('expo-secure-store', () => {
  const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;
  function getItem(key: string) {
    // Only an existing entry throws on a locked iPhone. A missing key still gives null, so the app
    // can tell "unreadable for now" from "not there".
    if (mockPhone.isLocked && !mockPhone.isAndroid() && mockPhone.secrets.has(key) && !mockPhone.openSecrets.has(key)) {
      throw Object.assign(new Error('User interaction is not allowed.'), { code: 'ERR_KEY_CHAIN' });
    }
    return mockPhone.secrets.get(key) ?? null;
  }
  function setItem(key: string, text: string, { keychainAccessible = 5 } = {}) {
    const isOpen = keychainAccessible === AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY;
    // `keychainAccessible` only counts when an entry is new (SecureStoreModule.swift).
    if (!mockPhone.secrets.has(key) && isOpen) mockPhone.openSecrets.add(key);
    mockPhone.secrets.set(key, text);
  }
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    getItem,
    setItem,
    getItemAsync: async (key: string) => getItem(key),
    setItemAsync: async (key: string, text: string, options?: object) => setItem(key, text, options),
    // Also forgets that the entry was open. To change the accessibility of an existing entry, the
    // app has to delete it before writing it again.
    async deleteItemAsync(key: string) {
      mockPhone.secrets.delete(key);
      mockPhone.openSecrets.delete(key);
    },
  };
});

jest.mock('expo-file-system', () => {
  // `size` and `exists` are taken when the object is created and don't follow later changes, so
  // create a new `File` to check again. `size` is only known for a URL listed in `photos`.
  function cachedFile(uri: string) {
    const file = {
      uri,
      size: mockPhone.photos.find((photo) => photo.uri === uri)?.compressedSize,
      exists: mockPhone.cache.has(uri),
      // A URL that isn't in the cache counts as one of the customer's photos, and its deletion is
      // recorded in `deletedPhotos` for the test.
      delete: () => mockPhone.cache.delete(file.uri) || mockPhone.deletedPhotos.push(file.uri),
      async move(folder: { uri: string }) {
        if (!mockPhone.cache.has(folder.uri)) throw new Error('The destination does not exist');
        mockPhone.cache.delete(file.uri);
        file.uri = `${folder.uri}${file.uri.split('/').at(-1)}`;
        mockPhone.cache.add(file.uri);
      },
    };
    return file;
  }
  return {
    Paths: {},
    /** `new File(folder, name)` is a file in `phone.files`, and `new File(url)` a cached file or a photo. */
    File: function File(folder: unknown, name?: string) {
      if (!name) return cachedFile(String(folder));
      return {
        name,
        exists: mockPhone.files.has(name),
        text: async () => mockPhone.files.get(name),
        write: (text: string) => mockPhone.files.set(name, text),
        delete: () => mockPhone.files.delete(name),
        moveSync(target: { name: string }) {
          // Replaces a target that already exists. If the source is missing, the target ends up as
          // an empty file.
          mockPhone.files.set(target.name, mockPhone.files.get(name) ?? '');
          mockPhone.files.delete(name);
        },
      };
    },
    Directory: function Directory(_cache: unknown, name: string) {
      const uri = `file:///cache/${name}/`;
      // A folder is itself an entry of `cache`, with a URL that ends in a slash, so it must be
      // left out of its own contents.
      const contents = () => [...mockPhone.cache].filter((file) => file.startsWith(uri) && file !== uri);
      return {
        uri,
        exists: mockPhone.cache.has(uri),
        create: () => mockPhone.cache.add(uri),
        list: () => contents().map(cachedFile),
        delete: () => [uri, ...contents()].map((file) => mockPhone.cache.delete(file)),
      };
    },
  };
});

jest.mock('expo-crypto', () => {
  const crypto = require('node:crypto');
  return {
    CryptoDigestAlgorithm: {},
    CryptoEncoding: {},
    randomUUID: () => crypto.randomUUID(),
    getRandomBytes: (count: number) => crypto.randomFillSync(new Uint8Array(count)),
    getRandomValues: (bytes: Uint8Array) => crypto.randomFillSync(bytes),
    // Ignores the requested algorithm and encoding: the result is SHA-256 in Base64 in any case.
    digestStringAsync: async (_: unknown, text: string) => crypto.createHash('sha256').update(text).digest('base64'),
  };
});

jest.mock('expo-web-browser', () => ({
  async openAuthSessionAsync(address: string, returnUrl: string) {
    if (!mockPhone.hasBrowser) throw Object.assign(new Error('No browser'), { code: 'ERR_NO_MATCHING_ACTIVITY' });
    // Only a sign-out address has this parameter. Nothing is typed then, so a `signInForm` of
    // `undefined` cancels a sign-in but not a sign-out.
    const isSignOut = address.includes('post_logout_redirect_uri');
    const typed = isSignOut ? {} : mockPhone.signInForm;
    // If the customer closes the page, `typed` is `undefined`, no request is sent, and the result
    // is "cancel". An error page gives "cancel", too, but after its requests.
    const url = typed && (await mockVisitSignInPage(address, returnUrl, typed));
    if (mockPhone.endsAppDuring === (isSignOut ? 'sign-out' : 'sign-in')) {
      // Android kills the app while the browser is open. The test restarts it with the redirect's URL.
      mockPhone.initialLink = url ?? null;
      // Never settles, so the code that awaits the browser doesn't continue, as in an app that was
      // killed.
      return new Promise(() => {});
    }
    return url ? { type: 'success', url } : { type: 'cancel' };
  },
  getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
  // The package name comes before the URL, which distinguishes these entries from those of
  // `Linking.openURL` below.
  openBrowserAsync: async (url: string, { browserPackage }: { browserPackage?: string }) =>
    mockPhone.openedUrls.push(`${browserPackage} ${url}`),
}));

jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions: () => undefined,
  async hideAsync() {
    mockPhone.isSplashHidden = true;
  },
}));

jest.mock('expo-screen-capture', () => ({
  enableAppSwitcherProtectionAsync: async () => undefined,
  preventScreenCaptureAsync: async (screen: string) => void mockPhone.hiddenScreens.add(screen),
  allowScreenCaptureAsync: async (screen: string) => void mockPhone.hiddenScreens.delete(screen),
}));

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: 'en' }] }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'MapView', Marker: require('./Marker').Marker }));

const showToast = Toast.show;
// Records the toast and still shows it, so tests can check its parameters as well as what is
// rendered.
Toast.show = (params) => {
  mockPhone.toasts.push(params);
  showToast(params);
};

Object.assign(Alert, {
  alert: (title: string, message: string, buttons: []) => mockPhone.alerts.push({ title, message, buttons }),
});
/**
 * An action sheet is recorded like an alert, so `pressAlertButton` works for both. With the
 * options "Camera" and "Cancel", pressing "Cancel" calls `choose(1)`. The mock below reads this
 * constant when the module is first required, which must not happen earlier than this line.
 */
const mockActionSheet = {
  showActionSheetWithOptions: ({ title = '', message, options }: ActionSheetIOSOptions, choose: (at: number) => void) =>
    mockPhone.alerts.push({
      title,
      message,
      buttons: options.map((text, at) => ({ text, onPress: () => choose(at) })),
    }),
};
jest.mock('react-native/Libraries/ActionSheetIOS/ActionSheetIOS', () => ({
  __esModule: true,
  default: mockActionSheet,
}));
Object.assign(Vibration, { vibrate: () => mockPhone.haptics.push('vibrate') });
Object.assign(Linking, {
  canOpenURL: async () => true,
  openURL: async (url: string) => mockPhone.openedUrls.push(url),
  openSettings: async () => mockPhone.openedUrls.push('app-settings:'),
  getInitialURL: async () => mockPhone.initialLink,
  addEventListener: (_: string, listener: (event: object) => void) => ({
    remove: mockPhone.events.link.subscribe((url) => listener({ url })),
  }),
});
// `currentState` has to be a getter, because `Object.assign` would copy the state once and miss
// later changes.
Object.defineProperties(AppState, {
  currentState: { get: () => mockPhone.appState },
  addEventListener: {
    value: (_: string, listener: () => void) => ({ remove: mockPhone.events.appState.subscribe(listener) }),
  },
});

// After `jest.resetModules`, `react-native`'s getters would load these modules again, without the mocks.
for (const [name, value] of Object.entries({ Alert, AppState, Linking, Vibration })) {
  Object.defineProperty(require('react-native'), name, { value });
}

Object.assign(NativeModules.Networking, networkingModule);
replaceFetch();

// The app's own native modules.
Object.assign(globalThis.expo.modules, {
  WebData: {
    clear: async () => {
      mockPhone.hasWebData = false;
    },
  },
  BackgroundTask: {
    begin: async () => {
      mockPhone.hasBackgroundTask = true;
    },
    // If an iPhone app is already in the background, ending the task suspends it at once.
    end: async () => mockPhone.endBackgroundTask(),
  },
});

// Restores the phone's data but keeps its emitters, so subscriptions made while this setup ran
// still work in the next test.
beforeEach(() => mockPhone.reset());
