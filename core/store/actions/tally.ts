import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/** Updates the bag's prices before each price request. Can also reset payment data, such as applied gift cards. */
export const prepareForTallyRequest = createAction('tally/prepare');

/** If the order no longer matches this data, checkout requests a new price. */
export const priceRequested = createAction('tally/sent', (order: TallyRequest) => ({
  payload: order,
  meta: { requestedAt: Date.now() },
}));
