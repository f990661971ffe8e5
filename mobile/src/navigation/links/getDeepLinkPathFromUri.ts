import { ignoreErrors } from '@corvane/core';
import { crashReports } from '@corvane/platform';

/** Returns "products?item_id=7" for "https://any.host/products?item_id=7", and null for a URL without a scheme. */
export function getDeepLinkPathFromUri(uri?: string | null): string | null {
  if (!uri) return null;

  const address = uri.replace(/\/$/, '');
  if (!address.includes('://')) {
    void ignoreErrors(() => crashReports.recordError(new Error(`Deeplink with incorrect schema: Deeplink:${uri}`)));
    return null;
  }

  const [, hostAndPath] = /^[^/]*:\/\/(?!\/\/)(.*)/.exec(address) ?? [];
  if (!hostAndPath) return null;
  // Correct slips such as "deals//17", but not in the query, which can contain a URL.
  const corrected = hostAndPath.replace(/^[^?#]+/, (start) => start.replace(/\/{2,}/g, '/'));
  return corrected.split('/').slice(1).join('/');
}
