import { NONE_STRING } from '../../config/constants/menu';
import { useProductSize, useRelatedProducts } from '../product/productSizes';
import { useBogoLabel } from '../product/useBogoLabel';

/** Returns the size for a line of the bag, and whether to show it. Only products with several sizes show theirs. */
export function useBagItemSize(productId?: string) {
  const size = useProductSize(productId);
  const sizes = useRelatedProducts(productId);
  const { pdp } = useBogoLabel({ productId });

  return {
    productSizeBogoAware: pdp ? `${size} ${pdp}` : size,
    shouldShowProductSize: !!size && size.toLowerCase() !== NONE_STRING && sizes.length > 0,
  };
}
