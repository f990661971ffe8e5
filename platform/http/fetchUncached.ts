type Exchange = RequestInit & { headers: Headers };

/** Sends a request whose response isn't cached. Otherwise, the next customer on this phone could get the response. */
export function fetchUncached(url: string, exchange: Exchange): Promise<Response> {
  // Use a header, because in React Native, `fetch`'s option `cache` only adds a URL parameter. The phone could still
  // cache the response.
  exchange.headers.set('Cache-Control', 'no-store');
  return fetch(url, exchange);
}
