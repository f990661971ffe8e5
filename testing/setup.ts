// Sets `navigator.product`. Without it, libraries assume server rendering, and run layout effects late.
import 'react-native/Libraries/Core/setUpNavigator';
import 'react-native-gesture-handler/jestSetup';
import './libraries';
import { setBuild } from './setBuild';

setBuild('Mervos');

// React Native's network classes, which the preset leaves out, and Expo's additions to `FormData`.
require('react-native/Libraries/Core/setUpXHR');
const phoneGlobals = {
  XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
  FormData: jest
    .requireActual('expo/src/winter/FormData')
    .installFormDataPatch(require('react-native/Libraries/Network/FormData').default),
  Blob: require('react-native/Libraries/Blob/Blob').default,
};

// The preset's mock of `TextInput` lacks `setSelection`.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => {
  const textInput = jest.requireActual('@react-native/jest-preset/jest/mocks/TextInput');
  textInput.default.prototype.setSelection = jest.fn();
  return textInput;
});

// The preset replaces some of Node's globals with stubs. On phones, Expo provides complete ones.
for (const [name, value] of Object.entries({ ...nodeGlobals, ...phoneGlobals })) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

// The preset reports the version 1000.0, with which React Navigation uses a deprecated API.
const [major, minor, patch] = require('react-native/package.json').version.split('.').map(Number);
const { Platform } = require('react-native');
Object.assign(Platform.constants.reactNativeVersion, { major, minor, patch });
Object.defineProperty(require('react-native'), 'Platform', { value: Platform });

// Modals get their callbacks as route parameters. In the app, prepareDevelopment.ts hides this warning.
const FUNCTION_IN_ROUTE_PARAMS = /^Non-serializable values were found in the navigation state.+ \(Function\)\n/s;
const { warn } = console;
console.warn = (...args) => {
  if (!FUNCTION_IN_ROUTE_PARAMS.test(String(args[0]))) warn(...args);
};

// The preset's `performance.now` is a mock function, which would record each of React's many calls.
performance.now = Date.now;

// React Native's mocks record their calls, which would keep every rendered tree in memory.
beforeEach(() => jest.clearAllMocks());
