import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/** `navigation` is missing, because each page has two routes with different `navigation` types. */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
