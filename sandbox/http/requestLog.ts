import type { FastifyInstance, FastifyRequest } from 'fastify';

export type LoggedRequest = {
  /** Without the back end's base URL: "POST /bag/tally". */
  route: string;
  url: string;
  query: unknown;
  headers: Record<string, unknown>;
  body?: unknown;
  status?: number;
  /** The response body, if the status is 400 or higher. */
  refusal?: string;
};

const KEPT_REQUESTS = 2000;

/** "/api/menu?brandId=ZAQ" becomes "/menu". */
export const backEndPath = (url: string): string => url.replace(/^\/api(-v3)?(?=\/)|\?.*/g, '');

export const routeOf = ({ method, url }: FastifyRequest): string => `${method} ${backEndPath(url)}`;

/** Returns a function that lists the latest requests whose route begins with `routeStart`, the oldest first. */
export function logRequests(server: FastifyInstance) {
  const log = new Map<FastifyRequest, LoggedRequest>();

  server.addHook('preValidation', async (request) => {
    const { url, query, headers, body } = request;
    log.set(request, { route: routeOf(request), url, query, headers, body });
    const [oldest] = log.keys();
    if (oldest && log.size > KEPT_REQUESTS) log.delete(oldest);
  });

  server.addHook('onSend', async (request, { statusCode: status }, payload) => {
    Object.assign(log.get(request) ?? {}, { status }, status >= 400 && { refusal: String(payload) });
  });

  return (routeStart = ''): LoggedRequest[] => [...log.values()].filter(({ route }) => route.startsWith(routeStart));
}
