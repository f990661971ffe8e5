import { isRecord, parseBySample } from '@corvane/core';

export type FlagDescriptor<Value = unknown> = {
  flagKey: string;
  /** "" asks for the record of all the flag's variables. */
  flagVariable: string;
  flagDefaultValue: Value;
};

/** Of a record, the service may send any of the fields. */
export const defineFlag = <Value>(
  flagKey: string,
  flagVariable: string,
  flagDefaultValue: Value,
): FlagDescriptor<Partial<Value>> => ({ flagKey, flagVariable, flagDefaultValue });

const isOfKind = <Value>(value: unknown, sample: Value): value is Value =>
  isRecord(sample) ? isRecord(value) : typeof value === typeof sample;

const readRecords = new WeakMap<object, unknown>();

/** React compares what its stores give, so the same record has to be read as the same. */
function readRecord(sample: unknown, variable: object): unknown {
  if (!readRecords.has(variable)) readRecords.set(variable, parseBySample(sample, variable));
  return readRecords.get(variable);
}

/** A variable that is missing or not of the default's kind yields the default. A record loses such fields. */
export function readFlagVariable<Value>(
  { flagVariable, flagDefaultValue }: FlagDescriptor<Value>,
  variables?: Record<string, unknown>,
): Value {
  const variable = flagVariable ? variables?.[flagVariable] : variables;
  const value = isRecord(variable) ? readRecord(flagDefaultValue, variable) : parseBySample(flagDefaultValue, variable);
  return isOfKind(value, flagDefaultValue) ? value : flagDefaultValue;
}
