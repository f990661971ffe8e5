import { isRecord } from './isRecord';

const isNull = (value: unknown): boolean => value === null;

/** Deletes `null` fields at any depth, so that other code only has to handle missing fields. */
export function dropNullMembers(value: unknown, isAbsent = isNull): void {
  // Keep `null` entries of lists, so that the other entries keep their positions.
  if (Array.isArray(value)) for (const item of value) dropNullMembers(item, isAbsent);
  else if (isRecord(value)) {
    // `Object.keys` would create a list for each of a menu's thousands of records.
    for (const name in value) {
      if (isAbsent(value[name])) delete value[name];
      else dropNullMembers(value[name], isAbsent);
    }
  }
}

/** Some servers send an empty string in place of `null`. */
export const dropEmptyMembers = (value: unknown): void =>
  dropNullMembers(value, (member) => isNull(member) || member === '');
