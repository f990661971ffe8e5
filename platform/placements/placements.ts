import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';

export type PlacementEvent = { event: string; viewName?: string };

const record = createCallRecorder('placements');

export const placementEvents = createEmitter<PlacementEvent>();

/**
 * The stand-in for a service that shows partners' offers after an order. A placement is the space for such an offer.
 * This stand-in has no offers.
 */
export const placements = {
  initialize(tagId: string, appVersion: string): void {
    record('initialize', tagId, appVersion);
    void Promise.resolve().then(() => placementEvents.emit({ event: 'InitComplete' }));
  },
  execute: (viewName: string, attributes: Record<string, string | undefined>) =>
    record('execute', viewName, attributes),
  onEvent: placementEvents.subscribe,
};
