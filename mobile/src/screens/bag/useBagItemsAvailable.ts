import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns whether the bag still has something in it. Lines that the customer has just removed don't count, although
 * they can be restored. This doesn't tell whether the dishes are in stock.
 */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
