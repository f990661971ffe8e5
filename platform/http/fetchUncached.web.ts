/**
 * Sends a request whose response isn't cached. Uses the option `cache` instead of a Cache-Control header, which each
 * server would have to allow (CORS).
 */
export const fetchUncached = (url: string, exchange: RequestInit): Promise<Response> =>
  fetch(url, { ...exchange, cache: 'no-store' });
