import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { isPickupAvailable, isStoreOpen } from '../../utils/hours/isStoreOpen';
import { useAsTimePasses } from '../time/useAsTimePasses';

/** Whether the chosen store is open and hands orders over right now. */
export function useStoreOpenStatus(): boolean {
  const store = useAppSelector(select.user.store);
  return useAsTimePasses(() => !!store && isPickupAvailable(store) && isStoreOpen(store));
}
