import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** Whether the chosen store is open and hands orders over right now. */
export const useStoreOpenStatus = (): boolean => useTimeDependentSelector(select.checkout.isStoreOpenNow);
