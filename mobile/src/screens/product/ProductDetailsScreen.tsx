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

// Wrap each page in a function, so that Metro doesn't load the other brands' pages (`inlineRequires`).
type GetPage = () => FunctionComponent<ProductPageProps>;

const SinglePage = byBrand<GetPage>(
  { [BRAND_IDS.ZAQ]: () => SingleProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => SingleProductDetailsScreenNobix },
  () => SingleProductDetailsScreenMervos,
)();

const ComboPage = byBrand<GetPage>(
  { [BRAND_IDS.ZAQ]: () => ComboProductDetailsScreenZAQ, [BRAND_IDS.Nobix]: () => ComboProductDetailsScreenNobix },
  () => ComboProductDetailsScreenMervos,
)();

const neverResolves = new Promise<never>(() => undefined);

type SuspendableProps = { isSuspended: boolean; children: ReactElement };

const Suspendable = ({ isSuspended, children }: SuspendableProps) => (isSuspended ? use(neverResolves) : children);

/** Without a menu, the page is hidden but stays mounted, because it holds the customer's choices. */
const WithMenu = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<MissingMenu />}>
    <Suspendable isSuspended={!useAppSelector(select.menu.hasProducts)}>{children}</Suspendable>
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
