import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/**
 * Dispatched before each request for the order's price (tally). A listener then updates the prices in the bag, because
 * the request contains them.
 */
export const prepareForTallyRequest = createAction('tally/prepare');

/**
 * Dispatched by the latest request for a price (tally). The payload contains everything on which the price depends (see
 * `getPriceInputs`).
 */
export const priceRequested = createAction<TallyRequest>('tally/sent');
