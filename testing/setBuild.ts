export type Brand = 'Mervos' | 'ZAQ' | 'Nobix';

export const BRANDS: Brand[] = ['Mervos', 'ZAQ', 'Nobix'];

/** Only affects modules that load after this call. */
export function setBuild(brand: Brand, keys: Record<string, string> = {}): void {
  const { buildKeys } = require('../mobile/build/buildKeys');
  process.env.BUILD_VALUES = JSON.stringify({ ...buildKeys({ BRAND: brand }), API_CALL_DELAY: '1', ...keys });
}
