export type Brand = 'Mervos' | 'ZAQ' | 'Nobix';

export const BRANDS: Brand[] = ['Mervos', 'ZAQ', 'Nobix'];

/** Fixes the build's values for the modules that load from now on. */
export function setBuild(brand: Brand, keys: Record<string, string> = {}): void {
  const { buildKeys } = require('../mobile/build/buildKeys');
  process.env.BUILD_VALUES = JSON.stringify({ ...buildKeys({ BRAND: brand }), API_CALL_DELAY: '1', ...keys });
}
