import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Whether the bag still holds a line that is not marked for removal. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
