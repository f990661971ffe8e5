import { once } from 'node:events';
import { createServer, get } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { APP_SCRIPT, withBuildValues } from '../appScript';

declare global {
  /** Uncaught errors in the page. */
  var failures: string[];
}

/** Runs in the page before the app. Starts the page's clock at `now`, and collects uncaught errors. */
function prepare(now: number) {
  const RealDate = Date;
  const ahead = now - RealDate.now();
  const shiftedNow = () => RealDate.now() + ahead;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_, parts) => Reflect.construct(RealDate, parts.length > 0 ? parts : [shiftedNow()]),
    get: (_, name) => (name === 'now' ? shiftedNow : Reflect.get(RealDate, name)),
  });

  globalThis.failures = [];
  addEventListener('error', ({ message }) => failures.push(message));
  addEventListener('unhandledrejection', ({ reason }) => failures.push(String(reason)));
}

/** Serves the app from `appUrl` with other build values, such as the brand, and starts the page's clock at `now`. */
export async function serveForBrand(appUrl: string, values: object, now: string) {
  function adapt(pathname: string, script: string) {
    if (pathname === '/start.js') return `(${prepare})(${Date.parse(now)});${script}`;
    return APP_SCRIPT.test(pathname) ? withBuildValues(script, values) : script;
  }

  const server = createServer((request, response) => {
    const url = new URL(request.url ?? '/', appUrl);
    // Use a new connection (`agent: false`) for each request, because the server may just be closing an old one.
    get(url, { agent: false }, async (appResponse) => {
      const { 'content-length': _, ...headers } = appResponse.headers;
      response.writeHead(appResponse.statusCode ?? 500, headers);
      if (/\.(js|bundle)$/.test(url.pathname)) response.end(adapt(url.pathname, await text(appResponse)));
      else appResponse.pipe(response);
    });
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');

  async function close() {
    server.closeAllConnections();
    await new Promise((resolve) => server.close(resolve));
  }
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close };
}
