import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * True if the bag has nothing that can be ordered: it is empty, or contains only condiments and lines that are marked
 * for removal.
 */
export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
