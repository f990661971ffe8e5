import { coreSelect } from '../../select/coreSelect';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import { startOrderAt } from '../startOrderAt';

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
      const deliveringStoreId = String(deliveryLocation.storePickUpLocation?.id);
      const store = coreSelect.store.list(getState()).find(({ storeId }) => storeId === deliveringStoreId);
      if (store) dispatch(startOrderAt({ store, deliveryAddress: validationResult }));
    },
  });
