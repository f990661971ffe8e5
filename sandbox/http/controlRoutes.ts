import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { checked } from './checked';
import { Refusal } from './Refusal';

const member = (owner: unknown, name: string): unknown =>
  typeof owner === 'object' && owner !== null ? Object.getOwnPropertyDescriptor(owner, name)?.value : undefined;

/** `POST /control/faults/add` with a JSON list calls `sandbox.faults.add(...list)`, for use from a shell. */
export function addControlRoutes(server: FastifyInstance, controls: object): void {
  server.post<{ Params: { '*': string } }>('/control/*', async ({ params, body, headers }) => {
    if (headers.origin) throw new Refusal(403, 'FORBIDDEN', 'Web pages may not control the sandbox');
    const control = params['*'].split('/').reduce(member, controls);
    if (typeof control !== 'function') throw new Refusal(404, 'NOT_FOUND', `No control ${params['*']}`);
    return (await control(...checked('arguments', z.array(z.unknown()), body ?? []))) ?? {};
  });
}
