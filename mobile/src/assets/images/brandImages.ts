import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  LogoNobix,
  LogoZAQ,
  MervosLogoDrawing,
  VerifierLogoMervos,
  VerifierLogoNobix,
  VerifierLogoZAQ,
} from './drawings/logos';
import mervosEmpty from './EmptyContainer/mervos_empty_container.png';
import nobixEmpty from './EmptyContainer/nobix_empty_container.png';
import zaqEmpty from './EmptyContainer/zaq_empty_container.png';

/** The logo of this app's brand, for the headers of pages. */
export const BrandLogoDrawing = byBrand({ [BRAND_IDS.ZAQ]: LogoZAQ, [BRAND_IDS.Nobix]: LogoNobix }, MervosLogoDrawing);

/**
 * An image file, not a component: a bag with the brand's logo. Shown, for example, for empty lists and on error pages.
 */
export const EmptyContainer = byBrand({ [BRAND_IDS.ZAQ]: zaqEmpty, [BRAND_IDS.Nobix]: nobixEmpty }, mervosEmpty);

/**
 * The logos of all brands for account pages, such as the page that verifies a phone number. `BrandVerifierLogo` is the
 * logo of this app's brand.
 */
export const VerifierLogo = {
  [BRAND_IDS.Mervos]: VerifierLogoMervos,
  [BRAND_IDS.ZAQ]: VerifierLogoZAQ,
  [BRAND_IDS.Nobix]: VerifierLogoNobix,
};

/** The logo of this app's brand for account pages, such as the page that verifies a phone number. */
export const BrandVerifierLogo = byBrand(VerifierLogo, VerifierLogoMervos);
