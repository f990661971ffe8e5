import { useState } from 'react';
import type { FlagDescriptor } from '../../analytics/experiments/FlagDescriptor';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** The flag's decision; nothing while experiments are switched off, or when the caller's own condition fails. */
export function useGatedDecision<Value>(flag: FlagDescriptor<Value>, applies = true): Value | undefined {
  const decision = useOptimizelyDecision(flag);
  const areExperimentsOn = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  return areExperimentsOn && applies ? decision : undefined;
}

/** A value that each new decision changes, for as long as the screen lives. */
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

/** The flag's decision. An open screen keeps the last one when experiments are switched off. */
export function useLastDecision<Value>(flag: FlagDescriptor<Value>): Value {
  return useAccumulatedValue(useGatedDecision(flag), flag.flagDefaultValue, (held, decision) => decision ?? held);
}
