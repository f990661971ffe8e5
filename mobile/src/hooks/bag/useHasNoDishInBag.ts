import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if the bag is empty or contains only condiments, which can't be ordered alone. */
export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
