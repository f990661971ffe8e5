import { isAnyOf } from '@reduxjs/toolkit';
import { coreSelect } from '../../select/coreSelect';
import { resetDeliveryAddress, setDeliveryAddress } from '../actions/userData';
import { changeOrderPlace } from '../changeOrderPlace';
import type { ListenerRegistrar } from '../ListenerRegistrar';

/** Selects a validated delivery address, and the restaurant that delivers there. */
export const addValidateDeliveryLocationDetailsListener: ListenerRegistrar = (
  startListening,
  _config,
  _slices,
  queryApi,
) =>
  startListening({
    matcher: queryApi.endpoints.validateDeliveryLocationDetails.matchFulfilled,
    effect({ payload: { deliveryLocation, validationResult } }, { dispatch, getState }) {
      if (!deliveryLocation?.isInDeliveryZone) return;
      const deliveringStoreId = deliveryLocation.storePickUpLocation?.id;
      const store = coreSelect.store.list(getState()).find(({ storeId }) => storeId === deliveringStoreId);
      if (store) dispatch(changeOrderPlace({ store, deliveryAddress: validationResult }));
    },
  });

/** Clears the instructions for the driver, unless only the apartment differs from the last delivery address. */
export const addClearDropOffListener: ListenerRegistrar = (startListening, _config, { bag, checkout }) =>
  startListening({
    actionCreator: setDeliveryAddress,
    effect(_action, { dispatch, getState, getOriginalState }) {
      const { lastDeliverySearchText } = coreSelect.user;
      if (lastDeliverySearchText(getState()) === lastDeliverySearchText(getOriginalState())) return;
      dispatch(bag.actions.checkoutInputChange({ name: 'instructions', value: '' }));
      dispatch(checkout.actions.setSelectedOptionForDelivery(''));
    },
  });

/** A pickup's tip is for the staff, and a delivery's tip for the driver. So clear the tip if the order type changes. */
export const addClearTipListener: ListenerRegistrar = (startListening, _config, { checkout }) =>
  startListening({
    matcher: isAnyOf(setDeliveryAddress, resetDeliveryAddress),
    effect(_action, { dispatch, getState, getOriginalState }) {
      const { orderOption } = coreSelect.user;
      if (orderOption(getState()) !== orderOption(getOriginalState())) dispatch(checkout.actions.clearTips());
    },
  });
