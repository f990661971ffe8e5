import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** True if the chosen store is open and hands over orders now. */
export const useStoreOpenStatus = (): boolean => useTimeDependentSelector(select.checkout.isStoreOpenNow);
