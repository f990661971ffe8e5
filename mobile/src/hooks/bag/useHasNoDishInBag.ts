import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True when the bag is as good as empty: it holds only condiments and lines marked for removal. */
export function useHasNoDishInBag(): boolean {
  return useAppSelector((state) => {
    const marked = select.bag.itemIdsToRemove(state);
    return select.bag.itemsWithoutCondiments(state).every(({ lineItemId }) => !!marked?.includes(lineItemId));
  });
}
