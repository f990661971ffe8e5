import { createAction } from '@reduxjs/toolkit';

/**
 * Logs an error if the bag is empty after the customer has chosen another restaurant in checkout. Doesn't change the
 * restaurant: for this, use `changeOrderPlace`.
 */
export const changeLocation = createAction('location/changeLocation');

// Don't delete the next four actions. The app doesn't use them, but they are a part of the core's public API.

/** Tells the `loading` slice that a change to another restaurant has started. Doesn't start this change itself. */
export const changeLocation_REQUEST = createAction('location/changeLocation_REQUEST');
export const changeLocation_SUCCESS = createAction('location/changeLocation_SUCCESS');
export const changeLocation_FAILURE = createAction<unknown>('location/changeLocation_FAILURE');
export const clearChangeLocationError = createAction('location/changeLocation_CLEAR_ERROR');
