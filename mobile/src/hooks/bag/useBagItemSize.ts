import { NONE_STRING } from '../../config/constants/menu';
import { useProductSize, useRelatedProducts } from '../product/productSizes';
import { useBogoLabel } from '../product/useBogoLabel';

/** The size on a bag line; worth showing only for a product that comes in other sizes. */
export function useBagItemSize(productId?: string) {
  const size = useProductSize(productId);
  const sizes = useRelatedProducts(productId);
  const { pdp } = useBogoLabel({ productId });

  return {
    productSizeBogoAware: pdp ? `${size} ${pdp}` : size,
    shouldShowProductSize: !!size && size.toLowerCase() !== NONE_STRING && sizes.length > 0,
  };
}
