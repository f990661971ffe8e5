import { isRecord } from './isRecord';

/** Makes a null member an absent one, which every reader copes with. Nulls in a list keep their place. */
export function dropNullMembers(value: unknown): void {
  if (Array.isArray(value)) for (const item of value) dropNullMembers(item);
  else if (isRecord(value)) {
    // A menu has 40,000 members, and listing them first takes five times as long.
    for (const name in value) {
      if (value[name] === null) delete value[name];
      else dropNullMembers(value[name]);
    }
  }
}
