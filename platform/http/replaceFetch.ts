/** Leaves out a line with a name that is none. `Response` would refuse the whole answer for it. */
function readHeaders(lines: string): [string, string][] {
  return [...lines.matchAll(/^([\w!#$%&'*+.^`|~-]+): ?(.*?)\r?$/gm)].map(([, name = '', value = '']) => [name, value]);
}

/**
 * React Native's own `fetch` hands out each answer by a timer. Android runs no timers while the app is in the background,
 * where an order would wait for the customer's return. This one needs none, and reads texts only.
 */
export function replaceFetch(): void {
  // React Native makes these at the first look at them, but no more once its `fetch` has been replaced.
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
      // An iPhone gives up by itself after a minute without an answer.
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
