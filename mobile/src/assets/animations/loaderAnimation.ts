import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MervosSpinnerAnimation, NobixMenuLoadingAnimation, ZaqSpinnerAnimation } from './spinners';

/**
 * The loading animation of this app's brand. Loaders take it from the theme, not from here. Kept because
 * `assets/index.ts` exports it.
 */
export const LoaderAnimation = byBrand(
  { [BRAND_IDS.ZAQ]: ZaqSpinnerAnimation, [BRAND_IDS.Nobix]: NobixMenuLoadingAnimation },
  MervosSpinnerAnimation,
);
