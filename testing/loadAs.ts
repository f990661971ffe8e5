import { type Brand, setBuild } from './setBuild';

// Loaded twice, these would break hooks or lose the test phone.
const SHARED = ['react', 'react/jsx-runtime', 'react/compiler-runtime', 'react-native', 'react-native-toast-message'];
const shared = SHARED.map((name) => ({ name, exports: require(name) }));

/**
 * Loads the app's modules afresh as a build of `brand`, which is also how a test restarts the app:
 * `loadAs<typeof import('./prices')>('ZAQ', () => require('./prices'))`. `{ PLATFORM_OS: 'ios' }` makes it an iPhone.
 */
export function loadAs<Modules>(brand: Brand, load: () => Modules, keys: Record<string, string> = {}): Modules {
  setBuild(brand, keys);
  jest.resetModules();
  for (const { name, exports } of shared) jest.doMock(name, () => exports);
  return load();
}
