import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isAvailableWithNeededItems } from '../../utils/product/availability';

/** Whether a choice is there with all that it needs, such as a sauce with a heat to choose. If not, it can only be taken off. */
export const useIsFullyAvailable = (id: string) =>
  useAppSelector((state) => {
    const products = select.menu.products(state);
    return isAvailableWithNeededItems(products[id], products);
  });
