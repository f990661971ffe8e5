import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

/** Dispatched before each pricing call. A listener then updates the bag's prices, which the call sends. */
export const prepareForTallyRequest = createAction('tally/prepare');

/** Dispatched for the latest pricing call, with everything that the price depends on (`getPriceInputs`). */
export const priceRequested = createAction<TallyRequest>('tally/sent');
