import { useState } from 'react';
import type { FlagDescriptor } from '../../analytics/experiments/FlagDescriptor';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/**
 * Returns the flag's value or its default. Returns `undefined` if experiments are switched off, or if `applies` is
 * false.
 */
export function useGatedDecision<Value>(flag: FlagDescriptor<Value>, applies = true): Value | undefined {
  const decision = useOptimizelyDecision(flag);
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  return areExperimentsOn && applies ? decision : undefined;
}

/**
 * Returns a value that combines all experiment decisions so far. `next` adds a new decision to the previous value. For
 * example, a button keeps its label if the new decision contains none.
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

/** Returns the flag's decision. If experiments are switched off while the screen is open, keeps the last decision. */
export function useLastDecision<Value>(flag: FlagDescriptor<Value>): Value {
  return useAccumulatedValue(useGatedDecision(flag), flag.flagDefaultValue, (held, decision) => decision ?? held);
}
