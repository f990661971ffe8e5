import type { FastifyInstance } from 'fastify';
import type { World } from '../world';
import { checked } from './checked';
import { controlSchemas } from './controls';
import { Refusal } from './Refusal';
import { backEndPath } from './requestLog';

/** Returns a function that checks if any route begins with a string such as `POST /bag`. */
function watchRoutes(server: FastifyInstance) {
  const routes: string[][] = [];
  server.addHook('onRoute', ({ method, url }) => {
    for (const each of [method].flat()) routes.push(`${each} ${backEndPath(url)}`.split('/'));
  });
  return (start: string) => {
    const parts = start.split('/');
    // A route's parameter, such as `:option`, matches any value. The last part can be incomplete: `POST /ba`.
    return routes.some((route) =>
      parts.every(
        (part, at) =>
          route[at]?.startsWith(':') || (at < parts.length - 1 ? route[at] === part : route[at]?.startsWith(part)),
      ),
    );
  };
}

/** From a shell, `POST /control/faults/add` with a JSON list calls `sandbox.faults.add(...list)`. */
export function addControlRoutes(server: FastifyInstance, world: World & { requests: unknown }): void {
  const hasRoute = watchRoutes(server);
  // Creating the schemas builds all brands' menus, so wait until they are needed. Most tests never need them.
  let schemas: ReturnType<typeof controlSchemas> | undefined;

  server.post<{ Params: { '*': string } }>('/control/*', async ({ params, body, headers, socket }) => {
    if (headers.origin) throw new Refusal(403, 'FORBIDDEN', 'Web pages may not control the sandbox');
    // Controls can return testers' passwords. Closed connections have no addresses, so reject them, too.
    if (!socket.remoteAddress || socket.remoteAddress !== socket.localAddress)
      throw new Refusal(403, 'FORBIDDEN', 'Only the computer that runs the sandbox may control it');
    const name = params['*'];
    schemas ??= controlSchemas(world, hasRoute);
    const schema = Object.hasOwn(schemas, name) ? schemas[name] : undefined;
    if (!schema)
      throw new Refusal(404, 'NOT_FOUND', `No control ${name}. There are: ${Object.keys(schemas).join(', ')}`);
    const control = name.split('/').reduce((owner: unknown, part) => Object(owner)[part], world);
    if (typeof control !== 'function') throw new Error(`${name} is no function`);
    return (await control(...checked(`arguments of ${name}`, schema, body ?? []))) ?? {};
  });
}
