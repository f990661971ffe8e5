import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

export const prepareForTallyRequest = createAction('tally/prepare');

/** Dispatched for the latest pricing call, with everything that the price depends on (`getPriceInputs`). */
export const priceRequested = createAction<TallyRequest>('tally/sent');
