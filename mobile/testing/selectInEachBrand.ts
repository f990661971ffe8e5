import { loadAs } from '../../testing/loadAs';
import type { Brand } from '../../testing/setBuild';

type Module = typeof import('../src/store/select/select');

/**
 * Returns the app's selectors (`select`) for a brand. Tests call them with a state from `aState({ … })`, and need no
 * store.
 */
export const selectOf = (brand: Brand, keys?: Record<string, string>) =>
  loadAs(brand, () => jest.requireActual<Module>('../src/store/select/select'), keys).select;

/** Returns the selectors of all three brands, by the brand's name. */
export const selectInEachBrand = () => ({ Mervos: selectOf('Mervos'), ZAQ: selectOf('ZAQ'), Nobix: selectOf('Nobix') });

/** Returns a remote configuration in which these switches are on, for `aState({ remoteConfig })`. */
export const switchedOn = (...names: string[]) => Object.fromEntries(names.map((name) => [name, { _value: 'true' }]));
