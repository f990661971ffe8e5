import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { GeolocationService } from '../api/places/GeolocationService';
import type { Coordinates } from '../domain/records/places';
import { apptentiveCustomerGeolocation } from '../feedback/personData';
import {
  getUserCurrentGeolocationForMap_CANCEL,
  getUserCurrentGeolocationForMap_FAILURE,
  getUserCurrentGeolocationForMap_REQUEST,
  getUserCurrentGeolocationForMap_SUCCESS,
  updateUserCurrentGeolocation_FAILURE,
  updateUserCurrentGeolocation_SUCCESS,
} from './actions/geolocation';
import type { RootState } from './RootState';

type Dispatch = ThunkDispatch<RootState, unknown, UnknownAction>;

/** Resolves with `undefined` if the customer hasn't allowed this, or if the position isn't found in time. */
export const updateUserCurrentGeolocation =
  () =>
  async (dispatch: Dispatch): Promise<Coordinates | undefined> => {
    try {
      const { latitude, longitude } = await GeolocationService.getCurrentPosition();
      const position = { latitude, longitude };
      dispatch(updateUserCurrentGeolocation_SUCCESS(position));
      void apptentiveCustomerGeolocation(JSON.stringify(position));
      return position;
    } catch {
      dispatch(updateUserCurrentGeolocation_FAILURE());
      return undefined;
    }
  };

export const getUserCurrentGeolocationForMap =
  (isAllowed: () => Promise<boolean> = async () => true) =>
  async (
    dispatch: Dispatch,
    getState: () => RootState,
  ): Promise<{ position?: Coordinates; isStillWanted: boolean }> => {
    const { payload: request } = dispatch(getUserCurrentGeolocationForMap_REQUEST());
    const isLatest = () => getState().geolocation.positionRequestId === request;
    if (!(await isAllowed())) {
      if (isLatest()) dispatch(getUserCurrentGeolocationForMap_CANCEL());
      return { isStillWanted: false };
    }

    const position = await dispatch(updateUserCurrentGeolocation());
    if (!isLatest()) return { isStillWanted: false };
    dispatch(position ? getUserCurrentGeolocationForMap_SUCCESS(position) : getUserCurrentGeolocationForMap_FAILURE());
    return { position, isStillWanted: true };
  };
