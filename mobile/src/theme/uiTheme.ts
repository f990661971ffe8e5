import { createTheme } from '@corvane/ui-kit';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosThemeObject } from './mervos/themeObject';
import { nobixThemeObject } from './nobix/themeObject';
import { zaqThemeObject } from './zaq/themeObject';

/**
 * For pages outside `App`, which uses `connectedTheme`. For colors alone, import `palette`, because this file also
 * loads every component's styles.
 */
export const uiTheme = createTheme(
  // Metro loads a module when it is first used, so only the theme of this brand is loaded.
  byBrand(
    { [BRAND_IDS.ZAQ]: () => zaqThemeObject, [BRAND_IDS.Nobix]: () => nobixThemeObject },
    () => mervosThemeObject,
  )(),
);
