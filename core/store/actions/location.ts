import { createAction } from '@reduxjs/toolkit';

/**
 * Dispatched after the customer has picked another restaurant in checkout. Doesn't select it: see `changeOrderPlace`.
 */
export const changeLocation = createAction('location/changeLocation');
export const changeLocation_REQUEST = createAction('location/changeLocation_REQUEST');
export const changeLocation_SUCCESS = createAction('location/changeLocation_SUCCESS');
export const changeLocation_FAILURE = createAction<unknown>('location/changeLocation_FAILURE');
export const clearChangeLocationError = createAction('location/changeLocation_CLEAR_ERROR');
