import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * True if the bag contains no dish to order. For example, condiments and lines that are marked for removal don't count.
 */
export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
