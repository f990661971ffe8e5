import { createAction } from '@reduxjs/toolkit';

export const prepareForTallyRequest = createAction('tally/prepare');
