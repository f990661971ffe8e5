import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag contains any items, even sold-out ones. Here, "available" only means "in the bag". */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
