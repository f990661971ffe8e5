import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';

/** Such as `{ event: 'PlacementClosed', viewName: 'confirmation' }`. */
export type PlacementEvent = { event: string; viewName?: string };

const record = createCallRecorder('placements');

/** Exported so that tests can emit events, too. */
export const placementEvents = createEmitter<PlacementEvent>();

/** The stand-in for a service that shows partners' offers (placements) after an order. It shows none. */
export const placements = {
  initialize(tagId: string, appVersion: string): void {
    record('initialize', tagId, appVersion);
    void Promise.resolve().then(() => placementEvents.emit({ event: 'InitComplete' }));
  },
  execute: (viewName: string, attributes: Record<string, string | undefined>) =>
    record('execute', viewName, attributes),
  onEvent: placementEvents.subscribe,
};
