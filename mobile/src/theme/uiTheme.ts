import { createTheme } from '@corvane/ui-kit';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosThemeObject } from './mervos/themeObject';
import { nobixThemeObject } from './nobix/themeObject';
import { zaqThemeObject } from './zaq/themeObject';

/** The theme of all ui-kit components. `connectedTheme` adds the entries that read the Redux store. */
export const uiTheme = createTheme(
  // These are functions, so that the other brands' themes never run. Metro runs a module when it is first used, not
  // when it is imported.
  byBrand(
    { [BRAND_IDS.ZAQ]: () => zaqThemeObject, [BRAND_IDS.Nobix]: () => nobixThemeObject },
    () => mervosThemeObject,
  )(),
);
