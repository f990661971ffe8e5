import { isAnyOf } from '@reduxjs/toolkit';
import { coreSelect } from '../../select/coreSelect';
import { resetDeliveryAddress, setDeliveryAddress } from '../actions/userData';
import { changeOrderPlace } from '../changeOrderPlace';
import type { ListenerRegistrar } from '../ListenerRegistrar';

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

/** What the driver is asked to do belongs to one address. It stays when only the apartment changes. */
export const addDropOffListener: ListenerRegistrar = (startListening, _config, { bag, checkout }) =>
  startListening({
    actionCreator: setDeliveryAddress,
    effect(_action, { dispatch, getState, getOriginalState }) {
      const { deliverySearchText } = coreSelect.user;
      if (deliverySearchText(getState()) === deliverySearchText(getOriginalState())) return;
      // `updateCustomerInfo` would count as a look at checkout.
      dispatch(bag.actions.checkoutInputChange({ name: 'instructions', value: '' }));
      dispatch(checkout.actions.setSelectedOptionForDelivery(''));
    },
  });

/** The driver doesn't get what was meant for the kitchen, nor the other way round. */
export const addTipReceiverListener: ListenerRegistrar = (startListening, _config, { checkout }) =>
  startListening({
    matcher: isAnyOf(setDeliveryAddress, resetDeliveryAddress),
    effect(_action, { dispatch, getState, getOriginalState }) {
      const { orderOption } = coreSelect.user;
      if (orderOption(getState()) !== orderOption(getOriginalState())) dispatch(checkout.actions.clearTips());
    },
  });
