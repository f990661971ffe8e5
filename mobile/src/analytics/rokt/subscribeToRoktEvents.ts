import { logOfferEngagementApptentive } from '@corvane/core';
import { type PlacementEvent, placements } from '@corvane/platform';
import { type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';

type EventLogger = (name: string, params: EventParams, event: PlacementEvent) => void;

const AD_PARAMS_BY_EVENT = new Map<string, EventParams>([
  ['PositiveEngagement', { onsite_ads_interaction: 'CTA Click', link_text: 'Choose This Deal' }],
  ['PlacementInteractive', { onsite_ads_interaction: 'Impression', onsite_ads_type: 'Rokt' }],
  ['PlacementClosed', { onsite_ads_interaction: 'Close', link_text: 'Close' }],
]);

/** Logs what the customer does with partner offers. Returns a function that ends this. */
export const subscribeToRoktEvents = (logEvent: EventLogger = logAnalyticsEvent) =>
  placements.onEvent((event) => {
    const params = AD_PARAMS_BY_EVENT.get(event.event);
    if (params) logEvent('onsite_ads', { ...params, onsite_ads_name: event.viewName ?? '' }, event);
    if (event.event === 'OfferEngagement') void logOfferEngagementApptentive();
  });
