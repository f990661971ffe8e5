import { GeolocationService } from '../../api/places/GeolocationService';
import type { Coordinates } from '../../domain/records/places';
import { apptentiveCustomerGeolocation } from '../../feedback/personData';
import { coreSelect } from '../../select/coreSelect';
import {
  getUserCurrentGeolocationForMap,
  updateUserCurrentGeolocation,
  updateUserCurrentGeolocation_SUCCESS,
} from '../actions/geolocation';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import { startOrderAt } from '../startOrderAt';

/** Nothing when the position is refused, unknown or late. */
const findPosition = (): Promise<Coordinates | undefined> =>
  GeolocationService.getCurrentPosition().then(
    ({ latitude, longitude }) => ({ latitude, longitude }),
    () => undefined,
  );

export const addGetUserCurrentGeolocationForMapListener: ListenerRegistrar = (startListening, _config, slices) => {
  const { getUserCurrentGeolocationForMap_SUCCESS, getUserCurrentGeolocationForMap_FAILURE } =
    slices.geolocation.actions;
  startListening({
    actionCreator: getUserCurrentGeolocationForMap,
    async effect(_action, { dispatch }) {
      const position = await findPosition();
      dispatch(
        position ? getUserCurrentGeolocationForMap_SUCCESS(position) : getUserCurrentGeolocationForMap_FAILURE(),
      );
    },
  });
};

export const addUpdateUserCurrentGeolocationListener: ListenerRegistrar = (startListening, _config, slices) => {
  const { updateUserCurrentGeolocation_FAILURE } = slices.geolocation.actions;
  startListening({
    actionCreator: updateUserCurrentGeolocation,
    async effect(_action, { dispatch }) {
      const position = await findPosition();
      if (position) await apptentiveCustomerGeolocation(JSON.stringify(position));
      dispatch(position ? updateUserCurrentGeolocation_SUCCESS(position) : updateUserCurrentGeolocation_FAILURE());
    },
  });
};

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
