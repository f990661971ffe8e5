/** How a value is sent at the least; `undefined` is left out. */
export type Form = (value: unknown, at?: number) => unknown;

const isEmpty = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

const asIs: Form = (value) => value;

/** Left out where it says what is usual anyway. */
export const unless =
  (usual: unknown): Form =>
  (value) =>
    value === usual ? undefined : value;

/** A list without entries says nothing either. */
export const each =
  (form: Form): Form =>
  (value) =>
    Array.isArray(value) ? value.map((entry, at) => form(entry, at)) : undefined;

/** A record whose names are ids. */
export const byId =
  (form: Form): Form =>
  (value) =>
    Object.fromEntries(Object.entries(Object(value)).map(([id, entry]) => [id, form(entry)]));

const named = (names: string, form: Form): [string, Form][] => names.split(' ').map((name) => [name, form]);

/** Each is left out where it is false. */
export const flags = (names: string) => Object.fromEntries(named(names, unless(false)));

/** A record with only these members, and without those that are empty: `only('id name', { hours })`. */
export function only(...members: (string | Record<string, Form>)[]): Form {
  const forms = members.flatMap((some) => (typeof some === 'string' ? named(some, asIs) : Object.entries(some)));
  return (value) => {
    if (typeof value !== 'object' || value === null) return undefined;
    const sent = forms.map(([name, form]) => [name, form(Object(value)[name])]);
    return Object.fromEntries(sent.filter(([, member]) => !isEmpty(member)));
  };
}
