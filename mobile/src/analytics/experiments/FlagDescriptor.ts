import { isRecord, parseBySample } from '@corvane/core';

/** A flag of the experiment service: its key, the variable to read, and the default value. */
export type FlagDescriptor<Value = unknown> = {
  flagKey: string;
  /** The name of the variable to read. With "", the value is an object with all variables of the flag. */
  flagVariable: string;
  flagDefaultValue: Value;
};

/**
 * Describes a flag for `useOptimizelyDecision`. The flag's value is `Partial`, because the experiment service may send
 * incomplete objects.
 */
export const defineFlag = <Value>(
  flagKey: string,
  flagVariable: string,
  flagDefaultValue: Value,
): FlagDescriptor<Partial<Value>> => ({ flagKey, flagVariable, flagDefaultValue });

const isOfKind = <Value>(value: unknown, sample: Value): value is Value =>
  isRecord(sample) ? isRecord(value) : typeof value === typeof sample;

const readRecords = new WeakMap<object, unknown>();

/**
 * Reads a flag's value if it is an object. Returns the same result for the same object, because a new result would
 * rerender components.
 */
function readRecord(sample: unknown, variable: object): unknown {
  if (!readRecords.has(variable)) readRecords.set(variable, parseBySample(sample, variable));
  return readRecords.get(variable);
}

/** Returns the flag's value, or the default if the value is missing or invalid. */
export function readFlagVariable<Value>(
  { flagVariable, flagDefaultValue }: FlagDescriptor<Value>,
  variables?: Record<string, unknown>,
): Value {
  const variable = flagVariable ? variables?.[flagVariable] : variables;
  const value = isRecord(variable) ? readRecord(flagDefaultValue, variable) : parseBySample(flagDefaultValue, variable);
  return isOfKind(value, flagDefaultValue) ? value : flagDefaultValue;
}
