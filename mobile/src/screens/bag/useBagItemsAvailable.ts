import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns true if the bag contains any items, even sold-out ones. Ignores removed items that the customer can still
 * restore.
 */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
