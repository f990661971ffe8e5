import { NONE_STRING } from '../../config/constants/menu';
import { useProductSize, useRelatedProducts } from '../product/productSizes';
import { useBogoLabel } from '../product/useBogoLabel';

export function useBagItemSize(productId?: string) {
  const size = useProductSize(productId);
  // Empty if the product has only one size. Then the size isn't shown.
  const sizes = useRelatedProducts(productId);
  const { pdp } = useBogoLabel({ productId });

  return {
    productSizeBogoAware: pdp ? `${size} ${pdp}` : size,
    shouldShowProductSize: !!size && size.toLowerCase() !== NONE_STRING && sizes.length > 0,
  };
}
