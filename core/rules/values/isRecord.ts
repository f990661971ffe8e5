/** Also true for lists and errors. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** `fieldAt(error, 'data', 'code')` returns `error.data.code`, or `undefined` if there is no such field. */
export const fieldAt = (value: unknown, ...path: string[]): unknown =>
  path.reduce((parent, key) => (isRecord(parent) ? parent[key] : undefined), value);

/** Like `fieldAt`, but returns `undefined` if the field isn't a string. */
export function textAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' ? field : undefined;
}

/** `idAt(params, 'item', 'id')` returns `params.item.id` as a string, or `undefined` if the id is missing or empty. */
export function idAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  // Content editors may enter ids as numbers.
  return typeof field === 'string' || typeof field === 'number' ? String(field) || undefined : undefined;
}

/** Also true for `undefined` and `null`. */
export const isEmptyRecord = (record?: object | null): boolean => !record || Object.keys(record).length === 0;
