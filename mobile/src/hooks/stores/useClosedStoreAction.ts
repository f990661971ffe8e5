import { changeOrderPlace } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { useAppDispatch } from '../../store/hooks';
import type { ClosedReason } from '../../utils/stores/closedReasonText';
import { openStoreList } from '../../utils/stores/openLocations';

type Way = { text: string; onPress: () => void };

/** For a button that opens the store list or switches to pickup, because the store doesn't take the order. */
export function useClosedStoreAction(reason: ClosedReason | undefined, another?: Partial<Way>): Way {
  const dispatch = useAppDispatch();
  if (reason !== 'noDelivery') {
    // `another` can change the text or press handler of the "choose another store" button.
    return { text: t('closedRestaurant.chooseAnother'), onPress: () => openStoreList(), ...another };
  }
  function pickUp() {
    dispatch(changeOrderPlace({}));
    showToast(t('locations.nowForPickup'));
  }
  return { text: t('closedRestaurant.pickUp'), onPress: pickUp };
}
