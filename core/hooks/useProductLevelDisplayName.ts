import { isProductACondiment } from '../rules/bag/condiments';
import { coreSelect } from '../select/coreSelect';
import { useCoreSelector } from './storeHooks';

/** The title of a product's page: the name that its sizes share. */
export function useProductLevelDisplayName(productId: string): string {
  const product = useCoreSelector(coreSelect.product.byId(productId));
  return (isProductACondiment(product) ? product.displayName : product.parentName || product.displayName) ?? '';
}
