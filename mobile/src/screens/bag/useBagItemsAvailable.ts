import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * True if the bag contains any lines, even sold-out ones. Removed lines that the customer can still restore don't
 * count.
 */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
