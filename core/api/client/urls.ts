import type { CoreConfig } from '../../CoreConfig';
import type { QueryParams } from './request';

type Bases = Pick<CoreConfig, 'baseUrl' | 'baseUrl_V3'>;

const isAbsolute = (url: string) => /^[a-z][a-z\d+.-]*:\/\//i.test(url);
const withoutEndSlash = (base: string) => base.replace(/\/+$/, '');

export const withoutQuery = (url: string): string => url.replace(/[?#].*$/, '');

/** Percent-encodes each inserted value: encodedPath`/stores/${id}/details`. */
export const encodedPath = (texts: TemplateStringsArray, ...segments: (string | number)[]): string =>
  String.raw({ raw: texts }, ...segments.map(encodeURIComponent));

/** `encodedPath` can't encode the segments "." and "..", so the URL could reach another endpoint. */
export const hasDotSegment = (url: string): boolean => /(^|\/)\.\.?(\/|$)/.test(withoutQuery(url));

/** Other URLs must not get the customer's token. */
export function isBackEndUrl(url: string, { baseUrl, baseUrl_V3 }: Bases): boolean {
  const isUnder = (base: string) => `${withoutQuery(url)}/`.startsWith(`${withoutEndSlash(base)}/`);
  return !isAbsolute(url) || [baseUrl, baseUrl_V3].filter(Boolean).some(isUnder);
}

export function buildUrl(base: string, url: string, params: QueryParams = {}): string {
  const fullUrl = isAbsolute(url) ? url : `${withoutEndSlash(base)}/${url.replace(/^\/+/, '')}`;
  const query = Object.entries(params)
    .flatMap(([name, value]) => (value === undefined || value === null ? [] : `${name}=${encodeURIComponent(value)}`))
    .join('&');
  return query ? `${fullUrl}?${query}` : fullUrl;
}

/** Removes the query, which may be private, and a saved card's token or number. */
export const urlForLog = (url = ''): string => withoutQuery(url).replace(/(\/wallet\/cards\/)[^/]+/, '$1***');
