import { ignoreErrors } from '@corvane/core';
import { analytics } from '@corvane/platform';

export type EventParams = Record<string, unknown>;

/** Returns at once, and never throws. */
export function logAnalyticsEvent(name: string, params: EventParams): void {
  // Plain analytics need no consent, unlike other services.
  void ignoreErrors(() => analytics.logEvent(name, params));
}

/** The parameters of a call override the `fixed` ones. */
export const createEventLogger =
  (name: string, fixed: EventParams = {}) =>
  (params: EventParams = {}): void =>
    logAnalyticsEvent(name, { ...fixed, ...params });
