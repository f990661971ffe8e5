import { createTheme } from '@corvane/ui-kit';
import { byBrand } from '../config/brand';
import { BRAND_IDS } from '../config/brandIds';
import { mervosThemeObject } from './mervos/themeObject';
import { nobixThemeObject } from './nobix/themeObject';
import { zaqThemeObject } from './zaq/themeObject';

/**
 * The brand's theme for the ui-kit on pages outside `App`, such as `OpenInAnotherTab`. `App` uses `connectedTheme`,
 * which extends this theme and needs the Redux store. For colors alone, import `palette`, because this theme also loads
 * every component's styles.
 */
export const uiTheme = createTheme(
  // Use functions, so that only the theme of this brand is loaded. Metro loads a module when it is first used.
  byBrand(
    { [BRAND_IDS.ZAQ]: () => zaqThemeObject, [BRAND_IDS.Nobix]: () => nobixThemeObject },
    () => mervosThemeObject,
  )(),
);
