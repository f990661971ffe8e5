import type { CoreConfig } from '../../CoreConfig';
import type { QueryParams } from './request';

type Bases = Pick<CoreConfig, 'baseUrl' | 'baseUrl_V3'>;

const isAbsolute = (url: string) => /^[a-z][a-z\d+.-]*:\/\//i.test(url);
const withoutEndSlash = (base: string) => base.replace(/\/+$/, '');

export const withoutQuery = (url: string): string => url.replace(/[?#].*$/, '');

/** A template for paths that percent-encodes whatever is inserted. */
export const encodedPath = (texts: TemplateStringsArray, ...segments: (string | number)[]): string =>
  String.raw({ raw: texts }, ...segments.map(encodeURIComponent));

/** "." and ".." survive percent-encoding, and would lead to another address. */
export const hasDotSegment = (url: string): boolean => /(^|\/)\.\.?(\/|$)/.test(withoutQuery(url));

export function isBackEndUrl(url: string, { baseUrl, baseUrl_V3 }: Bases): boolean {
  const isUnder = (base: string) => `${withoutQuery(url)}/`.startsWith(`${withoutEndSlash(base)}/`);
  return !isAbsolute(url) || [baseUrl, baseUrl_V3].filter(Boolean).some(isUnder);
}

export function buildUrl(base: string, url: string, params: QueryParams = {}): string {
  const address = isAbsolute(url) ? url : `${withoutEndSlash(base)}/${url.replace(/^\/+/, '')}`;
  const query = Object.entries(params)
    .flatMap(([name, value]) => (value === undefined || value === null ? [] : `${name}=${encodeURIComponent(value)}`))
    .join('&');
  return query ? `${address}?${query}` : address;
}

/** Queries hold positions and keys, and the wallet's paths a card's token or a gift card's number. */
export const urlForLog = (url = ''): string => withoutQuery(url).replace(/(\/wallet\/cards\/)[^/]+/, '$1***');
