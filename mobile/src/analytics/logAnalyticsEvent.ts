import { ignoreErrors } from '@corvane/core';
import { analytics } from '@corvane/platform';

export type EventParams = Record<string, unknown>;

/** Logs an event to the analytics service. Returns at once, and never throws. */
export function logAnalyticsEvent(name: string, params: EventParams): void {
  // Don't check the customer's consent here, because only other services need it, such as session replay.
  void ignoreErrors(() => analytics.logEvent(name, params));
}

/** Returns a function that logs this event. The parameters of a call override the `fixed` ones. */
export const createEventLogger =
  (name: string, fixed: EventParams = {}) =>
  (params: EventParams = {}): void =>
    logAnalyticsEvent(name, { ...fixed, ...params });
