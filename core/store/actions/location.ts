import { createAction } from '@reduxjs/toolkit';

/** Doesn't change the restaurant (see `changeOrderPlace`). Only logs an error if the change has emptied the bag. */
export const changeLocation = createAction('location/changeLocation');

// The next four actions are unused.

export const changeLocation_REQUEST = createAction('location/changeLocation_REQUEST');
export const changeLocation_SUCCESS = createAction('location/changeLocation_SUCCESS');
export const changeLocation_FAILURE = createAction<unknown>('location/changeLocation_FAILURE');
export const clearChangeLocationError = createAction('location/changeLocation_CLEAR_ERROR');
