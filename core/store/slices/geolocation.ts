import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { EGeolocationOnMapEvent } from '../../domain/enums/places';
import type { Coordinates } from '../../domain/records/places';
import { isOutOfDeliveryZone, isUnknownPlace } from '../../rules/errors/failureReasons';
import {
  getUserCurrentGeolocationForMap_CANCEL,
  getUserCurrentGeolocationForMap_FAILURE,
  getUserCurrentGeolocationForMap_REQUEST,
  getUserCurrentGeolocationForMap_SUCCESS,
  resetDeliveryLocationRangeCheck,
  setSearchValue,
  updateUserCurrentGeolocation_FAILURE,
  updateUserCurrentGeolocation_SUCCESS,
} from '../actions/geolocation';
import { matchFailed } from '../matchFailed';
import { type GeolocationState, geolocationInitialState } from '../state/geolocation';

function moveMap(state: GeolocationState, { latitude, longitude }: Coordinates, event: EGeolocationOnMapEvent) {
  state.geolocationOnMap = { latitude, longitude };
  state.geolocationOnMapMeta = { event };
}

export const createGeolocationSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'geolocation',
    initialState: geolocationInitialState,
    reducers: {
      setUserSearchGeocodedLocationForMap(state, { payload }: PayloadAction<Coordinates>) {
        moveMap(state, payload, EGeolocationOnMapEvent.ADDRESS_FIELD);
        state.positionRequestId = undefined;
      },
      resetGeolocationOnMapMeta(state) {
        state.geolocationOnMapMeta.event = EGeolocationOnMapEvent.INITIAL;
      },
      clearSuggestedLocation(state) {
        state.locationPredictions = [];
        state.isPlaceSearchEmpty = false;
      },
      clearCurrentDeliveryLocationDetails(state) {
        state.currentDeliveryLocationDetails = {};
      },
      clearSearchValue(state) {
        state.searchValue = '';
        state.isStoreSearchEmpty = false;
        state.hasStoreSearchFailed = false;
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(updateUserCurrentGeolocation_SUCCESS, (state, { payload: { latitude, longitude } }) => {
          state.userCurrentGeolocation = { latitude, longitude };
        })
        .addCase(updateUserCurrentGeolocation_FAILURE, (state) => {
          state.userCurrentGeolocation = geolocationInitialState.userCurrentGeolocation;
        })
        .addCase(getUserCurrentGeolocationForMap_REQUEST, (state, { payload }) => {
          state.positionRequestId = payload;
        })
        .addCase(getUserCurrentGeolocationForMap_SUCCESS, (state, { payload }) => {
          moveMap(state, payload, EGeolocationOnMapEvent.MY_LOCATION);
        })
        .addCase(setSearchValue, (state, { payload }) => {
          state.searchValue = payload.searchValue;
        })
        .addCase(resetDeliveryLocationRangeCheck, (state) => {
          state.isCurrentDeliveryLocationOutOfRange = false;
        })
        .addMatcher(
          isAnyOf(
            getUserCurrentGeolocationForMap_SUCCESS,
            getUserCurrentGeolocationForMap_FAILURE,
            getUserCurrentGeolocationForMap_CANCEL,
            endpoints.validateDeliveryLocationDetails.matchPending,
          ),
          (state) => {
            state.positionRequestId = undefined;
          },
        )
        .addMatcher(endpoints.getSearchedPlaceSuggestions.matchFulfilled, (state, { payload }) => {
          state.locationPredictions = payload.predictions ?? [];
          state.isPlaceSearchEmpty = state.locationPredictions.length === 0;
        })
        .addMatcher(matchFailed(endpoints.getSearchedPlaceSuggestions), (state) => {
          state.locationPredictions = [];
          state.isPlaceSearchEmpty = false;
        })
        .addMatcher(endpoints.getStoreList.matchFulfilled, (state, { payload }) => {
          state.isStoreSearchEmpty = payload.locations.length === 0;
          state.hasStoreSearchFailed = false;
        })
        .addMatcher(matchFailed(endpoints.getStoreList), (state) => {
          state.hasStoreSearchFailed = true;
        })
        .addMatcher(endpoints.getPlaceLocation.matchFulfilled, (state, { payload }) => {
          state.isStoreSearchEmpty = payload.storeData.length === 0;
          state.hasStoreSearchFailed = false;
          if (!state.isStoreSearchEmpty) moveMap(state, payload.geolocation, EGeolocationOnMapEvent.ADDRESS_FIELD);
        })
        .addMatcher(matchFailed(endpoints.getPlaceLocation), (state, { payload }) => {
          state.isStoreSearchEmpty = isUnknownPlace(payload);
          state.hasStoreSearchFailed = !state.isStoreSearchEmpty;
        })
        .addMatcher(endpoints.getPlaceLocationDetails.matchFulfilled, (state, { payload }) => {
          state.currentDeliveryLocationDetails = payload;
        })
        // Other errors, such as a lost connection, don't prove that no restaurant delivers to the address.
        .addMatcher(matchFailed(endpoints.getPlaceLocationDetails), (state, { payload }) => {
          state.isCurrentDeliveryLocationOutOfRange = isOutOfDeliveryZone(payload);
        }),
  });
