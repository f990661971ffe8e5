/** Parses the response's headers. Leaves out those with an invalid name, because `new Response()` would throw. */
function readHeaders(lines: string): [string, string][] {
  return [...lines.matchAll(/^([\w!#$%&'*+.^`|~-]+): ?(.*?)\r?$/gm)].map(([, name = '', value = '']) => [name, value]);
}

/**
 * Replaces React Native's `fetch`, which needs a timer to resolve. Android runs no timers while the app is in the
 * background, so an order's response would only arrive when the customer returns. The replacement needs no timer, and
 * reads only text responses.
 */
export function replaceFetch(): void {
  // Read these before `fetch` is replaced. React Native creates them on first use, but not if another `fetch` exists by
  // then.
  const { Request, Response } = globalThis;

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const exchange = new XMLHttpRequest();

    await new Promise((resolve, reject) => {
      const endAborted = () => reject(new DOMException('Aborted', 'AbortError'));
      if (request.signal.aborted) return endAborted();
      request.signal.addEventListener('abort', () => exchange.abort());
      exchange.onabort = endAborted;
      const endFailed = () => reject(new TypeError('Network request failed'));
      exchange.onerror = endFailed;
      // iOS cancels a request after a minute without a response.
      exchange.ontimeout = endFailed;
      exchange.onload = resolve;

      exchange.open(request.method, request.url);
      request.headers.forEach((value, name) => void exchange.setRequestHeader(name, value));
      exchange.send(init?.body as XMLHttpRequestBodyInit);
    });
    const { status, responseText } = exchange;
    return new Response(responseText, { status, headers: readHeaders(exchange.getAllResponseHeaders()) });
  };
}
