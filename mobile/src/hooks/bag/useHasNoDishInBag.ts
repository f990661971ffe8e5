import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Condiments and lines that are marked for removal don't count. */
export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
