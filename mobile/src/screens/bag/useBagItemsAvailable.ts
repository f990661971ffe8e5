import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag isn't empty. Sold-out items count, but not removed items that customers can still restore. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
