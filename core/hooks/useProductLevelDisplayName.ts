import { isProductACondiment } from '../rules/bag/condiments';
import { coreSelect } from '../select/coreSelect';
import { useCoreSelector } from './storeHooks';

/** Returns the title of a product's page: the name without the size. */
export function useProductLevelDisplayName(productId: string): string {
  const product = useCoreSelector(coreSelect.product.byId(productId));
  return (isProductACondiment(product) ? product.displayName : product.parentName || product.displayName) ?? '';
}
