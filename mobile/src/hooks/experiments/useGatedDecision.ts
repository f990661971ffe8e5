import { useState } from 'react';
import type { FlagDescriptor } from '../../analytics/experiments/FlagDescriptor';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns the value that an experiment has chosen for the flag, or the flag's default. Returns `undefined` if
 * experiments are switched off, or if `applies` is false.
 */
export function useGatedDecision<Value>(flag: FlagDescriptor<Value>, applies = true): Value | undefined {
  const decision = useOptimizelyDecision(flag);
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  return areExperimentsOn && applies ? decision : undefined;
}

/**
 * Returns a value that `next` updates whenever the experiment's decision changes. At the start, `next` gets `first` as
 * the previous value.
 */
export function useAccumulatedValue<Decision, Value>(
  decision: Decision,
  first: Value,
  /** Combines the previous value (`held`) with the new decision. */
  next: (held: Value, decision: Decision) => Value,
): Value {
  const [held, setHeld] = useState(() => ({ decision, value: next(first, decision) }));
  if (held.decision === decision) return held.value;

  const value = next(held.value, decision);
  setHeld({ decision, value });
  return value;
}

/**
 * Returns the flag's value, like `useGatedDecision`. While experiments are switched off, returns the last value, or
 * else the flag's default.
 */
export function useLastDecision<Value>(flag: FlagDescriptor<Value>): Value {
  return useAccumulatedValue(useGatedDecision(flag), flag.flagDefaultValue, (held, decision) => decision ?? held);
}
