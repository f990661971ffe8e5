import { isRecord, parseBySample } from '@corvane/core';

export type FlagDescriptor<Value = unknown> = {
  flagKey: string;
  /** With "", the value is an object with all variables of the flag. */
  flagVariable: string;
  flagDefaultValue: Value;
};

/** The value is `Partial`, because the experiment service may send incomplete objects. */
export const defineFlag = <Value>(
  flagKey: string,
  flagVariable: string,
  flagDefaultValue: Value,
): FlagDescriptor<Partial<Value>> => ({ flagKey, flagVariable, flagDefaultValue });

const isOfKind = <Value>(value: unknown, sample: Value): value is Value =>
  isRecord(sample) ? isRecord(value) : typeof value === typeof sample;

const readRecords = new WeakMap<object, unknown>();

/** Returns the same result for the same object, because a new one would rerender components. */
function readRecord(sample: unknown, variable: object): unknown {
  if (!readRecords.has(variable)) readRecords.set(variable, parseBySample(sample, variable));
  return readRecords.get(variable);
}

/** Returns the default if the value is missing or invalid. */
export function readFlagVariable<Value>(
  { flagVariable, flagDefaultValue }: FlagDescriptor<Value>,
  variables?: Record<string, unknown>,
): Value {
  const variable = flagVariable ? variables?.[flagVariable] : variables;
  const value = isRecord(variable) ? readRecord(flagDefaultValue, variable) : parseBySample(flagDefaultValue, variable);
  return isOfKind(value, flagDefaultValue) ? value : flagDefaultValue;
}
