import { loadAs } from '../../testing/loadAs';
import type { Brand } from '../../testing/setBuild';

type Module = typeof import('../src/store/select/select');

/** Tests call the selectors with a state from `aState({ … })`, and need no store. */
export const selectOf = (brand: Brand, keys?: Record<string, string>) =>
  loadAs(brand, () => jest.requireActual<Module>('../src/store/select/select'), keys).select;

export const selectInEachBrand = () => ({ Mervos: selectOf('Mervos'), ZAQ: selectOf('ZAQ'), Nobix: selectOf('Nobix') });

/** A remote configuration for `aState({ remoteConfig })`, in which these switches are on. */
export const switchedOn = (...names: string[]) => Object.fromEntries(names.map((name) => [name, { _value: 'true' }]));
