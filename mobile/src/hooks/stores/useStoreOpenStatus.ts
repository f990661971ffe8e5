import { select } from '../../store/select/select';
import { useSelectorAsTimePasses } from '../time/useAsTimePasses';

/** Whether the chosen store is open and hands orders over right now. */
export const useStoreOpenStatus = (): boolean => useSelectorAsTimePasses(select.checkout.isStoreOpenNow);
