import 'react-native-gesture-handler/jestSetup';
import { setBuild } from './setBuild';

setBuild('Mervos');

const fetchWhileOnline: typeof fetch = (input, init) =>
  globalThis.testPhone?.isOnline === false
    ? Promise.reject(new TypeError('Network request failed'))
    : sandboxFetch(input, init);

// The preset swaps these for stubs and polyfills that Node's own fetch does not understand.
for (const [name, value] of Object.entries({ ...nodeGlobals, fetch: fetchWhileOnline })) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
jest.mock('@react-native-picker/picker', () => {
  const Picker = (props: object) => require('react').createElement('Picker', props);
  return { Picker: Object.assign(Picker, { Item: 'PickerItem' }) };
});
