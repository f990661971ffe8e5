import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Despite the name, sold-out lines count, too. Only lines that are marked for removal don't count. */
export function useBagItemsAvailable(): boolean {
  return useAppSelector((state) => select.bag.validBagItems(state).length > 0);
}
