/** Such as "https://example.com". "null" for a URL that isn't http or https. */
export function originOf(url: string): string {
  const origin = /^https?:\/\/[^/?#\\]+/i.exec(url)?.[0].toLowerCase();
  return origin?.replace(/^(http:.*):80$/, '$1').replace(/^(https:.*):443$/, '$1') ?? 'null';
}
