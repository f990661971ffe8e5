import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/**
 * The props of a product page. `navigation` is missing, because each page has two routes with different `navigation`
 * types.
 */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
