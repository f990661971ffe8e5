type Exchange = RequestInit & { headers: Headers };

/** A cached response could be given to the next customer on this phone. */
export function fetchUncached(url: string, exchange: Exchange): Promise<Response> {
  // React Native's option `cache` only adds a URL parameter, so the phone could still cache the response.
  exchange.headers.set('Cache-Control', 'no-store');
  return fetch(url, exchange);
}
