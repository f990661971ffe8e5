import { select } from '../../store/select/select';
import { useTimeDependentSelector } from '../time/useTimeDependentValue';

/** True if the chosen store is open now for the customer's order type (pickup or delivery). */
export const useStoreOpenStatus = (): boolean => useTimeDependentSelector(select.checkout.isStoreOpenNow);
