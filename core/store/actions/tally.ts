import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/**
 * Updates the dishes' prices in the bag, and can reset payment data, such as applied gift cards. Dispatched before each
 * price request (tally), because the back end can reject outdated prices.
 */
export const prepareForTallyRequest = createAction('tally/prepare');

/**
 * Stores the order data for which a price (tally) was requested. If the order no longer matches this data, checkout
 * requests a new price.
 */
export const priceRequested = createAction<TallyRequest>('tally/sent');
