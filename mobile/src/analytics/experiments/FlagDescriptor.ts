import { isRecord, parseBySample } from '@corvane/core';

/** A flag of the experiment service: its key, the variable to read, and the default value. */
export type FlagDescriptor<Value = unknown> = {
  flagKey: string;
  /** The name of the variable to read. With "", the value is an object with all variables of the flag. */
  flagVariable: string;
  flagDefaultValue: Value;
};

/**
 * Describes a flag and its default. If the default is an object, the flag's value is a `Partial` of it, because the
 * experiment service may send only some of the fields.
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
 * Reads the fields of a variable that is an object. The same variable must always give the same result object, because
 * React rerenders a component whenever a store returns a new object.
 */
function readRecord(sample: unknown, variable: object): unknown {
  if (!readRecords.has(variable)) readRecords.set(variable, parseBySample(sample, variable));
  return readRecords.get(variable);
}

/**
 * Returns the flag's value, or the default if the variable is missing or has another type. If the value is an object,
 * fields of the wrong type are left out, and the others are kept.
 */
export function readFlagVariable<Value>(
  { flagVariable, flagDefaultValue }: FlagDescriptor<Value>,
  variables?: Record<string, unknown>,
): Value {
  const variable = flagVariable ? variables?.[flagVariable] : variables;
  const value = isRecord(variable) ? readRecord(flagDefaultValue, variable) : parseBySample(flagDefaultValue, variable);
  return isOfKind(value, flagDefaultValue) ? value : flagDefaultValue;
}
