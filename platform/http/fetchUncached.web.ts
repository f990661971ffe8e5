/** Sends a request whose response isn't cached. Uses an option, because a server must first allow a header (CORS). */
export const fetchUncached = (url: string, exchange: RequestInit): Promise<Response> =>
  fetch(url, { ...exchange, cache: 'no-store' });
