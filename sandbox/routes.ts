import type { FastifyInstance } from 'fastify';
import { addFlagRoutes } from './flags/flags';
import { createBackEnd } from './http/backEnd';
import { addIdentityRoutes } from './identity/identityRoutes';
import type { World } from './world';

export function addRoutes(server: FastifyInstance, world: World): void {
  addIdentityRoutes(server, world);
  addFlagRoutes(server, world.flags);

  const endpoint = createBackEnd(server, world);
}
