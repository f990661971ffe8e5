/** Leaves out missing parts, which would become "undefined" in a template string. */
export const joinParts = (parts: readonly (string | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);
