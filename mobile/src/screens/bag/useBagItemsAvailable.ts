import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag holds a line that isn't marked for removal. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
