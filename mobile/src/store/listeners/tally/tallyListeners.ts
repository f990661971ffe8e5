import type { ListenerRegistrar } from '@corvane/core';
import { addOnTallyFailureListener } from './failure';
import { addPrepareForTallyListener } from './preparation';
import { addOnTallySuccessListener } from './success';
import { addUpdateTipListener } from './tip';

/** The listeners that run before and after a price request (`postTally`). */
export const tallyListeners: ListenerRegistrar[] = [
  addOnTallyFailureListener,
  addOnTallySuccessListener,
  addPrepareForTallyListener,
  addUpdateTipListener,
];
