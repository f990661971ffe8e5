/** Returns what the sandbox sends in a field, or `undefined` to omit the field. `at` is the index in a list. */
export type FieldFilter = (value: unknown, at?: number) => unknown;

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

const asIs: FieldFilter = (value) => value;

/** Omits a field if it has the value `usual`: `{ price: omitIf(0) }`. */
export const omitIf =
  (usual: unknown): FieldFilter =>
  (value) =>
    value === usual ? undefined : value;

/** Applies `form` to each entry of a list: `each(only('id', 'name'))`. */
export const each =
  (form: FieldFilter): FieldFilter =>
  (value) =>
    Array.isArray(value) ? value.map((entry, at) => form(entry, at)) : undefined;

/** Applies `form` to each value of an object, and keeps the keys, such as product ids. */
export const byId =
  (form: FieldFilter): FieldFilter =>
  (value) =>
    Object.fromEntries(Object.entries(Object(value)).map(([id, entry]) => [id, form(entry)]));

const named = (names: string, form: FieldFilter): [string, FieldFilter][] =>
  names.split(' ').map((name) => [name, form]);

/** For use inside `only`: `only('id', keepIfTrue('isOffline isGoLocation'))`. */
export const keepIfTrue = (names: string) => Object.fromEntries(named(names, omitIf(false)));

/** `only('id', { price: omitIf(0) })` keeps only `id`, and also `price` unless it is 0. */
export function only(...members: (string | Record<string, FieldFilter>)[]): FieldFilter {
  const forms = members.flatMap((some) => (typeof some === 'string' ? named(some, asIs) : Object.entries(some)));
  return (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const sent = forms.map(([name, form]) => [name, form(Object(value)[name])]);
    // Real servers may omit a field if its value is empty, such as an empty list.
    return Object.fromEntries(sent.filter(([, member]) => !isEmpty(member)));
  };
}
