// `loadAs` doesn't reload these. A second copy of React would break hooks, and reloading all would be slow.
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

// Only a phone can render these native views.
loadOnce('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-blur', () => ({ BlurView: 'BlurView' }));
jest.mock('expo-image', () => {
  const { createElement } = require('react');
  const { phone } = require('@corvane/platform/testing');
  const clearDiskCache = async () => {
    phone.hasPictures = false;
    return true;
  };
  const prefetch = async () => phone.isOnline;
  return { Image: Object.assign((props: object) => createElement('Image', props), { clearDiskCache, prefetch }) };
});
jest.mock('expo-linear-gradient', () => ({ LinearGradient: 'LinearGradient' }));
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
