import { isRecord } from '../../rules/values/isRecord';

type LeaveOut = (entry: string | number) => void;

/** Whether a value from outside can be read as its type says. A list or map loses its unreadable entries on the way. */
export type Shape = (value: unknown, leaveOut: LeaveOut) => boolean;

const isFields = (value: unknown): value is Record<string, unknown> => isRecord(value) && !Array.isArray(value);

export const text: Shape = (value) => typeof value === 'string';
export const number: Shape = (value) => typeof value === 'number';

export const boolean: Shape = (value) => typeof value === 'boolean';

export const either =
  (...shapes: Shape[]): Shape =>
  (value, leaveOut) =>
    shapes.some((shape) => shape(value, leaveOut));

export const nothing: Shape = (value) => value === undefined || value === null;
export const textOrNumber = either(text, number);

/** One bad entry costs nothing but itself. */
export const listOf =
  (entry: Shape): Shape =>
  (value, leaveOut) => {
    if (!Array.isArray(value)) return false;
    let kept = 0;
    for (const [at, item] of value.entries()) {
      if (entry(item, leaveOut)) value[kept++] = item;
      else leaveOut(at);
    }
    value.length = kept;
    return true;
  };

/** A list that says something only by what it holds. */
export const filled =
  (list: Shape): Shape =>
  (value, leaveOut) =>
    list(value, leaveOut) && Array.isArray(value) && value.length > 0;

/** For parts that nobody may miss: a combo without its side would be another meal. */
export const wholeListOf =
  (entry: Shape): Shape =>
  (value, leaveOut) =>
    Array.isArray(value) && value.every((item) => entry(item, leaveOut));

/** A record whose keys are ids. One bad entry costs nothing but itself. */
export const mapOf =
  (entry: Shape): Shape =>
  (value, leaveOut) => {
    if (!isFields(value)) return false;
    for (const [id, item] of Object.entries(value)) {
      if (entry(item, leaveOut)) continue;
      delete value[id];
      leaveOut(id);
    }
    return true;
  };

/** A field may be absent unless `required` names it. Fields that are not listed may be anything. */
export function record(fields: Record<string, Shape> = {}, ...required: string[]): Shape {
  const checks = Object.entries(fields).map(([name, shape]) => ({ name, shape, isRequired: required.includes(name) }));
  return (value, leaveOut) =>
    isFields(value) &&
    checks.every(({ name, shape, isRequired }) =>
      value[name] === undefined ? !isRequired : shape(value[name], leaveOut),
    );
}

/**
 * A record that is shown as far as it can be read: any other field is left out, so that its default counts. Without a
 * field that `required` names, the record is worth nothing.
 */
export function partial(fields: Record<string, Shape>, ...required: string[]): Shape {
  return (value, leaveOut) => {
    if (!isFields(value)) return false;
    for (const [name, shape] of Object.entries(fields)) {
      if (value[name] === undefined || shape(value[name], leaveOut)) continue;
      delete value[name];
      leaveOut(name);
    }
    return required.every((name) => value[name] !== undefined);
  };
}

/** For a record of which only some fields cost more than themselves. */
export const both =
  (one: Shape, other: Shape): Shape =>
  (value, leaveOut) =>
    one(value, leaveOut) && other(value, leaveOut);

/** A record that servers write in several ways. It is put into the one way that the app reads, and then checked. */
export const unified =
  (unify: (fields: Record<string, unknown>) => void, shape: Shape): Shape =>
  (value, leaveOut) => {
    if (isFields(value)) unify(value);
    return shape(value, leaveOut);
  };

/** Several fields of one shape: `record({ ...all(text, 'city', 'state') })`. */
export const all = (shape: Shape, ...names: string[]) => Object.fromEntries(names.map((name) => [name, shape]));
