import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/**
 * Dispatched before each request for the order's price (tally). A listener then updates the prices in the bag, because
 * the request contains them.
 */
export const prepareForTallyRequest = createAction('tally/prepare');

/** Dispatched for the latest pricing call, with everything that the price depends on (`getPriceInputs`). */
export const priceRequested = createAction<TallyRequest>('tally/sent');
