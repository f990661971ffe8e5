import type { FunctionComponent, ReactElement } from 'react';
import { MissingMenu } from '../../components/menu/MissingMenu';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ComboProductDetailsScreenMervos } from './mervos/ComboProductDetailsScreenMervos';
import { SingleProductDetailsScreenMervos } from './mervos/SingleProductDetailsScreenMervos';
import { ComboProductDetailsScreenNobix } from './nobix/ComboProductDetailsScreenNobix';
import { SingleProductDetailsScreenNobix } from './nobix/SingleProductDetailsScreenNobix';
import type { ProductPageProps } from './shared/ProductPageProps';
import { ComboProductDetailsScreenZAQ } from './zaq/ComboProductDetailsScreenZAQ';
import { SingleProductDetailsScreenZAQ } from './zaq/SingleProductDetailsScreenZAQ';

// The rows are functions, so that the other brands' pages never load.
type PageOfBrand = () => FunctionComponent<ProductPageProps>;

const SinglePage = byBrand<PageOfBrand>(
  { [BRAND_IDS.ZAQ]: () => SingleProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => SingleProductDetailsScreenNobix },
  () => SingleProductDetailsScreenMervos,
)();

const ComboPage = byBrand<PageOfBrand>(
  { [BRAND_IDS.ZAQ]: () => ComboProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => ComboProductDetailsScreenNobix },
  () => ComboProductDetailsScreenMervos,
)();

const WithMenu = ({ children }: { children: ReactElement }) =>
  useAppSelector(select.menu.hasProducts) ? children : <MissingMenu />;

export const SingleProductDetailsScreen = (props: ProductPageProps) => (
  <WithMenu>
    <SinglePage {...props} />
  </WithMenu>
);

export const ComboProductDetailsScreen = (props: ProductPageProps) => (
  <WithMenu>
    <ComboPage {...props} />
  </WithMenu>
);
