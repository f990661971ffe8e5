import { EMenuTabScreens } from '../../config/navigation/routes';

/** The route of a product's page in the menu, home and bag stacks. */
export const productRouteOf = (product: { hasChildItems?: boolean }) =>
  product.hasChildItems ? EMenuTabScreens.COMBO_PRODUCT_DETAILS : EMenuTabScreens.SINGLE_PRODUCT_DETAILS;
