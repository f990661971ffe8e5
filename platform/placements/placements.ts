import { createEmitter } from '../standIn/createEmitter';
import { createCallRecorder } from '../standIn/serviceCalls';

export type PlacementEvent = { event: string; viewName?: string };

const record = createCallRecorder('placements');

export const placementEvents = createEmitter<PlacementEvent>();

/** Offers of partners shown after an order. The stand-in has none to show. */
export const placements = {
  initialize(tagId: string, appVersion: string): void {
    record('initialize', tagId, appVersion);
    void Promise.resolve().then(() => placementEvents.emit({ event: 'InitComplete' }));
  },
  execute: (viewName: string, attributes: Record<string, string | undefined>) =>
    record('execute', viewName, attributes),
  onEvent: placementEvents.subscribe,
};
