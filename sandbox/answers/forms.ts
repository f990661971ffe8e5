/**
 * A function that returns a value without the parts that some servers omit, or `undefined` to omit the whole value.
 * `at` is the value's index if it is in a list.
 */
export type FieldFilter = (value: unknown, at?: number) => unknown;

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

const asIs: FieldFilter = (value) => value;

/** Returns a function that omits the value `usual`, and keeps all others. */
export const omitIf =
  (usual: unknown): FieldFilter =>
  (value) =>
    value === usual ? undefined : value;

/** Returns a function that applies `form` to each entry of a list. */
export const each =
  (form: FieldFilter): FieldFilter =>
  (value) =>
    Array.isArray(value) ? value.map((entry, at) => form(entry, at)) : undefined;

/** Returns a function that applies `form` to each value of an object whose keys are ids. */
export const byId =
  (form: FieldFilter): FieldFilter =>
  (value) =>
    Object.fromEntries(Object.entries(Object(value)).map(([id, entry]) => [id, form(entry)]));

const named = (names: string, form: FieldFilter): [string, FieldFilter][] =>
  names.split(' ').map((name) => [name, form]);

/** An argument for `only`: boolean fields that are kept if they are true, and omitted if they are false. */
export const flags = (names: string) => Object.fromEntries(named(names, omitIf(false)));

/**
 * Returns a function that keeps only the named fields of an object, unless they are empty. If a name has a function, as
 * in `only('id name', { hours })`, the function converts the field's value.
 */
export function only(...members: (string | Record<string, FieldFilter>)[]): FieldFilter {
  const forms = members.flatMap((some) => (typeof some === 'string' ? named(some, asIs) : Object.entries(some)));
  return (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const sent = forms.map(([name, form]) => [name, form(Object(value)[name])]);
    return Object.fromEntries(sent.filter(([, member]) => !isEmpty(member)));
  };
}
