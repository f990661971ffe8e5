import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

export const useHasNoDishInBag = (): boolean => useAppSelector(select.bag.hasNoDish);
