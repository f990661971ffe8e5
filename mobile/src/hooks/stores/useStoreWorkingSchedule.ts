import { coreSelect, useCoreSelector } from '@corvane/core';
import { useBrandFlag } from '../../config/Flag';
import { SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC } from '../../config/features/hours';
import { t } from '../../locales/t';
import { storeWorkingScheduleHelperNobix } from '../../utils/hours/orderAheadStatusLine';
import { storeWorkingScheduleHelper } from '../../utils/hours/simpleStatusLine';
import type { StoreStatusLine } from '../../utils/hours/statusLine';
import type { MaybeStore } from '../../utils/hours/zonedTime';
import { useCurrentMinute } from '../time/useTimeDependentValue';

type Options = {
  store?: MaybeStore;
  /** Used if `store` is missing. The restaurant must be in `storeData.storeList`, or its status can be wrong. */
  storeId?: string;
  isStoreDetailsScreen?: boolean;
};

/** Despite the name, returns the current opening status, such as "Closing Soon". */
export function useStoreWorkingSchedule({ store: given, storeId, isStoreDetailsScreen }: Options): StoreStatusLine {
  const isSimple = useBrandFlag(SHOULD_USE_SIMPLE_STORE_WORKING_SCHEDULE_LOGIC);
  const store = useCoreSelector((state) => given ?? coreSelect.store.byId(storeId)(state));

  const now = useCurrentMinute();

  return isSimple
    ? storeWorkingScheduleHelper(store, t, now)
    : storeWorkingScheduleHelperNobix({ store, t, isStoreDetailsScreen, now });
}
