/** True for anything whose fields can be read: records, lists and errors. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Reads a value of unknown shape: `fieldAt(error, 'data', 'code')`. */
export const fieldAt = (value: unknown, ...path: string[]): unknown =>
  path.reduce((parent, key) => (isRecord(parent) ? parent[key] : undefined), value);

/** Like `fieldAt`, but returns only strings. Any other value becomes `undefined`. */
export function textAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' ? field : undefined;
}

/**
 * Reads an id that can be a string or a number, because people enter it by hand in links, content pages and campaigns.
 * Returns `undefined` for an empty string.
 */
export function idAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' || typeof field === 'number' ? String(field) || undefined : undefined;
}

/** True if the record has no fields, or if there is no record. */
export const isEmptyRecord = (record?: object | null): boolean => !record || Object.keys(record).length === 0;
