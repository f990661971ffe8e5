import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { mervosColors } from './mervos';
import { nobixColors } from './nobix';
import { ostrColors } from './ostr';
import { zaqColors } from './zaq';

/** Colors that only some brands have are optional. */
export type AppColors = typeof ostrColors & Partial<typeof mervosColors & typeof zaqColors & typeof nobixColors>;

/** For the app's own components. The ui-kit's colors are in `palette`, where `black` can be a different color. */
export const colors = byBrand<AppColors>(
  { [BRAND_IDS.ZAQ]: zaqColors, [BRAND_IDS.Nobix]: nobixColors, [BRAND_IDS.Vedevoz]: ostrColors },
  mervosColors,
);
