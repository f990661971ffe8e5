import { createTheme } from '@corvane/ui-kit';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosThemeObject } from './mervos/themeObject';
import { nobixThemeObject } from './nobix/themeObject';
import { zaqThemeObject } from './zaq/themeObject';

/** What every component of the kit draws with. `connectedTheme` adds the entries that read the store. */
export const uiTheme = createTheme(
  // Functions, so that the other brands' modules never run.
  byBrand(
    { [BRAND_IDS.ZAQ]: () => zaqThemeObject, [BRAND_IDS.Nobix]: () => nobixThemeObject },
    () => mervosThemeObject,
  )(),
);
