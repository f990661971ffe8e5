import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isAvailableWithNeededItems } from '../../utils/product/availability';

/** Also checks the ingredients that can't be removed, and whether enough required choices are left. */
export const useIsFullyAvailable = (id: string) =>
  useAppSelector((state) => {
    const products = select.menu.products(state);
    return isAvailableWithNeededItems(products[id], products);
  });
