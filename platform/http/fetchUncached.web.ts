/** A request whose answer stays out of the browser's cache. A header would need the server's consent. */
export const fetchUncached = (url: string, exchange: RequestInit): Promise<Response> =>
  fetch(url, { ...exchange, cache: 'no-store' });
