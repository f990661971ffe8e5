// `loadAs` reloads the app's modules, but not these libraries. Second copies of React and React Native would break
// hooks and lose the tests' mocks. Loading all libraries again would also take most of a test's time.
const LOADED_ONCE = [
  '@react-navigation/bottom-tabs',
  '@react-navigation/elements',
  '@react-navigation/native',
  '@react-navigation/stack',
  '@reduxjs/toolkit',
  '@reduxjs/toolkit/query',
  '@reduxjs/toolkit/query/react',
  'expo',
  'expo-auth-session',
  'expo-font',
  'luxon',
  'react',
  'react/compiler-runtime',
  'react/jsx-runtime',
  'react-hook-form',
  'react-native',
  'react-native-gesture-handler',
  'react-native-screens',
  'react-native-svg',
  'react-native-toast-message',
  'react-redux',
  'redux-persist',
  'zod',
];

function loadOnce(name: string, load: () => unknown) {
  let library: unknown;
  jest.doMock(name, () => {
    library ??= load();
    return library;
  });
}

for (const name of LOADED_ONCE) loadOnce(name, () => jest.requireActual(name));

// Mocks of native views, which only a phone can render.
loadOnce('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-blur', () => ({ BlurView: 'BlurView' }));
jest.mock('expo-image', () => {
  const { createElement } = require('react');
  const { phone } = require('@corvane/platform/testing');
  const clearDiskCache = async () => {
    phone.hasPictures = false;
    return true;
  };
  return { Image: Object.assign((props: object) => createElement('Image', props), { clearDiskCache }) };
});
jest.mock('expo-linear-gradient', () => ({ LinearGradient: 'LinearGradient' }));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
