import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag contains lines that aren't marked for removal. Despite the name, sold-out lines count, too. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
