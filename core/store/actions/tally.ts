import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/**
 * Dispatched before each request for the order's price (tally). A listener then updates the prices in the bag, because
 * the request contains them.
 */
export const prepareForTallyRequest = createAction('tally/prepare');

/**
 * Stores the order data for which a price (tally) was requested. If the order no longer matches this data, checkout
 * requests a new price.
 */
export const priceRequested = createAction<TallyRequest>('tally/sent');
