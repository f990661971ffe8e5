import { createAction } from '@reduxjs/toolkit';
import type { TallyRequest } from '../../domain/records/tally';

export const prepareForTallyRequest = createAction('tally/prepare');

/** The latest pricing call asks about this. */
export const bagSentToPricing = createAction<TallyRequest>('tally/sent');
