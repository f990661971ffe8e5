/**
 * Joins the parts, and leaves out missing and empty ones. In a template string, a missing part would become
 * "undefined".
 */
export const joinParts = (parts: readonly (string | undefined)[], separator: string): string =>
  parts.filter(Boolean).join(separator);
