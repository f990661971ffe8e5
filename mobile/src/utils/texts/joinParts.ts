/** Leaves out the parts that are absent or empty, which a template string would show as "undefined". */
export const joinParts = (parts: readonly (string | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);
