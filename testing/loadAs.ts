import { type Brand, setBuild } from './setBuild';

/**
 * Loads modules again, as in a build of `brand`: `loadAs<typeof import('./prices')>('ZAQ', () => require('./prices'))`.
 * Tests also restart the app in this way. `keys` replaces other build values, such as `{ PLATFORM_OS: 'ios' }`.
 */
export function loadAs<Modules>(brand: Brand, load: () => Modules, keys: Record<string, string> = {}): Modules {
  setBuild(brand, keys);
  jest.resetModules();
  return load();
}
