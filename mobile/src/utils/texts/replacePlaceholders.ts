/** Replaces "{name}" with the value of `name`, for each name in `values`. Only the first occurrence is replaced. */
export const replacePlaceholders = (text: string | null | undefined, values: Record<string, string | number>) =>
  // Pass each value as a function. Otherwise, `replace` would change "$$" in the value to "$".
  Object.entries(values).reduce(
    (result, [name, value]) => result.replace(`{${name}}`, () => String(value)),
    text ?? '',
  );
