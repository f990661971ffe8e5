/** Scheme, host and port of a URL, as a page's `location.origin` spells them; "null" for a URL without a host. */
export function originOf(url: string): string {
  const origin = /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();
  return origin?.replace(/^(http:.*):80$/, '$1').replace(/^(https:.*):443$/, '$1') ?? 'null';
}
