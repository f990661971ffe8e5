/*
 * Reads flags from the experiment client and renders again when the client reports a change. Both
 * hooks subscribe through `useSyncExternalStore`.
 */
import type { ExperimentClient } from '@corvane/platform';
import { useSyncExternalStore } from 'react';
import { useExperimentClient } from './ExperimentContext';
import { type FlagDescriptor, readFlagVariable } from './FlagDescriptor';

/**
 * Stays the same function across renders, so React doesn't subscribe again each time.
 */
const neverChanges = () => () => {};

export function decideFlag<Value>(client: ExperimentClient | undefined, flag: FlagDescriptor<Value>): Value {
  const decision = client?.decide(flag.flagKey);
  // A decision with any reason attached doesn't count, even if the flag is enabled.
  const counts = client?.isReady() && decision?.enabled && decision.reasons.length === 0;
  return counts ? readFlagVariable(flag, decision.variables) : flag.flagDefaultValue;
}

/** Returns the default if the flag is off, unknown or not loaded yet. */
export function useOptimizelyDecision<Value>(flag: FlagDescriptor<Value>): Value {
  const client = useExperimentClient();
  return useSyncExternalStore(client?.onChange ?? neverChanges, () => decideFlag(client, flag));
}

/** For only the flag's value, use `useOptimizelyDecision`. */
export function useExperimentDecision(flagKey: string) {
  const client = useExperimentClient();
  const subscribe = client?.onChange ?? neverChanges;
  // Two separate snapshots, because React compares them by identity: one new object holding both
  // would differ at every check and render endlessly.
  const decision = useSyncExternalStore(subscribe, () => client?.decide(flagKey));
  const isReady = useSyncExternalStore(subscribe, () => client?.isReady() ?? false);
  return { decision, isReady };
}
