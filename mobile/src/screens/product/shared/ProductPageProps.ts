import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/**
 * The props of a product page. They contain only the route's parameters, because each page has two routes: one in a
 * tab, and one that opens as a modal.
 */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
