import { type FunctionComponent, type ReactElement, Suspense, use } from 'react';
import { MissingMenu } from '../../components/menu/MissingMenu';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ComboProductDetailsScreenMervos } from './mervos/ComboProductDetailsScreenMervos';
import { SingleProductDetailsScreenMervos } from './mervos/SingleProductDetailsScreenMervos';
import { ComboProductDetailsScreenNobix, SingleProductDetailsScreenNobix } from './nobix/ProductDetailsScreensNobix';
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

const NEVER = new Promise<never>(() => undefined);

type Held = { isHeld: boolean; children: ReactElement };

const Holdable = ({ isHeld, children }: Held) => (isHeld ? use(NEVER) : children);

/** Without a menu the page is held and not closed, so that a half-built dish keeps its choices at another restaurant. */
const WithMenu = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<MissingMenu />}>
    <Holdable isHeld={!useAppSelector(select.menu.hasProducts)}>{children}</Holdable>
  </Suspense>
);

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
