/** True for objects, including lists and errors. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/**
 * Reads a nested field of any value. For example, `fieldAt(error, 'data', 'code')` returns `error.data.code`, or
 * `undefined` if there is no such field.
 */
export const fieldAt = (value: unknown, ...path: string[]): unknown =>
  path.reduce((parent, key) => (isRecord(parent) ? parent[key] : undefined), value);

/**
 * Returns a nested field if it is a string, else `undefined`. For example, `textAt(error, 'data', 'code')` reads
 * `error.data.code`.
 */
export function textAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' ? field : undefined;
}

/**
 * Returns an id as a string, or `undefined` if the id is missing or empty. `idAt(params, 'item', 'id')` reads
 * `params.item.id`.
 */
export function idAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  // Accept numbers, because content editors may enter ids as numbers.
  return typeof field === 'string' || typeof field === 'number' ? String(field) || undefined : undefined;
}

/** True for an object without fields, and also for `undefined` and `null`. */
export const isEmptyRecord = (record?: object | null): boolean => !record || Object.keys(record).length === 0;
