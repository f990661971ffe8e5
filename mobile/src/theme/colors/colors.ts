import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosColors } from './mervos';
import { nobixColors } from './nobix';
import { ostrColors } from './ostr';
import { zaqColors } from './zaq';

/** The keys that every brand has, and the others as optional. */
export type AppColors = typeof ostrColors & Partial<typeof mervosColors & typeof zaqColors & typeof nobixColors>;

/**
 * The flat colour table that the app's own style sheets read. The kit reads the brand's palette instead, and the same
 * key can differ between the two: Mervo's `black` is a dark brown here and true black there.
 */
export const colors = byBrand<AppColors>(
  { [BRAND_IDS.ZAQ]: zaqColors, [BRAND_IDS.Nobix]: nobixColors, [BRAND_IDS.Vedevoz]: ostrColors },
  mervosColors,
);
