/** Replaces "{name}" with the value of `name`, for each name in `values`. Only the first occurrence is replaced. */
export const replacePlaceholders = (text: string | null | undefined, values: Record<string, string | number>) =>
  // Pass a function to `replace`, because "$&" and "$$" have a special meaning in a replacement string.
  Object.entries(values).reduce(
    (result, [name, value]) => result.replace(`{${name}}`, () => String(value)),
    text ?? '',
  );
