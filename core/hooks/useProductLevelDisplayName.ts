import { isProductACondiment } from '../rules/bag/condiments';
import { coreSelect } from '../select/coreSelect';
import { useCoreSelector } from './storeHooks';

/** Returns the name without the size: "Tea" for "Large Tea". A condiment keeps its full name. */
export function useProductLevelDisplayName(productId: string): string {
  const product = useCoreSelector(coreSelect.product.byId(productId));
  return (isProductACondiment(product) ? product.displayName : product.parentName || product.displayName) ?? '';
}
