import { isRecord } from './isRecord';

/** Makes a null member an absent one, which every reader copes with. Nulls in a list keep their place. */
export function dropNullMembers(value: unknown): void {
  if (Array.isArray(value)) for (const item of value) dropNullMembers(item);
  else if (isRecord(value)) {
    for (const [name, member] of Object.entries(value)) {
      if (member === null) delete value[name];
      else dropNullMembers(member);
    }
  }
}
