import type { ListenerRegistrar } from '@corvane/core';
import { bagListeners } from './bag/bagListeners';
import { menuListeners } from './menu/menuListeners';
import { addRemoteConfigListener } from './remoteConfig';
import { tallyListeners } from './tally/tallyListeners';

/** The effects of one action start in this order. */
export const appListeners: ListenerRegistrar[] = [
  addRemoteConfigListener,
  ...bagListeners,
  ...menuListeners,
  ...tallyListeners,
];
