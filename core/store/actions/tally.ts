import { createAction } from '@reduxjs/toolkit';
import type { PricedOrder } from '../state/tally';

export const prepareForTallyRequest = createAction('tally/prepare');

/** The latest pricing call has read the bag. */
export const bagSentToPricing = createAction<PricedOrder>('tally/sent');
