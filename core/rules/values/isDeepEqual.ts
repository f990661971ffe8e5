import { isRecord } from './isRecord';

/** An `undefined` field equals a missing one, because JSON drops such fields when the state is saved. */
export function isDeepEqual(first: unknown, second: unknown): boolean {
  if (Object.is(first, second)) return true;
  if (!isRecord(first) || !isRecord(second) || Array.isArray(first) !== Array.isArray(second)) return false;
  return (
    Object.keys(first).every((key) => isDeepEqual(first[key], second[key])) &&
    Object.keys(second).every((key) => key in first || second[key] === undefined)
  );
}
