// The preset leaves this out. React Navigation and others then take a phone for a server, and run layout effects late.
import 'react-native/Libraries/Core/setUpNavigator';
import 'react-native-gesture-handler/jestSetup';
import './libraries';
import { setBuild } from './setBuild';

setBuild('Mervos');

// The preset leaves out React Native's requests and forms, and what Expo adds to a form.
require('react-native/Libraries/Core/setUpXHR');
const phoneGlobals = {
  XMLHttpRequest: require('react-native/Libraries/Network/XMLHttpRequest').default,
  FormData: jest
    .requireActual('expo/src/winter/FormData')
    .installFormDataPatch(require('react-native/Libraries/Network/FormData').default),
  Blob: require('react-native/Libraries/Blob/Blob').default,
};

// The preset's text field lacks this method.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => {
  const textInput = jest.requireActual('@react-native/jest-preset/jest/mocks/TextInput');
  textInput.default.prototype.setSelection = jest.fn();
  return textInput;
});

// Expo's are as complete as Node's, but the preset swaps some of them for stubs.
for (const [name, value] of Object.entries({ ...nodeGlobals, ...phoneGlobals })) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

// The preset claims version 1000.0, for which React Navigation reaches for an API that has since been deprecated.
const [major, minor, patch] = require('react-native/package.json').version.split('.').map(Number);
const { Platform } = require('react-native');
Object.assign(Platform.constants.reactNativeVersion, { major, minor, patch });
Object.defineProperty(require('react-native'), 'Platform', { value: Platform });

// The app ignores this one too (see its main.ts): modals get callbacks as route parameters, which are never stored.
const FUNCTION_IN_ROUTE_PARAMS = /^Non-serializable values were found in the navigation state.+ \(Function\)\n/s;
const { warn } = console;
console.warn = (...args) => {
  if (!FUNCTION_IN_ROUTE_PARAMS.test(String(args[0]))) warn(...args);
};

// The preset's version is a mock function, which would record each of React's many looks at the clock.
performance.now = Date.now;

// React Native's mocks record their calls, and would hold on to every tree that a test has rendered.
beforeEach(() => jest.clearAllMocks());
