import { type Brand, setBuild } from './setBuild';

/**
 * Loads the app's modules afresh as a build of `brand`, which is also how a test restarts the app:
 * `loadAs<typeof import('./prices')>('ZAQ', () => require('./prices'))`. `{ PLATFORM_OS: 'ios' }` makes it an iPhone.
 * The libraries in libraries.ts stay as they are.
 */
export function loadAs<Modules>(brand: Brand, load: () => Modules, keys: Record<string, string> = {}): Modules {
  setBuild(brand, keys);
  jest.resetModules();
  return load();
}
