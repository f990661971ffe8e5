/*
 * Listens to the experiment client's decisions and turns each new flag decision into an analytics
 * event, plus a session replay event if replay is on. A set of flag keys, kept across renders,
 * filters out repeats, because a flag can be decided again on each render. Returning to the
 * foreground empties the set.
 */
import type { ExperimentClient } from '@corvane/platform';
import { useAppState } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { logAnalyticsEvent } from '../logAnalyticsEvent';
import { sendQMEvent } from '../sessionReplay';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';

/** Logs which variation the customer gets, once for each experiment until the app returns to the foreground. */
export function useLogOptimizelyNotificationEvents(
  client: ExperimentClient | undefined,
  isOn: boolean,
  isReplayOn: boolean,
): void {
  const loggedFlags = useRef(new Set<string>());
  useAppState({ onForeground: () => loggedFlags.current.clear() });

  useEffect(() => {
    if (!client || !isOn) return;
    // The returned function becomes the effect's cleanup, so a changed client or setting doesn't
    // leave a second listener behind.
    return client.onDecision(({ type, decisionInfo }) => {
      const flagKey = decisionInfo.flagKey ?? '';
      if (type !== 'flag' || loggedFlags.current.has(flagKey)) return;
      const params = {
        decisionEventDispatched: decisionInfo.decisionEventDispatched ?? {},
        enabled: !!decisionInfo.enabled,
        optimizely_flag_key: flagKey,
        optimizely_rule_key: decisionInfo.ruleKey ?? '',
        optimizely_variation_key: decisionInfo.variationKey ?? '',
      };
      logAnalyticsEvent(ANALYTICS_EVENTS.OPTIMIZELY_ON_DECISION, params);
      if (isReplayOn) void sendQMEvent(JSON.stringify(params));
      loggedFlags.current.add(flagKey);
    });
  }, [client, isOn, isReplayOn]);
}
