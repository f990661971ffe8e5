/** Returns a URL's scheme, host and port, as in `location.origin`, or "null" for a URL without a host. */
export function originOf(url: string): string {
  const origin = /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();
  return origin?.replace(/^(http:.*):80$/, '$1').replace(/^(https:.*):443$/, '$1') ?? 'null';
}
