import { FIXED_PRODUCT_GROUP_NAMES } from '../../domain/enums/menu';
import type { MenuProduct, MenuProducts } from '../../domain/records/menu';

export const isProductACondiment = (product?: Pick<MenuProduct, 'productKind'>): boolean =>
  product?.productKind?.toLowerCase() === FIXED_PRODUCT_GROUP_NAMES.CONDIMENTS;

export const isItemACondiment = (line: { productId: string }, products?: MenuProducts): boolean =>
  isProductACondiment(products?.[line.productId]);
