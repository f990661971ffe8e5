import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isAvailableWithNeededItems } from '../../utils/product/availability';

/**
 * False if a modifier, such as a side salad, is unavailable. Also false if an ingredient that can't be removed from it
 * is unavailable.
 */
export const useIsFullyAvailable = (id: string) =>
  useAppSelector((state) => {
    const products = select.menu.products(state);
    return isAvailableWithNeededItems(products[id], products);
  });
