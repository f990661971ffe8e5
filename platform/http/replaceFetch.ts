/** Leaves out headers with an invalid name, because `new Response()` would throw. */
function readHeaders(lines: string): [string, string][] {
  return [...lines.matchAll(/^([\w!#$%&'*+.^`|~-]+): ?(.*?)\r?$/gm)].map(([, name = '', value = '']) => [name, value]);
}

/**
 * React Native's `fetch` doesn't resolve while an Android app is in the background. This one can't receive binary
 * responses.
 */
export function replaceFetch(): void {
  // React Native creates these classes on first use, which fails after the replacement.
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
      // React Native's own `fetch` resolves in a timer, but Android runs no timers in the background.
      exchange.onload = resolve;

      exchange.open(request.method, request.url);
      request.headers.forEach((value, name) => void exchange.setRequestHeader(name, value));
      exchange.send(init?.body as XMLHttpRequestBodyInit);
    });
    const { status, responseText } = exchange;
    return new Response(responseText, { status, headers: readHeaders(exchange.getAllResponseHeaders()) });
  };
}
