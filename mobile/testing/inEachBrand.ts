import { loadAs } from '../../testing/loadAs';

/** The modules as each brand's build loads them: `const { Nobix } = inEachBrand<Rules>(() => require('./rules'))`. */
export const inEachBrand = <Modules>(load: () => Modules) => ({
  Mervos: loadAs('Mervos', load),
  ZAQ: loadAs('ZAQ', load),
  Nobix: loadAs('Nobix', load),
});
