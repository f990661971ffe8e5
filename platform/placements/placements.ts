import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';

/**
 * An event of a partner's offer, such as "PlacementClosed". `viewName` is the name of the placement, which is the space
 * for the offer.
 */
export type PlacementEvent = { event: string; viewName?: string };

const record = createCallRecorder('placements');

/** The events of partners' offers. Exported so that tests can emit them. */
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
