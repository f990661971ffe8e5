import type { ListenerRegistrar } from '@corvane/core';
import { addOnTallyFailureListener } from './failure';
import { addPrepareForTallyListener } from './preparation';
import { addOnTallySuccessListener } from './success';
import { addUpdateTipListener } from './tip';

export const tallyListeners: ListenerRegistrar[] = [
  addOnTallyFailureListener,
  addOnTallySuccessListener,
  addPrepareForTallyListener,
  addUpdateTipListener,
];
