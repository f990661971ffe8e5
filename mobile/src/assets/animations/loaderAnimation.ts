import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MervosSpinnerAnimation, NobixMenuLoadingAnimation, ZaqSpinnerAnimation } from './spinners';

/**
 * The data of the brand's loading animation, not a component. Loaders take it from the theme, not from here. Kept
 * because `assets/index.ts` exports it.
 */
export const LoaderAnimation = byBrand(
  { [BRAND_IDS.ZAQ]: ZaqSpinnerAnimation, [BRAND_IDS.Nobix]: NobixMenuLoadingAnimation },
  MervosSpinnerAnimation,
);
