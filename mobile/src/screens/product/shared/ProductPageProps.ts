import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/**
 * Only the route's parameters, because each page is used for two routes: one in a tab, and one that opens as a modal.
 */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
