import { loadAs } from '../../testing/loadAs';

/** Loads modules once for each brand: `const { Nobix } = inEachBrand<Rules>(() => require('./rules'))`. */
export const inEachBrand = <Modules>(load: () => Modules) => ({
  Mervos: loadAs('Mervos', load),
  ZAQ: loadAs('ZAQ', load),
  Nobix: loadAs('Nobix', load),
});
