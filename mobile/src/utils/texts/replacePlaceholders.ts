/** Replaces only the first occurrence of each placeholder, such as "{name}". */
export const replacePlaceholders = (text: string | null | undefined, values: Record<string, string | number>) =>
  // `replace` would change "$$" in a string to "$", so pass a function.
  Object.entries(values).reduce(
    (result, [name, value]) => result.replace(`{${name}}`, () => String(value)),
    text ?? '',
  );
