type Exchange = RequestInit & { headers: Headers };

/** A request whose answer stays in no cache of the phone, where the next customer's app would find it. */
export function fetchUncached(url: string, exchange: Exchange): Promise<Response> {
  // React Native would turn the option `cache` into a parameter of the address.
  exchange.headers.set('Cache-Control', 'no-store');
  return fetch(url, exchange);
}
