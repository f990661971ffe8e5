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

/** For the headers of pages. */
export const BrandLogoDrawing = byBrand({ [BRAND_IDS.ZAQ]: LogoZAQ, [BRAND_IDS.Nobix]: LogoNobix }, MervosLogoDrawing);

/** An image file, not a component: a bag with the brand's logo, for empty lists and error pages. */
export const EmptyContainer = byBrand({ [BRAND_IDS.ZAQ]: zaqEmpty, [BRAND_IDS.Nobix]: nobixEmpty }, mervosEmpty);

/** For account pages, such as the phone verification. */
export const VerifierLogo = {
  [BRAND_IDS.Mervos]: VerifierLogoMervos,
  [BRAND_IDS.ZAQ]: VerifierLogoZAQ,
  [BRAND_IDS.Nobix]: VerifierLogoNobix,
};

export const BrandVerifierLogo = byBrand(VerifierLogo, VerifierLogoMervos);
