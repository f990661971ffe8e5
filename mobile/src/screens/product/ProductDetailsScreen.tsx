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

// Wrap each page in a function, so that other brands' pages aren't loaded. Metro loads a file when it is first used
// (`inlineRequires`).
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

/** Hides the page while no menu is loaded. The page stays mounted, because it holds the customer's choices. */
const WithMenu = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<MissingMenu />}>
    <Suspendable isSuspended={!useAppSelector(select.menu.hasProducts)}>{children}</Suspendable>
  </Suspense>
);

/** The page of a product that isn't a combo. Each brand has its own version. */
export const SingleProductDetailsScreen = (props: ProductPageProps) => (
  <WithMenu>
    <SinglePage {...props} />
  </WithMenu>
);

/** The page of a combo, such as a burger with fries and a drink. Each brand has its own version. */
export const ComboProductDetailsScreen = (props: ProductPageProps) => (
  <WithMenu>
    <ComboPage {...props} />
  </WithMenu>
);
