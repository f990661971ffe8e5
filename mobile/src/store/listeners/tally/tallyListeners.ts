import type { ListenerRegistrar } from '@corvane/core';
import { addOnTallyFailureListener } from './failure';
import { addPrepareForTallyListener } from './preparation';
import { addOnTallySuccessListener } from './success';
import { addUpdateTipListener } from './tip';

/** The listeners that prepare price requests (`postTally`), or react to their success or failure. */
export const tallyListeners: ListenerRegistrar[] = [
  addOnTallyFailureListener,
  addOnTallySuccessListener,
  addPrepareForTallyListener,
  addUpdateTipListener,
];
