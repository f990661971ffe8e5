import type { FunctionComponent } from 'react';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ComboProductDetailsScreenMervos } from './mervos/ComboProductDetailsScreenMervos';
import { SingleProductDetailsScreenMervos } from './mervos/SingleProductDetailsScreenMervos';
import { ComboProductDetailsScreenNobix } from './nobix/ComboProductDetailsScreenNobix';
import { SingleProductDetailsScreenNobix } from './nobix/SingleProductDetailsScreenNobix';
import type { ProductPageProps } from './shared/ProductPageProps';
import { ComboProductDetailsScreenZAQ } from './zaq/ComboProductDetailsScreenZAQ';
import { SingleProductDetailsScreenZAQ } from './zaq/SingleProductDetailsScreenZAQ';

// The rows are functions, so that the other brands' pages never load.
type PageOfBrand = () => FunctionComponent<ProductPageProps>;

export const SingleProductDetailsScreen = byBrand<PageOfBrand>(
  { [BRAND_IDS.ZAQ]: () => SingleProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => SingleProductDetailsScreenNobix },
  () => SingleProductDetailsScreenMervos,
)();

export const ComboProductDetailsScreen = byBrand<PageOfBrand>(
  { [BRAND_IDS.ZAQ]: () => ComboProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => ComboProductDetailsScreenNobix },
  () => ComboProductDetailsScreenMervos,
)();
