import type { ProductDetailsParams } from '../../../config/navigation/params/product';

/** A page stands behind two routes: one adds a line, and one edits a line as a modal. */
export type ProductPageProps = { route: { params: ProductDetailsParams } };
