import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns true if the bag contains items, even if they are sold out. Removed items don't count, although the customer
 * can still restore them.
 */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
