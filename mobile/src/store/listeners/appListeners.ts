import type { ListenerRegistrar } from '@corvane/core';
import { addRemoteConfigListener } from './remoteConfig';

/** The effects of one action start in this order. */
export const appListeners: ListenerRegistrar[] = [addRemoteConfigListener];
