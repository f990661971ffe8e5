/** Fills the first "{name}" of each name, in the order of `values`. */
export const replacePlaceholders = (text: string | null | undefined, values: Record<string, string | number>) =>
  // Through a function, since a replacement text would give "$&" and "$$" a meaning.
  Object.entries(values).reduce(
    (result, [name, value]) => result.replace(`{${name}}`, () => String(value)),
    text ?? '',
  );
