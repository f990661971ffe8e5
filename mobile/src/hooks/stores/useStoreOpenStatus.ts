import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** True if the chosen store's hours allow an ASAP order now. */
export const useStoreOpenStatus = (): boolean => useTimeDependentSelector(select.checkout.isStoreOpenNow);
