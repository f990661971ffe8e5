import { isRecord } from '@corvane/core';

export type FlagDescriptor<Value = unknown> = {
  flagKey: string;
  /** "" asks for the record of all the flag's variables. */
  flagVariable: string;
  flagDefaultValue: Value;
};

/** Of a record, the service may send any of the fields. */
export const flag = <Value>(
  flagKey: string,
  flagVariable: string,
  flagDefaultValue: Value,
): FlagDescriptor<Partial<Value>> => ({ flagKey, flagVariable, flagDefaultValue });

const isOfKind = <Value>(value: unknown, sample: Value): value is Value =>
  isRecord(sample) ? isRecord(value) : typeof value === typeof sample;

/** A variable that is missing or not of the default's kind yields the default. A record's fields are not checked. */
export function readVariable<Value>(
  { flagVariable, flagDefaultValue }: FlagDescriptor<Value>,
  variables?: Record<string, unknown>,
): Value {
  const variable = flagVariable ? variables?.[flagVariable] : variables;
  const value = typeof variable === 'number' && typeof flagDefaultValue === 'string' ? String(variable) : variable;
  return isOfKind(value, flagDefaultValue) ? value : flagDefaultValue;
}
