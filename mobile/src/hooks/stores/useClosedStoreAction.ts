import { changeOrderPlace } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { useAppDispatch } from '../../store/hooks';
import type { ClosedReason } from '../../utils/stores/closedReasonText';
import { openStoreList } from '../../utils/stores/openLocations';

type Way = { text: string; onPress: () => void };

/**
 * Returns the text and the press handler of a button for a restaurant that doesn't take the order. The customer can
 * choose another restaurant or, if only delivery isn't possible, pick the order up. `another` replaces the text or the
 * handler for choosing another restaurant.
 */
export function useClosedStoreAction(reason: ClosedReason | undefined, another?: Partial<Way>): Way {
  const dispatch = useAppDispatch();
  if (reason !== 'noDelivery') {
    return { text: t('closedRestaurant.chooseAnother'), onPress: () => openStoreList(), ...another };
  }
  function pickUp() {
    dispatch(changeOrderPlace({}));
    showToast(t('locations.nowForPickup'));
  }
  return { text: t('closedRestaurant.pickUp'), onPress: pickUp };
}
