import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MervosSpinnerAnimation, NobixMenuLoadingAnimation, ZaqSpinnerAnimation } from './spinners';

/** Unused. */
export const LoaderAnimation = byBrand(
  { [BRAND_IDS.ZAQ]: ZaqSpinnerAnimation, [BRAND_IDS.Nobix]: NobixMenuLoadingAnimation },
  MervosSpinnerAnimation,
);
