import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/**
 * The props of a product page. They don't contain `navigation`, because its type depends on the route, and each page
 * has two routes: one in a tab, and one that opens as a modal.
 */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
