import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isAvailableWithNeededItems } from '../../utils/product/availability';

/** True if a modifier is available with everything that it needs, such as a sauce with its heat levels. */
export const useIsFullyAvailable = (id: string) =>
  useAppSelector((state) => {
    const products = select.menu.products(state);
    return isAvailableWithNeededItems(products[id], products);
  });
