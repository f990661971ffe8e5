/*
 * Builds the slice that holds the customer's own position, the point on the map and the results of
 * a place search. Actions and matched API results write to the same fields, so the latest one
 * wins. Positions pass through `setOwnPosition` and `moveMap`, and each move of the map also
 * records the event that caused it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import { EGeolocationOnMapEvent } from '../../domain/enums/places';
import type { Coordinates } from '../../domain/records/places';
import { isOutOfDeliveryZone } from '../../rules/errors/isOutOfDeliveryZone';
import {
  resetDeliveryLocationRangeCheck,
  setSearchValue,
  updateUserCurrentGeolocation_SUCCESS,
} from '../actions/geolocation';
import { matchFailed } from '../matchFailed';
import { type GeolocationState, geolocationInitialState } from '../state/geolocation';

/**
 * Copies just the two coordinates, so that nothing else in a payload gets into the state.
 */
function moveMap(state: GeolocationState, { latitude, longitude }: Coordinates, event: EGeolocationOnMapEvent) {
  state.geolocationOnMap = { latitude, longitude };
  state.geolocationOnMapMeta = { event };
}

function setOwnPosition(state: GeolocationState, { latitude, longitude }: Coordinates) {
  state.userCurrentGeolocation = { latitude, longitude };
}

/**
 * Serves directly as the reducer of both failure actions. An old position is not kept, because the
 * initial value replaces it.
 */
function forgetOwnPosition(state: GeolocationState) {
  state.userCurrentGeolocation = geolocationInitialState.userCurrentGeolocation;
}

export const createGeolocationSlice = ({ endpoints }: CoreApi) =>
  createSlice({
    name: 'geolocation',
    initialState: geolocationInitialState,
    reducers: {
      // Also moves the map, unlike `updateUserCurrentGeolocation_SUCCESS`, which leaves the map
      // where the customer put it.
      getUserCurrentGeolocationForMap_SUCCESS(state, { payload }: PayloadAction<Coordinates>) {
        setOwnPosition(state, payload);
        moveMap(state, payload, EGeolocationOnMapEvent.MY_LOCATION);
      },
      getUserCurrentGeolocationForMap_FAILURE: forgetOwnPosition,
      updateUserCurrentGeolocation_FAILURE: forgetOwnPosition,
      setUserSearchGeocodedLocationForMap(state, { payload }: PayloadAction<Coordinates>) {
        moveMap(state, payload, EGeolocationOnMapEvent.ADDRESS_FIELD);
      },
      // Resets the event alone. The map keeps its coordinates.
      resetGeolocationOnMapMeta(state) {
        state.geolocationOnMapMeta.event = EGeolocationOnMapEvent.INITIAL;
      },
      // An empty list has two meanings, and `hasFoundNoPredictions` tells them apart: false after
      // this reset, true after a search without results.
      clearSuggestedLocation(state) {
        state.locationPredictions = [];
        state.hasFoundNoPredictions = false;
      },
      clearCurrentDeliveryLocationDetails(state) {
        state.currentDeliveryLocationDetails = {};
      },
      clearSearchValue(state) {
        state.searchValue = '';
      },
    },
    extraReducers: (builder) =>
      builder
        .addCase(updateUserCurrentGeolocation_SUCCESS, (state, { payload }) => setOwnPosition(state, payload))
        .addCase(setSearchValue, (state, { payload }) => {
          state.searchValue = payload.searchValue;
        })
        .addCase(resetDeliveryLocationRangeCheck, (state) => {
          state.isCurrentDeliveryLocationOutOfRange = false;
        })
        .addMatcher(endpoints.getSearchedPlaceSuggestions.matchFulfilled, (state, { payload }) => {
          // A response may lack `predictions`, which counts as an empty list. The next line reads
          // the list just stored, so this order matters.
          state.locationPredictions = payload.predictions ?? [];
          state.hasFoundNoPredictions = state.locationPredictions.length === 0;
        })
        .addMatcher(matchFailed(endpoints.getSearchedPlaceSuggestions), (state) => {
          // A failed search looks like one that found nothing, and the suggestions of an earlier
          // search disappear.
          state.locationPredictions = [];
          state.hasFoundNoPredictions = true;
        })
        .addMatcher(endpoints.getPlaceLocation.matchFulfilled, (state, { payload }) => {
          // A place without store data doesn't move the map.
          if (payload.storeData.length > 0) moveMap(state, payload.geolocation, EGeolocationOnMapEvent.ADDRESS_FIELD);
        })
        .addMatcher(endpoints.getPlaceLocationDetails.matchFulfilled, (state, { payload }) => {
          // Leaves the range flag as it is. In this slice, `resetDeliveryLocationRangeCheck` or
          // the next failed call changes it.
          state.currentDeliveryLocationDetails = payload;
        })
        // A call that got no answer says nothing about the place, so the customer can try it again.
        .addMatcher(matchFailed(endpoints.getPlaceLocationDetails), (state, { payload }) => {
          state.isCurrentDeliveryLocationOutOfRange = isOutOfDeliveryZone(payload);
        }),
  });
