/**
 * Returns the part of an http or https URL before the path, such as "https://example.com". Returns "null" for any other
 * URL.
 */
export function originOf(url: string): string {
  const origin = /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();
  return origin?.replace(/^(http:.*):80$/, '$1').replace(/^(https:.*):443$/, '$1') ?? 'null';
}
