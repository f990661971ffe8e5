import { type Brand, setBuild } from './setBuild';

/**
 * Reloads modules as in a build of `brand`: `loadAs<typeof import('./prices')>('ZAQ', () => require('./prices'))`.
 * `keys` replaces other build values, such as `{ PLATFORM_OS: 'ios' }`.
 */
export function loadAs<Modules>(brand: Brand, load: () => Modules, keys: Record<string, string> = {}): Modules {
  setBuild(brand, keys);
  jest.resetModules();
  return load();
}
