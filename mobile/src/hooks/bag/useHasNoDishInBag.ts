import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag contains nothing to order except condiments. Lines that are marked for removal don't count. */
export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
