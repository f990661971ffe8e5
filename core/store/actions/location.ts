import { createAction } from '@reduxjs/toolkit';

/**
 * Dispatched after the customer has changed the restaurant in checkout. This action doesn't select the restaurant:
 * `changeOrderPlace` does.
 */
export const changeLocation = createAction('location/changeLocation');
// At present, nothing dispatches the following four actions.
export const changeLocation_REQUEST = createAction('location/changeLocation_REQUEST');
export const changeLocation_SUCCESS = createAction('location/changeLocation_SUCCESS');
export const changeLocation_FAILURE = createAction<unknown>('location/changeLocation_FAILURE');
export const clearChangeLocationError = createAction('location/changeLocation_CLEAR_ERROR');
