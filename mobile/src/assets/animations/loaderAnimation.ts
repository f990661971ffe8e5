import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MervosSpinnerAnimation, NobixMenuLoadingAnimation, ZaqSpinnerAnimation } from './spinners';

/** The data of the brand's loading animation. Unused, but part of the public API in `assets/index.ts`. */
export const LoaderAnimation = byBrand(
  { [BRAND_IDS.ZAQ]: ZaqSpinnerAnimation, [BRAND_IDS.Nobix]: NobixMenuLoadingAnimation },
  MervosSpinnerAnimation,
);
