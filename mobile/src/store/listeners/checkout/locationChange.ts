import { type ListenerRegistrar, matchFailed, type RootState } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

export const changeTextKey = (state: RootState) =>
  select.user.isDelivery(state) ? 'locations.deliveryLocationChanged' : 'locations.pickupLocationChanged';

/** Tells of another restaurant once its menu is there. */
export const addLocationChangeListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: (action, state, before) =>
      select.user.storeId(state) !== select.user.storeId(before) && !isFirstRestore(action, state, before),
    async effect(_action, { getState, take }) {
      // For a delivery, the answer about its address has its own toast.
      if (!select.user.storeId(getState()) || select.user.isDelivery(getState())) return;
      await take(isAnyOf(endpoints.getMenuData.matchFulfilled, matchFailed(endpoints.getMenuData)));
      showToast(t('locations.pickupLocationChanged'));
    },
  });
