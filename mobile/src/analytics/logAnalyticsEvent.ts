import { ignoreErrors } from '@corvane/core';
import { analytics } from '@corvane/platform';

export type EventParams = Record<string, unknown>;

/** Returns at once and never fails. The analytics service is not subject to the customer's consent. */
export function logAnalyticsEvent(name: string, params: EventParams): void {
  void ignoreErrors(() => analytics.logEvent(name, params));
}

/** The sender of one event: the parameters of a call are laid over the fixed ones. */
export const createEventLogger =
  (name: string, fixed: EventParams = {}) =>
  (params: EventParams = {}): void =>
    logAnalyticsEvent(name, { ...fixed, ...params });
