import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag has a line that the customer hasn't removed. Despite the name, sold-out lines count, too. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
