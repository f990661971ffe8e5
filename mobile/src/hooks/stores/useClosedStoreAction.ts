import { changeOrderPlace } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { t } from '../../locales/t';
import { useAppDispatch } from '../../store/hooks';
import type { ClosedReason } from '../../utils/stores/closedReasonText';
import { openStoreList } from '../../utils/stores/openLocations';

type Way = { text: string; onPress: () => void };

/** What the customer can do where the chosen restaurant doesn't take the order: pick it up, or choose another one. */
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
