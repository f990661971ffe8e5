import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** True if the chosen store is open now, for pickup or for delivery, whichever the customer has chosen. */
export const useStoreOpenStatus = (): boolean => useTimeDependentSelector(select.checkout.isStoreOpenNow);
