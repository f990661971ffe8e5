import { isRecord } from '../../rules/values/isRecord';

/** Whether a value from outside can be read as its type says. */
export type Shape = (value: unknown) => boolean;

const isFields = (value: unknown): value is Record<string, unknown> => isRecord(value) && !Array.isArray(value);

export const text: Shape = (value) => typeof value === 'string';
export const number: Shape = (value) => typeof value === 'number';

export const boolean: Shape = (value) => typeof value === 'boolean';

export const either =
  (...shapes: Shape[]): Shape =>
  (value) =>
    shapes.some((shape) => shape(value));

export const nothing: Shape = (value) => value === undefined || value === null;
export const textOrNumber = either(text, number);

export const listOf =
  (entry: Shape): Shape =>
  (value) =>
    Array.isArray(value) && value.every(entry);

/** A record whose keys are ids. */
export const mapOf =
  (entry: Shape): Shape =>
  (value) =>
    isFields(value) && Object.values(value).every(entry);

/** A field may be absent or null unless `required` names it. Fields that are not listed may be anything. */
export function record(fields: Record<string, Shape> = {}, ...required: string[]): Shape {
  const checks = Object.entries(fields).map(([name, shape]) => ({ name, shape, isRequired: required.includes(name) }));
  return (value) =>
    isFields(value) &&
    checks.every(({ name, shape, isRequired }) => (nothing(value[name]) ? !isRequired : shape(value[name])));
}

/** Several fields of one shape: `record({ ...all(text, 'city', 'state') })`. */
export const all = (shape: Shape, ...names: string[]) => Object.fromEntries(names.map((name) => [name, shape]));
