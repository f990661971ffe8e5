/*
 * Returns the value as the schema parsed it, including transforms, or throws a `Refusal` with 400.
 */
import { z } from 'zod';
import { Refusal } from './Refusal';

export function checked<Value>(what: string, schema: z.ZodType<Value>, value: unknown): Value {
  const result = schema.safeParse(value);
  if (result.success) return result.data;
  throw new Refusal(400, 'INVALID_REQUEST', `Invalid ${what}: ${z.prettifyError(result.error)}`);
}
