/** Not a Cache-Control header, which each server would have to allow (CORS). */
export const fetchUncached = (url: string, exchange: RequestInit): Promise<Response> =>
  fetch(url, { ...exchange, cache: 'no-store' });
