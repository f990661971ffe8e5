/**
 * Sends a request whose response isn't cached. Uses the option `cache`, because each server would first have to allow a
 * header (CORS).
 */
export const fetchUncached = (url: string, exchange: RequestInit): Promise<Response> =>
  fetch(url, { ...exchange, cache: 'no-store' });
