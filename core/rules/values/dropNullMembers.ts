import { isRecord } from './isRecord';

const isNull = (value: unknown): boolean => value === null;

/** Makes a null member an absent one, which every reader copes with. Nulls in a list keep their place. */
export function dropNullMembers(value: unknown, isAbsent = isNull): void {
  if (Array.isArray(value)) for (const item of value) dropNullMembers(item, isAbsent);
  else if (isRecord(value)) {
    // A menu has 40,000 members, and listing them first takes five times as long.
    for (const name in value) {
      if (isAbsent(value[name])) delete value[name];
      else dropNullMembers(value[name], isAbsent);
    }
  }
}

/** Does the same with empty texts, which some servers write in place of null. */
export const dropEmptyMembers = (value: unknown): void =>
  dropNullMembers(value, (member) => isNull(member) || member === '');
