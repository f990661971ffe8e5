import { useState } from 'react';
import type { FlagDescriptor } from '../../analytics/experiments/FlagDescriptor';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Returns `undefined` if experiments are switched off, or if `applies` is false. */
export function useGatedDecision<Value>(flag: FlagDescriptor<Value>, applies = true): Value | undefined {
  const decision = useOptimizelyDecision(flag);
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  return areExperimentsOn && applies ? decision : undefined;
}

/** `next` updates the returned value whenever the decision changes. `first` is the value before the first decision. */
export function useAccumulatedValue<Decision, Value>(
  decision: Decision,
  first: Value,
  next: (held: Value, decision: Decision) => Value,
): Value {
  const [held, setHeld] = useState(() => ({ decision, value: next(first, decision) }));
  if (held.decision === decision) return held.value;

  const value = next(held.value, decision);
  setHeld({ decision, value });
  return value;
}

/** While experiments are switched off, returns the last value, or else the flag's default. */
export function useLastDecision<Value>(flag: FlagDescriptor<Value>): Value {
  return useAccumulatedValue(useGatedDecision(flag), flag.flagDefaultValue, (held, decision) => decision ?? held);
}
