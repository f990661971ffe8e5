import type { ExperimentClient } from '@corvane/platform';
import { useSyncExternalStore } from 'react';
import { useExperimentClient } from './ExperimentContext';
import { type FlagDescriptor, readFlagVariable } from './FlagDescriptor';

const neverChanges = () => () => {};

/**
 * Returns the flag's value from the experiment service. Returns the default if the flag is off, unknown or not loaded
 * yet.
 */
export function decideFlag<Value>(client: ExperimentClient | undefined, flag: FlagDescriptor<Value>): Value {
  const decision = client?.decide(flag.flagKey);
  const counts = client?.isReady() && decision?.enabled && decision.reasons.length === 0;
  return counts ? readFlagVariable(flag, decision.variables) : flag.flagDefaultValue;
}

/**
 * Returns the flag's value from Optimizely, the experiment service. If the flag is off or not loaded yet, returns its
 * default. Rerenders the component when the value changes.
 */
export function useOptimizelyDecision<Value>(flag: FlagDescriptor<Value>): Value {
  const client = useExperimentClient();
  return useSyncExternalStore(client?.onChange ?? neverChanges, () => decideFlag(client, flag));
}

/**
 * Returns whether a flag is on, and all its variables. For only the flag's value, use `useOptimizelyDecision`. Without
 * an experiment client, `decision` is `undefined`. Until the flags have loaded, `decision.enabled` is false.
 */
export function useExperimentDecision(flagKey: string) {
  const client = useExperimentClient();
  const subscribe = client?.onChange ?? neverChanges;
  const decision = useSyncExternalStore(subscribe, () => client?.decide(flagKey));
  // True as soon as the flags have loaded.
  const isReady = useSyncExternalStore(subscribe, () => client?.isReady() ?? false);
  return { decision, isReady };
}
