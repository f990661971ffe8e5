import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isAvailableWithNeededItems } from '../../utils/product/availability';

/** True if a modifier and everything that it needs are available. For example, a side salad needs a dressing. */
export const useIsFullyAvailable = (id: string) =>
  useAppSelector((state) => {
    const products = select.menu.products(state);
    return isAvailableWithNeededItems(products[id], products);
  });
