import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosColors } from './mervos';
import { nobixColors } from './nobix';
import { ostrColors } from './ostr';
import { zaqColors } from './zaq';

/** The type of `colors`. Colours that only some brands have are optional. */
export type AppColors = typeof ostrColors & Partial<typeof mervosColors & typeof zaqColors & typeof nobixColors>;

/**
 * The brand's colours for the app's own style sheets. The ui-kit uses `palette`, in which `black` can be a different
 * colour.
 */
export const colors = byBrand<AppColors>(
  { [BRAND_IDS.ZAQ]: zaqColors, [BRAND_IDS.Nobix]: nobixColors, [BRAND_IDS.Vedevoz]: ostrColors },
  mervosColors,
);
