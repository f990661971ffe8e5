type Exchange = RequestInit & { headers: Headers };

/** Sends a request whose response isn't cached. Otherwise, the next customer on this phone could get the response. */
export function fetchUncached(url: string, exchange: Exchange): Promise<Response> {
  // Use a header, because React Native turns `fetch`'s option `cache` into a URL parameter.
  exchange.headers.set('Cache-Control', 'no-store');
  return fetch(url, exchange);
}
