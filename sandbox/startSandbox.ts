import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import cors from '@fastify/cors';
import formBody from '@fastify/formbody';
import multipart from '@fastify/multipart';
import Fastify from 'fastify';
import { applyResponseFormats } from './answers/answers';
import { compressResponses } from './http/compressResponses';
import { addControlRoutes } from './http/controlRoutes';
import { applyFaults } from './http/faults';
import { Refusal } from './http/Refusal';
import { logRequests } from './http/requestLog';
import { addRoutes } from './routes';
import { createWorld } from './world';

/** A local server that replaces the app's real ones. Tests control it by functions such as `sandbox.clock.set`. */
export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** `port: 0` uses a free port. `now` stops the clock. Other devices need this computer's IP address as `host`. */
type Options = { port?: number; host?: string; now?: string | number };

export async function startSandbox({ port = 0, host = 'localhost', now }: Options = {}) {
  // Listen first, because the identity provider and the URLs of pictures need the port.
  const listener = createServer().listen(port, ['localhost', '127.0.0.1'].includes(host) ? '127.0.0.1' : '0.0.0.0');
  // 0 keeps idle connections open. Node could close one at the moment when a slow test sends its next request.
  listener.keepAliveTimeout = 0;
  await once(listener, 'listening');
  const world = createWorld(`http://${host}:${(listener.address() as AddressInfo).port}`, now);

  const server = Fastify({ serverFactory: (handler) => listener.on('request', handler) });
  await server.register(cors, { origin: true, methods: '*', exposedHeaders: ['date', 'etag'], maxAge: 3600 });
  server.addHook('onRequest', async (_request, reply) => {
    reply.header('date', new Date(world.clock.now()).toUTCString());
  });
  await server.register(formBody);
  await server.register(multipart);
  server.setErrorHandler((error, _request, reply) =>
    error instanceof Refusal ? reply.code(error.status).send(error.body) : reply.send(error),
  );

  const controls = { ...world, requests: logRequests(server) };
  applyResponseFormats(server, world.answers);
  applyFaults(server, world.faults);
  compressResponses(server);
  addControlRoutes(server, controls);
  addRoutes(server, world);
  await server.ready();

  async function close(): Promise<void> {
    listener.closeAllConnections();
    await new Promise((resolve) => listener.close(resolve));
  }

  return { ...controls, close };
}
