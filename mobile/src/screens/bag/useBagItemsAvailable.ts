import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * True if the bag has any lines, even sold-out ones. "Available" only excludes removed lines that the customer can
 * still restore.
 */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
