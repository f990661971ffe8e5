import { createTheme } from '@corvane/ui-kit';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosThemeObject } from './mervos/themeObject';
import { nobixThemeObject } from './nobix/themeObject';
import { zaqThemeObject } from './zaq/themeObject';

/**
 * The brand's theme for the ui-kit. `App` uses `connectedTheme` instead, which adds two components that read the Redux
 * store.
 */
export const uiTheme = createTheme(
  // Use functions, so that only the theme of this brand is loaded. Metro loads a module when it is first used.
  byBrand(
    { [BRAND_IDS.ZAQ]: () => zaqThemeObject, [BRAND_IDS.Nobix]: () => nobixThemeObject },
    () => mervosThemeObject,
  )(),
);
