/** True for anything whose fields can be read: records, lists and errors. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/**
 * Reads a nested field of a value whose type isn't known. For example, `fieldAt(error, 'data', 'code')` returns
 * `error.data.code`, or `undefined` if `error` has no such field.
 */
export const fieldAt = (value: unknown, ...path: string[]): unknown =>
  path.reduce((parent, key) => (isRecord(parent) ? parent[key] : undefined), value);

/** Like `fieldAt`, but returns only strings. Any other value becomes `undefined`. */
export function textAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' ? field : undefined;
}

/**
 * Like `fieldAt`, but for ids. Returns a string even if the id is a number, because people enter ids by hand in links,
 * content pages and campaigns. Returns `undefined` for an empty string.
 */
export function idAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' || typeof field === 'number' ? String(field) || undefined : undefined;
}

/** True if the record has no fields, or if there is no record. */
export const isEmptyRecord = (record?: object | null): boolean => !record || Object.keys(record).length === 0;
