import type { ExperimentClient } from '@corvane/platform';
import { useSyncExternalStore } from 'react';
import { useExperimentClient } from './ExperimentContext';
import { type FlagDescriptor, readFlagVariable } from './FlagDescriptor';

const neverChanges = () => () => {};

export function decideFlag<Value>(client: ExperimentClient | undefined, flag: FlagDescriptor<Value>): Value {
  const decision = client?.decide(flag.flagKey);
  const counts = client?.isReady() && decision?.enabled && decision.reasons.length === 0;
  return counts ? readFlagVariable(flag, decision.variables) : flag.flagDefaultValue;
}

/** The flag's value for this customer, or its default. The caller draws again only when that value changes. */
export function useOptimizelyDecision<Value>(flag: FlagDescriptor<Value>): Value {
  const client = useExperimentClient();
  return useSyncExternalStore(client?.onChange ?? neverChanges, () => decideFlag(client, flag));
}

/** The whole decision, for callers that must tell "not known yet" from "off". It is absent without a client. */
export function useExperimentDecision(flagKey: string) {
  const client = useExperimentClient();
  const subscribe = client?.onChange ?? neverChanges;
  const decision = useSyncExternalStore(subscribe, () => client?.decide(flagKey));
  const isReady = useSyncExternalStore(subscribe, () => client?.isReady() ?? false);
  return { decision, isReady };
}
