/** True for anything whose fields can be read: records, lists and errors. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Reads a value of unknown shape: `fieldAt(error, 'data', 'code')`. */
export const fieldAt = (value: unknown, ...path: string[]): unknown =>
  path.reduce((parent, key) => (isRecord(parent) ? parent[key] : undefined), value);

export function textAt(value: unknown, ...path: string[]): string | undefined {
  const field = fieldAt(value, ...path);
  return typeof field === 'string' ? field : undefined;
}

export const isEmptyRecord = (record?: object | null): boolean => !record || Object.keys(record).length === 0;
